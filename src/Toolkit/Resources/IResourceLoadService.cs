namespace Brevane.Toolkit.Resources;

/// <summary>
/// Gives the game's resources by their path or address, in any case of letters: texts as string, templates as SceneObject to read,
/// and from the art sprites, rigs and effects.
/// </summary>
public interface IResourceLoadService
{
    /// <exception cref="FileNotFoundException">There is none.</exception>
    T Load<T>(string path) where T : notnull;

    TryResult<T> TryLoad<T>(string path) where T : notnull;

    /// <summary>The T on a template, or null if the template has none.</summary>
    T? LoadComponent<T>(string path) where T : class;

    /// <summary>For callers that go on when the resource is there. It is at once, or the task has failed.</summary>
    Task<T> LoadAsync<T>(string uri) where T : notnull;
}
