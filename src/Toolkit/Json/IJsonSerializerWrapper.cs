using Newtonsoft.Json;

namespace Brevane.Toolkit.Json;

/// <summary>Turns data into text and back.</summary>
public interface IJsonSerializerWrapper
{
    string Serialize(object data, JsonSerializerSettings? settings = null);

    void SerializeToFile(object data, string filePath, JsonSerializerSettings? settings = null);

    /// <summary>Like <see cref="SerializeToFile"/>, but indented whatever the settings say.</summary>
    void SerializeObjectToFile(object data, string filePath, JsonSerializerSettings? settings = null);

    /// <summary>A text that says "null" is a fault. One that is no JSON, or no T, throws.</summary>
    TryResult<T> TryDeserializeObject<T>(string serializedData, JsonSerializerSettings? settings = null);

    /// <summary>Fills an object that exists. After a fault it keeps what was read until then.</summary>
    TryResult TryPopulateObject<T>(string serializedData, T targetObject, JsonSerializerSettings? settings = null) where T : class;
}
