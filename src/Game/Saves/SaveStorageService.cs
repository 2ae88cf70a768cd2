using Brevane.Engine.Storage;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Saves;

public interface ISaveStorageService<T>
{
    void Clear();

    void Save(T data);

    TryGetResult<T> TryLoad();

    /// <summary>Keeps a copy that the game never touches again.</summary>
    void SetAside();
}

internal sealed class PrefsSaveStorageService(IPreferences preferences) : ISaveStorageService<string>
{
    public void Clear() => preferences.Delete(PrefsKeys.Game);

    public void Save(string data) => preferences.Write(PrefsKeys.Game, data);

    public TryGetResult<string> TryLoad() =>
        preferences.Read(PrefsKeys.Game) is { } data ? TryGetResult.Found(data) : TryGetResult.NotFound<string>();

    public void SetAside()
    {
        if (TryLoad() is { IsFound: true, Value: var data }) preferences.Write(PrefsKeys.SetAside, data);
    }
}

internal static class PrefsKeys
{
    public const string Game = "Game", SetAside = "Game.set-aside";

    /// <summary>Whether the player has accepted the terms. It outlives the game itself.</summary>
    public const string Consent = "Consent";
}
