namespace Brevane.Toolkit.Resources;

/// <summary>Gives the game's resources by their path, without ending and in any case of letters.</summary>
public interface IResourceLoadService
{
    /// <exception cref="FileNotFoundException">There is none.</exception>
    T Load<T>(string path) where T : class;

    TryResult<T> TryLoad<T>(string path) where T : class;
}
