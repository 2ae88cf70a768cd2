/*
 * Lights one flame at a time and lets it shrink behind the light, so that a tail follows it.
 * Enabling lays out a tail and starts the endless routine LightDots; disabling stops that routine
 * and then the tweens it has left on the flames. Each flame is the key of its own tween, so at
 * most one tween scales it.
 */
using System.Collections;
using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Engine.Loop;

namespace Brevane.Tarnwick.Loading;

/// <summary>A light that runs along a row of flames, in real time: the game may be paused meanwhile.</summary>
internal sealed class LoadingAnimation : SceneComponent
{
    private const float DotAnimTime = 1, DotAnimDistanceTime = .2f, LeastScale = .2f;

    [Required] private readonly Picture[] _loadingDot = null!;

    [Inject] private readonly Tweens _tweens = null!;

    private Routine? _running;
    private int _loadingCount;

    protected override void OnEnabled()
    {
        for (var index = 0; index < _loadingDot.Length; index++)
        {
            // With five flames, the one at index 3 has the share .6: it starts at the scale .68
            // and shrinks for .6 s.
            var share = (float)index / _loadingDot.Length;
            Shrink(_loadingDot[index], LeastScale + (1 - LeastScale) * share, DotAnimTime * share);
        }
        _running = StartRoutine(LightDots());
    }

    protected override void OnDisabled()
    {
        _running?.Stop();
        foreach (var dot in _loadingDot) _tweens.Kill(dot);
    }

    private IEnumerator LightDots()
    {
        while (true)
        {
            var dot = _loadingDot[_loadingCount];
            _loadingCount = (_loadingCount + 1) % _loadingDot.Length;
            // With five flames a round takes 1 s, but a shrink ends only 1.2 s after its flame was
            // lit; left alive, it would overwrite the full size.
            _tweens.Kill(dot);
            dot.SceneObject.LocalScale = new(1);
            yield return Wait.RealSeconds(DotAnimDistanceTime);
            Shrink(dot, 1, DotAnimTime);
        }
    }

    private void Shrink(Picture dot, float from, float seconds)
    {
        _tweens.Kill(dot);
        _tweens.Start(dot, seconds, share => dot.SceneObject.LocalScale = new(from + (LeastScale - from) * share), Ease.In);
    }
}
