using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Cameras;

/// <summary>Reddens the edges of the screen for a moment, the more the harder the blow. While the blows go on, it stays.</summary>
internal sealed class DamageVignetteCameraEffect : BaseCameraEffect
{
    private const float MinFadeDuration = .01f;

    /// <summary>Of a scratch; and the share of all health whose loss makes it as red as it can be.</summary>
    private const float Weakest = .25f, WorstLoss = .25f;

    private readonly float _fadeDuration = .1f;

    private Sprite _damageVignette;
    private float _from, _to, _share = 1;

    /// <summary>Seconds until it is fully there, and again until it is gone.</summary>
    public float FadeDuration
    {
        get => _fadeDuration;
        init => _fadeDuration = MathF.Max(value, MinFadeDuration);
    }

    public override ICameraEffectTrigger Trigger => CameraEffectTriggers.Damage;

    public float Alpha => _from + (_to - _from) * _share;

    public override void StopAndReset() => (_from, _to, _share) = (0, 0, 1);

    protected override void RunInternal(ICameraEffectTrigger trigger) =>
        FadeTo(Math.Clamp(((DamageCameraEffectTrigger)trigger).Loss / WorstLoss, Weakest, 1));

    protected override void Update()
    {
        if (_share >= 1 && _to == 0) return;
        _share = MathF.Min(1, _share + Time.Delta / _fadeDuration);
        if (_share >= 1 && _to > 0) FadeTo(0);
    }

    protected override void Draw(Stage stage)
    {
        if (Alpha <= 0) return;
        stage.Interface.PlaceAt(Layers.Vignette);
        stage.Interface.Add(_damageVignette, new Rect(0, 0, stage.Canvas.X, stage.Canvas.Y), Paint.Plain.Fade(Alpha));
    }

    private void FadeTo(float alpha) => (_from, _to, _share) = (Alpha, alpha, 0);

    [Inject]
    private void Find(ArtLibrary art) => _damageVignette = art.Sprite("ui/vignette-hurt");
}
