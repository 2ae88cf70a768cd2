using System.Collections;
using Brevane.Engine.Loop;

namespace Brevane.Engine.Animation;

/// <summary>
/// Lets values glide. Unless told otherwise a tween runs in real time, so windows move while the game is paused. A tween whose target
/// has been destroyed ends without a word.
/// </summary>
public sealed class Tweens : IDisposable
{
    private readonly GameLoop _loop;
    private readonly Routine _ticking;
    private readonly List<Tween> _running = [];

    public Tweens(GameLoop loop)
    {
        _loop = loop;
        _ticking = loop.Routines.Start(Tick(), this);
    }

    /// <summary>Begins an empty tween: give it steps with Then and Wait.</summary>
    /// <param name="target">Whose tweens can be ended together.</param>
    /// <param name="inGameTime">Stands still during a pause.</param>
    public Tween Start(object target, bool inGameTime = false)
    {
        var tween = new Tween(target, inGameTime ? _loop.GameTime : _loop.RealTime);
        _running.Add(tween);
        return tween;
    }

    public Tween Start(object target, float seconds, Action<float> set, Ease ease = Ease.Out, bool inGameTime = false) =>
        Start(target, inGameTime).Then(seconds, set, ease);

    /// <summary>Lets a value glide from what it is when its turn comes.</summary>
    public Tween Start(object target, float seconds, Func<float> get, float to, Action<float> set, Ease ease = Ease.Out) =>
        Start(target).Then(seconds, get, to, set, ease);

    /// <summary>Ends all tweens of a target where they are. They do not count as completed.</summary>
    public void Kill(object target)
    {
        foreach (var tween in _running)
            if (tween.Target == target) tween.Kill();
    }

    public void Dispose()
    {
        foreach (var tween in _running) tween.Kill();
        _ticking.Stop();
    }

    private IEnumerator Tick()
    {
        while (true)
        {
            yield return null;
            for (var index = 0; index < _running.Count; index++) Advance(_running[index]);
            _running.RemoveAll(static tween => !tween.IsRunning);
        }
    }

    private void Advance(Tween tween)
    {
        try
        {
            tween.Advance();
        }
        catch (Exception fault)
        {
            tween.Kill();
            _loop.Report(fault);
        }
    }
}
