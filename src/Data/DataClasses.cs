using Brevane.Engine.Json;
using Newtonsoft.Json.Serialization;

namespace Brevane.Tarnwick.Data;

/// <summary>The classes that a table may name: all models, and nothing else.</summary>
public static class DataClasses
{
    private const string Models = "Brevane.Tarnwick.Data.Models";

    public static ISerializationBinder MakeBinder() =>
        new DataTypeBinder("Brevane.Tarnwick.Data", typeof(DataClasses).Assembly.GetTypes().Where(IsModel));

    private static bool IsModel(Type type) => type.Namespace?.StartsWith(Models, StringComparison.Ordinal) == true;
}
