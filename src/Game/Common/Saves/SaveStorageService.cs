using Brevane.Engine.Storage;

namespace Brevane.Tarnwick.Saves;

internal interface ISaveStorageService<T>
{
    /// <summary>False if it is kept only until the game ends.</summary>
    bool Save(T data);

    TryGetResult<T> TryLoad();

    /// <summary>Takes what is stored to where the game never touches it again. What was stored before it, if anything is left, takes its place.</summary>
    bool SetAside();
}

internal sealed class PrefsSaveStorageService(IPreferences preferences) : ISaveStorageService<string>
{
    public bool Save(string data) => preferences.Write(PrefsKeys.Game, data);

    public TryGetResult<string> TryLoad() =>
        preferences.Read(PrefsKeys.Game) is { } data ? TryGetResult.Found(data) : TryGetResult.NotFound<string>();

    public bool SetAside()
    {
        var key = PrefsKeys.SetAside;
        for (var number = 2; preferences.Read(key) is not null; number++) key = $"{PrefsKeys.SetAside}.{number}";
        return preferences.SetAside(PrefsKeys.Game, key);
    }
}

internal static class PrefsKeys
{
    public const string Game = "Game", SetAside = "Game.set-aside";

    /// <summary>Whether the player has accepted the terms. It outlives the game itself.</summary>
    public const string Consent = "Consent";
}
