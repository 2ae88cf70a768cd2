/*
 * Checks how slow motion changes the time scale of the loop, alone and together with a pause.
 * Begin starts one second of it and stops after 0.3, in the middle of the effect.
 */
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Pausing;

public sealed class SlowMotionTests : IDisposable
{
    private readonly GameHost _game = new(scene: GameScenes.Level);

    private GameLoop Loop => _game.Scene.Loop;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Time_crawls_and_finds_its_pace_again()
    {
        Begin();
        Assert.InRange(Loop.TimeScale, .2, .5);
        _game.Run(seconds: 1);
        Assert.Equal(1, Loop.TimeScale);
    }

    [Fact]
    public void A_pause_is_none_of_its_business()
    {
        Begin();
        var pause = _game.Get<IPauseService>();
        pause.PauseGame();
        _game.Run(seconds: .5);
        Assert.Equal(0, Loop.TimeScale);
        // Slow motion runs out during the pause, after 0.3 + 0.5 + 1 seconds, so the game resumes
        // at full pace.
        _game.Run(seconds: 1);
        pause.ResumeGame();
        _game.Step();
        Assert.Equal(1, Loop.TimeScale);
    }

    private void Begin()
    {
        _game.Get<SlowMotion>().Begin(seconds: 1);
        _game.Run(seconds: .3);
    }
}
