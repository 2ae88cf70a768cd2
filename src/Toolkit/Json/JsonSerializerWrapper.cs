/*
 * Turns objects into JSON text or files and back through Newtonsoft.Json. Serialize collects its
 * text in a BorrowedText, SerializeToFile streams straight to the file, and SerializeObjectToFile
 * builds the whole text before WriteJsonToFile writes it. Reading reports through TryResult, and
 * for TryPopulateObject the default value means success.
 */
using Newtonsoft.Json;

namespace Brevane.Toolkit.Json;

public sealed class JsonSerializerWrapper : IJsonSerializerWrapper
{
    private const int NotWritten = 405;

    public static int WriteJsonToFile(string json, string outFilePath)
    {
        File.WriteAllText(outFilePath, json);
        var isWritten = File.Exists(outFilePath);
        Console.WriteLine(isWritten ? $"{outFilePath} Success!!!" : "Can’t write json to the output file!!!");
        return isWritten ? 0 : NotWritten;
    }

    public static void SerializeToFile(object data, TextWriter textWriter, JsonSerializerSettings? settings = null) =>
        JsonSerializer.Create(settings).Serialize(textWriter, data);

    public string Serialize(object data, JsonSerializerSettings? settings = null)
    {
        using var text = new BorrowedText();
        // The writer borrows its buffers through the text as well. CloseOutput is off because the
        // text has its own using, and ToString runs before either is disposed.
        using var writer = new JsonTextWriter(text) { ArrayPool = text, CloseOutput = false };
        JsonSerializer.Create(settings).Serialize(writer, data);
        return text.ToString();
    }

    public void SerializeToFile(object data, string filePath, JsonSerializerSettings? settings = null)
    {
        using var writer = new StreamWriter(filePath);
        SerializeToFile(data, writer, settings);
    }

    /// <summary>
    /// JsonConvert also applies the global JsonConvert.DefaultSettings, which JsonSerializer.Create
    /// in Serialize leaves out.
    /// </summary>
    public void SerializeObjectToFile(object data, string filePath, JsonSerializerSettings? settings = null) =>
        WriteJsonToFile(JsonConvert.SerializeObject(data, Formatting.Indented, settings), filePath);

    public TryResult<T> TryDeserializeObject<T>(string serializedData, JsonSerializerSettings? settings = null) =>
        JsonConvert.DeserializeObject<T>(serializedData, settings) is { } data
            ? data
            : new TryResult<T>(new JsonSerializationException("Unable to deserialize json"));

    public TryResult TryPopulateObject<T>(string serializedData, T targetObject, JsonSerializerSettings? settings = null) where T : class
    {
        try
        {
            JsonConvert.PopulateObject(serializedData, targetObject, settings);
            return default;
        }
        catch (Exception fault)
        {
            // Any exception ends up in the result, not just JSON ones, so a setter of the target
            // that throws is reported too.
            return new TryResult(fault);
        }
    }
}
