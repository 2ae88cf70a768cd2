using Brevane.Engine.Animation;
using Brevane.Engine.Loop;

namespace Brevane.Tarnwick.Pausing;

/// <summary>Lets game time crawl for a moment that counts. A pause has the last word about it.</summary>
internal sealed class SlowMotion(GameLoop loop, IPauseService pause, Tweens tweens)
{
    private const float Slowest = .3f;

    /// <param name="seconds">In real time, until everything has its own pace again.</param>
    public void Begin(float seconds)
    {
        tweens.Kill(this);
        tweens.Start(this, seconds, SetPace, Ease.Linear);
    }

    private void SetPace(float share)
    {
        if (!pause.IsPaused.Value) loop.TimeScale = Slowest + (1 - Slowest) * share * share * share;
    }
}
