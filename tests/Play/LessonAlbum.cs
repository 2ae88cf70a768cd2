using Brevane.Engine.Desktop;
using Brevane.Tarnwick.Hints;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Tutorials;

namespace Brevane.Tarnwick.Play;

/// <summary>Keeps a picture of each step of a lesson, as it stands when the player has had a moment to read it.</summary>
internal sealed class LessonAlbum(GameHost game, GameWindow window, string folder)
{
    private const double Settled = .8;

    /// <summary>What points at something in the level only knows its place after some frames.</summary>
    private const int Views = 5;

    private object? _shown;
    private double _since;
    private int _pictures, _views;

    private double Now => game.Scene.Loop.RealTime.Seconds;

    public void Look()
    {
        object? shown = game.Scene.Name switch
        {
            GameScenes.Level => game.Get<HintBoard>().Shown.Value,
            GameScenes.Hub => game.Get<TutorialPresenter>().Shown,
            _ => null,
        };
        if (!Equals(shown, _shown)) (_shown, _since, _views) = (shown, Now, 0);
        if (shown is null || Now - _since < Settled || _views == Views) return;
        if (_views++ == 0) _pictures++;
        window.Save(Path.Combine(folder, $"lesson-{_pictures:00}.png"));
    }
}
