using Brevane.Engine.Json;
using Brevane.Toolkit;
using Brevane.Toolkit.Json;
using Brevane.Toolkit.Resources;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Tests.Json;

public sealed class ResourceJsonHelperTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly JsonSerializerWrapper _serializer = new();

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_table_names_its_classes_and_leaves_out_what_a_new_row_has()
    {
        var shapes = Read<IShape[]>($$"""[{"$type":"{{typeof(Circle).FullName}}, Shapes","$id":"1"},{"$ref":"1"}]""").Value;

        Assert.Equal(5, Assert.IsType<Circle>(shapes[0]).Radius);
        Assert.Same(shapes[0], shapes[1]);
    }

    [Fact]
    public void A_missing_table_an_empty_one_and_a_broken_one_are_faults()
    {
        Assert.Equal("json/shapes: Unable to deserialize json", Read<Circle>("null").Exception!.Message);
        Assert.Equal("Resource not found: Json/Nowhere", Helper().TryLoadAndDeserialize<Circle>("Json/Nowhere").Exception!.Message);
        Assert.Contains("json/shapes: ", Read<Circle>("{").Exception!.Message);
    }

    [Fact]
    public void Filling_an_object_adds_to_its_lists_unless_told_to_replace_them()
    {
        var drawing = new Drawing { Lines = { 1 } };

        Assert.False(_serializer.TryPopulateObject("""{"Lines":[2]}""", drawing).IsFaulted);
        Assert.Equal([1, 2], drawing.Lines);
        _serializer.TryPopulateObject("""{"Lines":[3]}""", drawing, new() { ObjectCreationHandling = ObjectCreationHandling.Replace });
        Assert.Equal([3], drawing.Lines);
        Assert.True(_serializer.TryPopulateObject("""{"Lines":["x"]}""", drawing).IsFaulted);
    }

    [Fact]
    public void A_text_that_an_update_has_taken_away_is_a_fault_and_not_the_end()
    {
        Read<Drawing>("{}");
        var tables = Helper();
        File.Delete(Path.Combine(_folder, "Json", "Shapes.json"));
        Assert.IsType<FileNotFoundException>(tables.TryLoadAndDeserialize<Drawing>("Json/Shapes").Exception);
    }

    private TryResult<T> Read<T>(string text)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "Json"));
        File.WriteAllText(Path.Combine(_folder, "Json", "Shapes.json"), text);
        return Helper().TryLoadAndDeserialize<T>("json/shapes");
    }

    private ResourceJsonHelper Helper() =>
        new(new ResourceLoadService(_folder), _serializer, new DataTypeBinder("Shapes", [typeof(Circle)]));

    public interface IShape;

    public sealed class Circle : IShape
    {
        public int Radius { get; set; } = 5;
    }

    public sealed class Drawing
    {
        public List<int> Lines { get; set; } = [];
    }
}
