namespace Brevane.Toolkit.Resources;

/// <param name="folder">Has everything that the build has baked.</param>
public sealed class ResourceLoadService(string folder) : IResourceLoadService
{
    private static readonly string[] TextEndings = [".json", ".txt"];

    private readonly Dictionary<string, string> _texts = FindTexts(folder);

    public T Load<T>(string path) where T : class => TryLoad<T>(path).GetValueOrThrow();

    public TryResult<T> TryLoad<T>(string path) where T : class =>
        typeof(T) == typeof(string) && _texts.TryGetValue(path, out var file)
            ? new TryResult<T>((T)(object)File.ReadAllText(file))
            : new TryResult<T>(new FileNotFoundException($"Resource not found: {path}", path));

    private static Dictionary<string, string> FindTexts(string folder)
    {
        var texts = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            if (TextEndings.Contains(Path.GetExtension(file)))
                texts[Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/')] = file;
        return texts;
    }
}
