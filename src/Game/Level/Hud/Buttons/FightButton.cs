using System.Globalization;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>A round button of the fight. It answers when it goes down, not when it is let go, and shakes when it can do nothing.</summary>
internal abstract class FightButton : Control
{
    private const float ShakeSeconds = .25f, ShakeWidth = 10, ShakesPerSecond = 12, PressTime = .06f, PressedScale = .93f, PulseSeconds = .3f, PulseScale = 1.15f;

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly InterfaceSounds _sounds = null!;
    [Inject] private readonly NumberFormatInfo _numbers = null!;

    private float _shake, _pressed, _pulse;

    public Piece Piece => SceneObject.Get<Piece>();

    /// <summary>Whether a finger or the mouse is on it.</summary>
    public bool IsHeld { get; private set; }

    public void ShowTime(float? seconds) => Piece.Set("time", seconds?.ToString("0.0", _numbers));

    /// <summary>A shake that has begun is not begun anew.</summary>
    protected void Shake()
    {
        if (_shake == 0) _shake = ShakeSeconds;
    }

    /// <summary>Answers a press that comes too early.</summary>
    protected void Refuse()
    {
        Shake();
        _sounds.Play("NotReady");
    }

    /// <summary>Draws the eye to it for a moment.</summary>
    public void Pulse() => _pulse = PulseSeconds;

    /// <summary>Each hero has a picture of its own for what it does.</summary>
    protected void ShowIconOfHero(string ability) =>
        _characters.HeroRx.Subscribe(hero => { if (hero is not null) Piece.Set("icon", $"icon.ability.{ability}.{hero.DbId}"); }).AddTo(this);

    protected override void OnPressed(in PointerHold hold)
    {
        IsHeld = true;
        Press();
    }

    protected override void OnReleased(in PointerHold hold, bool inside)
    {
        IsHeld = false;
        Release();
    }

    protected abstract void Press();

    protected virtual void Release()
    {
    }

    protected override void LateUpdate()
    {
        var step = Canvas.Step / PressTime;
        _pressed = Math.Clamp(_pressed + (IsHeld ? step : -step), 0, 1);
        _pulse = MathF.Max(0, _pulse - Canvas.Step);
        SceneObject.LocalScale = new((1 - (1 - PressedScale) * _pressed) * (1 + (PulseScale - 1) * MathF.Sin(_pulse / PulseSeconds * MathF.PI)));
        _shake = MathF.Max(0, _shake - Canvas.Step);
        SceneObject.LocalPosition = new Vector2(MathF.Sin(_shake * ShakesPerSecond * MathF.Tau) * ShakeWidth * _shake / ShakeSeconds, 0);
    }
}

internal static class FightButtons
{
    /// <summary>Takes the pointer in another way than an ordinary button.</summary>
    public static void ReplaceControl(this SceneObject button, Control control)
    {
        button.Find<Button>()?.Destroy();
        button.Add(control);
    }
}
