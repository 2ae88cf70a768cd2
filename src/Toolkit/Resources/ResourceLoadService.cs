/*
 * Finds resources through a table from type to look-up delegate, filled once in the constructor.
 * TryLoad searches it and turns a miss or a file fault into a failed TryResult. The other loads
 * build on it and differ in how they pass a failure on: Load and LoadComponent throw, LoadAsync
 * returns a failed task. The index of texts is made at construction, but a text is read from disk
 * anew at each load.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit.Resources;

public sealed class ResourceLoadService : IResourceLoadService
{
    private static readonly string[] TextEndings = [".json", ".txt"];

    private readonly Dictionary<Type, Func<string, object?>> _kinds = [];

    /// <param name="folder">Has the texts that the build has baked.</param>
    public ResourceLoadService(string folder, ArtLibrary? art = null, TemplateLibrary? templates = null)
    {
        var texts = FindTexts(folder);
        _kinds[typeof(string)] = path => texts.TryGetValue(path, out var file) ? File.ReadAllText(file) : null;
        // Without templates, or below without art, the type gets no entry, so asking for it ends
        // as not found.
        if (templates is not null) _kinds[typeof(SceneObject)] = path => templates.Has(path) ? templates.Read(path) : null;
        if (art is null) return;
        _kinds[typeof(Sprite)] = path => art.HasSprite(path) ? art.Sprite(path) : null;
        _kinds[typeof(Rig)] = path => art.HasRig(path) ? art.Rig(path) : null;
        _kinds[typeof(Effect)] = path => art.HasEffect(path) ? art.Effect(path) : null;
    }

    public T Load<T>(string path) where T : notnull => TryLoad<T>(path).GetValueOrThrow();

    public TryResult<T> TryLoad<T>(string path) where T : notnull
    {
        try
        {
            // The pattern rejects null too, so an unknown type and an unknown path both fall
            // through to the FileNotFoundException. The key is T exactly: a base type of a
            // registered one finds nothing.
            if (_kinds.TryGetValue(typeof(T), out var find) && find(path) is T found) return found;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // An update may be replacing the files just now.
            return new TryResult<T>(fault);
        }
        return new TryResult<T>(new FileNotFoundException($"Resource not found: {path}", path));
    }

    public T? LoadComponent<T>(string path) where T : class => Load<SceneObject>(path).Find<T>();

    public Task<T> LoadAsync<T>(string uri) where T : notnull
    {
        var result = TryLoad<T>(uri);
        return result.Exception is { } fault ? Task.FromException<T>(fault) : Task.FromResult(result.Value);
    }

    private static Dictionary<string, string> FindTexts(string folder)
    {
        var texts = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        // The key is the path below the folder without its ending and with forward slashes:
        // Units\Orc.json becomes Units/Orc.
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            if (TextEndings.Contains(Path.GetExtension(file)))
                texts[Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/')] = file;
        return texts;
    }
}
