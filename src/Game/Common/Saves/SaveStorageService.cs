using Brevane.Engine.Storage;

namespace Brevane.Tarnwick.Saves;

internal interface ISaveStorageService<T>
{
    /// <summary>Done when this returns. False if it is kept only until the game ends.</summary>
    bool Save(T data);

    /// <summary>The same on another thread.</summary>
    Task<bool> SaveSoon(Lazy<T> data);

    /// <summary>What was stored last, if anything. A fault if it is damaged or, by <see cref="SaveHeldException"/>, cannot be opened now.</summary>
    TryResult<TryGetResult<T>> TryLoad();

    /// <summary>What was stored before that, or a fault if there is nothing.</summary>
    TryResult<TryGetResult<T>> TryLoadEarlier();

    /// <summary>Takes what is stored to where the game never touches it again. What was stored before it, if anything is left, takes its place.</summary>
    bool SetAside();
}

/// <summary>The save is there, but another program has it, or its owner may not read it.</summary>
internal sealed class SaveHeldException() : IOException("The saved game cannot be opened now.");

internal sealed class PrefsSaveStorageService(IPreferences preferences) : ISaveStorageService<string>
{
    public bool Save(string data) => preferences.Write(PrefsKeys.Game, data);

    public Task<bool> SaveSoon(Lazy<string> data) => preferences.WriteSoon(PrefsKeys.Game, data);

    public TryResult<TryGetResult<string>> TryLoad() => preferences.Find(PrefsKeys.Game) switch
    {
        { State: KeptState.None } => TryGetResult.NotFound<string>(),
        { State: KeptState.Whole, Text: { } data } => TryGetResult.Found(data),
        { State: KeptState.Held } => new TryResult<TryGetResult<string>>(new SaveHeldException()),
        _ => new TryResult<TryGetResult<string>>(new InvalidDataException("The saved game is damaged.")),
    };

    public TryResult<TryGetResult<string>> TryLoadEarlier()
    {
        var newest = preferences.Find(PrefsKeys.Game);
        return (newest.State == KeptState.Earlier ? newest.Text : preferences.ReadEarlier(PrefsKeys.Game)) is { } data
            ? TryGetResult.Found(data)
            : new TryResult<TryGetResult<string>>(new InvalidDataException("There is no earlier save."));
    }

    public bool SetAside()
    {
        var key = PrefsKeys.SetAside;
        for (var number = 2; preferences.Find(key).State != KeptState.None; number++) key = $"{PrefsKeys.SetAside}.{number}";
        return preferences.SetAside(PrefsKeys.Game, key);
    }
}

internal static class PrefsKeys
{
    public const string Game = "Game", SetAside = "Game.set-aside";

    /// <summary>Whether the player has accepted the terms. It outlives the game itself.</summary>
    public const string Consent = "Consent";
}
