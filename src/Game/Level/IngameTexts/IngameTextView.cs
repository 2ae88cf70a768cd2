using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>A number that rises and fades. More can be added to it for a moment, and it begins anew from where it is.</summary>
internal sealed class IngameTextView : SceneComponent
{
    public const string Template = "Texts/Number";

    private const float MergeWindow = .1f;

    private static readonly Curve Rise = new(new(0, 0, Out: 2.4f), new(1, .9f));
    private static readonly Curve Scale = new(new(0, .4f, Out: 8), new(.18f, 1.15f), new(.32f, 1), new(.75f, 1), new(1, .8f));
    private static readonly Curve Alpha = new(new(0, 1), new(.6f, 1), new(1, 0));

    private TextRenderer _text = null!;
    private NumberTexts _texts = null!;
    private Vector2 _origin;
    private float _value, _age, _duration;
    private double _openUntil;

    /// <summary>Counts in real time: a pause closes it too.</summary>
    public bool IsOpen => !IsDestroyed && Scene.Loop.RealTime.Seconds < _openUntil;

    /// <param name="seconds">Until it is gone.</param>
    /// <param name="order">Later numbers lie over earlier ones.</param>
    public void Begin(float value, NumberTexts texts, in TextStyle style, float seconds, int order)
    {
        (_value, _texts, _text.Style, _duration, _text.Order) = (0, texts, style, seconds, order);
        Add(value);
    }

    public void Add(float value)
    {
        _value += value;
        _text.Text = _texts.Of(_value);
        (_origin, _age, _openUntil) = (SceneObject.Position, 0, Scene.Loop.RealTime.Seconds + MergeWindow);
        Show();
    }

    protected override void OnCreated() => _text = SceneObject.Get<TextRenderer>();

    protected override void Animate()
    {
        _age += Time.Delta / _duration;
        Show();
        if (_age >= 1) SceneObject.Destroy();
    }

    [Template(Template, IsReused = true)]
    private static void Build(SceneObject number)
    {
        number.Add(new TextRenderer { Layer = Layers.AboveUnits });
        number.Add(new IngameTextView());
    }

    private void Show()
    {
        SceneObject.Position = _origin + new Vector2(0, Rise.At(_age));
        SceneObject.LocalScale = new(Scale.At(_age));
        _text.Paint = Paint.Plain.Fade(Alpha.At(_age));
    }
}
