using Brevane.Tarnwick.Saves.Records;
using Brevane.Toolkit.Json;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Brevane.Tarnwick.Saves;

/// <summary>Turns records into text and back.</summary>
/// <param name="converters">Read what is more than plain data, such as quests.</param>
internal sealed class SaveFormat(IJsonSerializerWrapper json, IReadOnlyList<JsonConverter> converters)
{
    private readonly JsonSerializerSettings _plain = new() { Formatting = Formatting.Indented, ContractResolver = SavedMembers.Shared };

    private readonly JsonSerializerSettings _typed = new()
    {
        Formatting = Formatting.Indented,
        ContractResolver = SavedMembers.Shared,
        TypeNameHandling = TypeNameHandling.Objects,
        DefaultValueHandling = DefaultValueHandling.IgnoreAndPopulate,
    };

    public string Write(ISave save) => json.Serialize(save, save.IsTypeJson ? _typed : _plain);

    public string Write(IEnumerable<ISave> saves) => Take(saves).Value;

    /// <summary>Takes down what the records say now. The rest of the work is done by whoever needs the text first, on any thread.</summary>
    public Lazy<string> Take(IEnumerable<ISave> saves)
    {
        var records = saves.Select(save => save is ILargeSave large ? (save.Id, Text: null, Copy: large.Copy()) : (save.Id, Text: Write(save), Copy: save)).ToArray();
        return new(() => json.Serialize(records.ToDictionary(record => record.Id, record => record.Text ?? Write(record.Copy)), _plain));
    }

    public TryResult<Dictionary<string, string>> Read(string text)
    {
        try
        {
            return json.TryDeserializeObject<Dictionary<string, string>>(text, _plain);
        }
        catch (JsonException damaged)
        {
            return new(damaged);
        }
    }

    /// <summary>The version of the game that has written these records, if they say so.</summary>
    public Version? VersionOf(IReadOnlyDictionary<string, string> records)
    {
        var data = new ApplicationDataSave();
        if (records.TryGetValue(data.Id, out var record) && record is not null) Fill(data, record);
        return Version.TryParse(data.LastSavedGameVersion, out var version) ? version : null;
    }

    /// <param name="leaveOut">Told of each value that cannot be read. Without it the first one is a fault.</param>
    public TryResult Fill(ISave save, string text, Action<Exception>? leaveOut = null)
    {
        // Names of classes are only written. None of them is ever made because a file says so.
        var settings = new JsonSerializerSettings
        {
            ObjectCreationHandling = save.IsTypeJson ? ObjectCreationHandling.Replace : ObjectCreationHandling.Auto,
            Converters = save.IsTypeJson ? [.. converters] : [],
        };
        if (leaveOut is not null)
            settings.Error = (_, error) =>
            {
                leaveOut(error.ErrorContext.Error);
                error.ErrorContext.Handled = true;
            };
        try
        {
            return json.TryPopulateObject(WithoutNulls(text), save, settings);
        }
        catch (JsonException damaged)
        {
            return new(damaged);
        }
    }

    /// <summary>Where nothing is said, a record keeps what it has as new. Nobody has to reckon with lists that are not there.</summary>
    private static string WithoutNulls(string text)
    {
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
        var record = JObject.Load(reader);
        foreach (var none in record.Descendants().Where(token => token.Type == JTokenType.Null).ToArray())
            if (none.Parent is JProperty member) member.Remove();
            else none.Remove();
        return record.ToString(Formatting.None);
    }
}
