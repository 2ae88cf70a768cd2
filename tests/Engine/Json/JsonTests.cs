/*
 * Checks that JSON type names are limited to a given set of classes, and that a property typed as
 * an interface can be read as one fixed class. The first test goes through shared settings with
 * DataTypeBinder, the second through converter attributes alone.
 */
using Newtonsoft.Json;

namespace Brevane.Engine.Json.Tests;

public class JsonTests
{
    /// <summary>
    /// GetNestedTypes returns public types only, so the data classes below must stay public to be
    /// known to the binder.
    /// </summary>
    private static readonly JsonSerializerSettings Settings = new()
    {
        TypeNameHandling = TypeNameHandling.Objects,
        SerializationBinder = new DataTypeBinder("Tarnwick.Data", typeof(JsonTests).GetNestedTypes()),
    };

    [Fact]
    public void A_text_can_name_the_data_classes_and_nothing_else()
    {
        var text = JsonConvert.SerializeObject(new Gold(5), Settings);

        Assert.Equal($$"""{"$type":"{{typeof(Gold).FullName}}, Tarnwick.Data","Amount":5}""", text);
        Assert.Equal(new Gold(5), JsonConvert.DeserializeObject<ILoot>(text, Settings));
        // One name is a real framework type, one pairs a known class with another assembly, and
        // one names an unlisted class in the right assembly.
        Assert.All(
            ["System.IO.FileInfo, System.Private.CoreLib", $"{typeof(Gold).FullName}, Elsewhere", "Tarnwick.Silver, Tarnwick.Data"],
            name => Assert.Throws<JsonSerializationException>(() => JsonConvert.DeserializeObject<object>($$"""{"$type":"{{name}}"}""", Settings)));
    }

    [Fact]
    public void An_interface_can_be_read_as_one_class()
    {
        var chest = JsonConvert.DeserializeObject<Chest>("""{"Main":{"Amount":1},"Others":[{"Amount":2}]}""")!;

        // Gold is a record, so equality compares the amounts and not the instances.
        Assert.Equal([new Gold(1), new Gold(2)], [chest.Main, .. chest.Others]);
    }

    public interface ILoot;

    public sealed record Gold(int Amount) : ILoot;

    public sealed class Chest
    {
        [JsonConverter(typeof(ConcreteConverter<ILoot, Gold>))]
        public ILoot? Main { get; set; }

        /// <summary>
        /// The converter applies to the items and not to the list, which has no setter and is
        /// filled in place.
        /// </summary>
        [JsonProperty(ItemConverterType = typeof(ConcreteConverter<ILoot, Gold>))]
        public List<ILoot> Others { get; } = [];
    }
}
