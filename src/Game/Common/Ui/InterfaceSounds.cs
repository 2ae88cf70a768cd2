using Brevane.Engine.Loop;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Ui;

/// <summary>Lets the interface be heard: one sound for each press. A click waits for what it causes, and gives way to it.</summary>
/// <param name="player">There is none at the title.</param>
internal sealed class InterfaceSounds(GameLoop loop, ISoundEffectPlayer? player = null)
{
    private string? _click;

    public void Click(string eventName)
    {
        if (_click is null) loop.Forget(PlayClick());
        _click = eventName;
    }

    /// <summary>Plays what a press has caused, in place of its click.</summary>
    public void Play(string eventName)
    {
        _click = null;
        player?.PlayEvent(eventName);
    }

    private async Task PlayClick()
    {
        await loop.EndOfFrame();
        if (_click is not { } eventName) return;
        _click = null;
        player?.PlayEvent(eventName);   // without a place: a button lies in no world
    }
}
