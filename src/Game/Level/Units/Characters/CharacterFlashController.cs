using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Characters;

/// <summary>Lets a unit wince, white and then red, when it is hurt. It becomes ever whiter while it readies an attack.</summary>
internal sealed class CharacterFlashController : SceneComponent
{
    private const float Fade = .25f, HurtFlash = .08f, Fall = .2f, Brightest = .6f;

    private static readonly Colour Hurt = Colour.Parse("#FF8080");

    private float _sinceHurt = Fade, _flash, _riseTime, _rising;

    public void OnDamage()
    {
        _sinceHurt = 0;
        SceneObject.Find<UnitFigure>()?.Animator.PlayOver("hit");
    }

    /// <summary>Grows brighter for so many seconds, and falls back at once afterwards.</summary>
    public void Flash(float seconds) => (_riseTime, _rising) = (seconds, seconds);

    /// <summary>White for an instant.</summary>
    public void Blaze() => _flash = 1;

    public Paint Colouring(Paint paint)
    {
        if (_sinceHurt >= Fade) return paint with { Flash = MathF.Max(_flash, paint.Flash) };
        var flash = Brightest * MathF.Max(0, 1 - _sinceHurt / HurtFlash);
        return new(Colour.Mix(Hurt, Colour.White, _sinceHurt / Fade).Fade(paint.Tint.Alpha / 255f), MathF.Max(_flash, flash), paint.Glow);
    }

    protected override void Animate()
    {
        _sinceHurt = MathF.Min(_sinceHurt + Time.Delta, Fade);
        if (_rising > 0)
        {
            _rising -= Time.Delta;
            _flash = Brightest * Math.Clamp(1 - _rising / _riseTime, 0, 1);
        }
        else _flash = MathF.Max(0, _flash - Time.Delta * Brightest / Fall);
    }
}
