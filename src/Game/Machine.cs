using Brevane.Engine.Audio;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Links;

namespace Brevane.Tarnwick;

/// <summary>What the game finds around it. Unless told otherwise there is nothing: it keeps nothing, is silent and shows no pages.</summary>
public sealed record Machine
{
    /// <summary>What the player has kept.</summary>
    public IPreferences Preferences { get; init; } = new MemoryPreferences();

    /// <summary>Hears of all that happens in the game. Nothing of it leaves the machine by itself.</summary>
    public IEventLog Log { get; init; } = new MemoryEventLog();

    public ISoundPlayer Sounds { get; init; } = new SilentPlayer();

    /// <summary>Spoken until the player chooses one.</summary>
    public DeviceLanguage Language { get; init; } = new(LanguageCode.English);

    /// <summary>Tells the date. Without it the game begins on the same day each time.</summary>
    public TimeProvider? Clock { get; init; }

    /// <summary>Shows an address in the player's browser.</summary>
    public Action<Uri> Browse { get; init; } = static _ => { };

    /// <summary>Addresses outside the game. By default those of its own settings file.</summary>
    public UrlConstants? Links { get; init; }

    public Func<bool> IsFullScreen { get; init; } = static () => false;

    public Action ToggleFullScreen { get; init; } = static () => { };

    /// <summary>Whether the shop sells its packs in a test store, which takes no money.</summary>
    public bool HasTestStore { get; init; }

    /// <summary>The id of the reminder that has led the player here, if one has.</summary>
    public string? OpenedBy { get; init; }

    /// <summary>Cleans up before a scene is shown, so that it need not be held up later.</summary>
    public Action CleanMemory { get; init; } = static () => { };

    /// <summary>Lets go of what only the last scene needed, now that the next one is seen.</summary>
    public Action LeaveScene { get; init; } = static () => { };

    /// <summary>Closes the window.</summary>
    public Action Quit { get; init; } = static () => { };

    /// <summary>Why the game cannot be played now: a key or a message. The title tells it, and then the game ends.</summary>
    public string? Obstacle { get; init; }
}
