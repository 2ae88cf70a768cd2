using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Brevane.Toolkit.Json;

/// <summary>Asks for one JSON object. A record that needs more names its faults in <see cref="FindErrors"/>.</summary>
public abstract class BaseJsonValidator : IJsonValidator
{
    public abstract string Id { get; }

    public abstract bool IsRequired { get; }

    public TryResult TryValidate(string serializedSave)
    {
        var errors = string.Concat(FindErrors(JObject.Parse(serializedSave)).Select(error => error + "\n"));
        return errors == "" ? default : new TryResult(new JsonSerializationException($"'{Id}' Json validation errors: {errors}"));
    }

    protected virtual IEnumerable<string> FindErrors(JObject save) => [];
}
