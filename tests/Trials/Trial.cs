using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Play;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Trials;

/// <summary>A game with a save that may be wrong: from the title through the hub into a fight.</summary>
internal sealed class Trial : IDisposable
{
    /// <summary>What the game reports of a save that it mends.</summary>
    private static readonly string[] Expected = ["The saved game cannot be read", "A part of the save is left out", "Not found "];

    private readonly List<string> _faults = [], _messages = [];
    private readonly GameHost _game;
    private bool _hasQuit;

    private Trial(string save)
    {
        var preferences = new MemoryPreferences();
        preferences.Write("Game", save);
        preferences.Write("Consent", bool.TrueString);
        _game = new(report: (source, fault) => _faults.Add($"{source}: {fault}"), scene: GameScenes.Start, machine: new()
        {
            Preferences = preferences, Quit = () => _hasQuit = true,
        });
    }

    /// <summary>The player's gold and place in the story, as the hub shows them.</summary>
    private (uint Gold, int Mission)? Owned { get; set; }

    public static (uint Gold, int Mission)? OwnedWith(string save)
    {
        using var trial = new Trial(save);
        trial.FindFault();
        return trial.Owned;
    }

    /// <param name="owned">What the player must still have, unless the game says that something is lost.</param>
    public static string? FindFault(string save, (uint Gold, int Mission)? owned)
    {
        using var trial = new Trial(save);
        try
        {
            return trial.FindFault() ?? (owned is null || owned == trial.Owned || trial._messages.Count > 0 ? null : $"{owned} has become {trial.Owned}");
        }
        catch (Exception fault)
        {
            return $"ends with {fault}";
        }
    }

    public void Dispose() => _game.Dispose();

    private string? FindFault()
    {
        _game.Tap(Key.Space);
        for (var tries = 0; tries < 12 && !IsInFight() && !_hasQuit; tries++)
        {
            _game.Run(seconds: 1);
            if (_game.Scene.Name != GameScenes.Hub || CloseMessage()) continue;
            Owned ??= (_game.Get<ISoftMoneyProvider>().Quantity, _game.Get<IStoryModeProgressProvider>().CurrentMissionIndex);
            if (_game.Scene.Root.FindBelow<Spotlight>() is { } lesson) lesson.SceneObject.FindChild("_skipButton")?.Get<Button>().Click();
            new HubVisit(_game, new(_game)).Grow();
            if (_game.Scene.Name == GameScenes.Hub) _game.Scene.Root.FindChild("_startSmMissionButton")?.Get<Button>().Click();
        }
        if (_hasQuit && _messages.Count > 0) return null;   // the player knows why
        var isInFight = IsInFight();
        if (isInFight) _game.Run(seconds: 3);
        var faults = _faults.Where(fault => !Expected.Any(fault.Contains)).Distinct().ToArray();
        if (isInFight && faults.Length == 0) return null;
        return $"{(isInFight ? "" : $"no fight, but {_game.Scene.Name}; ")}{string.Join("; ", faults)}{string.Concat(_messages.Select(message => $"; told: {message}"))}";
    }

    private bool IsInFight() => _game.Scene.Name == GameScenes.Level &&
        _game.Get<ICharactersContainer>().HeroRx.CurrentValue is { Entity.Exists: true };

    private bool CloseMessage()
    {
        if (_game.Get<IPopupSystem>().GetLastPopup() is null) return false;
        _game.Draw(new() { Camera = new(default, new(1280, 720), 1) });   // which writes the texts
        _messages.Add(string.Join(" ", _game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<Label>().Select(label => label.Text)));
        foreach (var key in (ReadOnlySpan<Key>)[Key.Enter, Key.Enter, Key.Escape]) _game.Tap(key);
        return true;
    }
}
