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
        TypeNameAssemblyFormatHandling = TypeNameAssemblyFormatHandling.Full,   // as WrittenNames has them
        SerializationBinder = new WrittenNames(),
        DefaultValueHandling = DefaultValueHandling.IgnoreAndPopulate,
    };

    /// <summary>The last text that was read or made.</summary>
    private volatile string? _newest;

    /// <summary>Why the last text has nothing new of a record, if that is so. Known once it is made.</summary>
    public Exception? Fault { get; private set; }

    public string Write(ISave save) => json.Serialize(save, save.IsTypeJson ? _typed : _plain);

    public string Write(IEnumerable<ISave> saves) => Take(saves).Value;

    /// <summary>
    /// Takes down what the records say now. The rest of the work is done by whoever needs the text first, on any thread. A record that cannot be
    /// written stays as it was before, and holds up none of the others.
    /// </summary>
    public Lazy<string> Take(IEnumerable<ISave> saves)
    {
        Fault = null;
        var texts = saves.ToDictionary(save => save.Id, TextOf);
        return new(() =>
        {
            var records = texts.Select(text => (text.Key, text.Value.Value)).Where(record => record.Value is not null);
            return _newest = json.Serialize(records.ToDictionary(record => record.Key, record => record.Value), _plain);
        });
    }

    public TryResult<Dictionary<string, string>> Read(string text)
    {
        try
        {
            _newest = text;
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

    /// <summary>Of a large record only a copy is made at once.</summary>
    private Lazy<string?> TextOf(ISave save)
    {
        if (save is not ILargeSave large) return new(Try(() => Write(save)) ?? Earlier(save));
        var copy = Try(large.Copy);
        return new(() => (copy is null ? null : Try(() => Write(copy))) ?? Earlier(save));
    }

    private T? Try<T>(Func<T> make) where T : class
    {
        try
        {
            return make();
        }
        catch (Exception fault)
        {
            Fault = fault;
            return null;
        }
    }

    private string? Earlier(ISave save) => _newest is { } text && Read(text) is { IsFaulted: false, Value: var records } ? records.GetValueOrDefault(save.Id) : null;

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
