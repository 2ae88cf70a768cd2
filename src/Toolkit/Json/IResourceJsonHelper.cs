using Newtonsoft.Json;

namespace Brevane.Toolkit.Json;

/// <summary>Reads the game's tables. One that is missing or broken is a fault that names it.</summary>
public interface IResourceJsonHelper
{
    /// <param name="filePath">Like "Json/Settings".</param>
    /// <param name="jsonSerializerSettings">By default a text may name data classes and refer to its own objects, and what it leaves out stays as a new row has it.</param>
    TryResult<T> TryLoadAndDeserialize<T>(string filePath, JsonSerializerSettings? jsonSerializerSettings = null);
}
