using Newtonsoft.Json.Linq;

namespace Brevane.Tarnwick.Saves;

/// <summary>Turns down what a newer version of the game has written: it would lose whatever this one does not know.</summary>
internal sealed class ApplicationDataSaveValidator(ApplicationInfo application) : SaveValidator("ApplicationData")
{
    protected override IEnumerable<string> FindErrors(JObject save)
    {
        if (Version.TryParse((string?)save["LastSavedGameVersion"], out var version) && version > application.Version)
            yield return $"it was written by version {version}, and this is {application.Version}";
    }
}
