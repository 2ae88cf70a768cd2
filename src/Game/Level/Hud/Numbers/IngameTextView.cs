using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>A number that lives as its kind does. More can be added to it for a moment, and it begins anew from where it is.</summary>
internal sealed class IngameTextView : SceneComponent
{
    public const string Template = "Texts/Number";

    private const float MergeWindow = .1f;

    [Inject] private readonly ArtLibrary _art = null!;

    private TextRenderer _text = null!;
    private IngameTextKind _kind = null!;
    private Vector2 _origin;
    private float _value, _age;
    private bool _goesLeft;
    private double _openUntil;

    /// <summary>Counts in real time: a pause closes it too.</summary>
    public bool IsOpen => !IsDestroyed && Scene.Loop.RealTime.Seconds < _openUntil;

    /// <param name="goesLeft">Takes the second way where its kind has two.</param>
    /// <param name="order">Later numbers lie over earlier ones.</param>
    public void Begin(float value, IngameTextKind kind, in TextStyle style, bool goesLeft, int order)
    {
        (_value, _kind, _text.Style, _goesLeft, _text.Order) = (0, kind, style, goesLeft, order);
        Add(value);
    }

    public void Add(float value)
    {
        _value += value;
        _text.Text = _kind.Texts.Of(_value);
        _text.Rich = _kind.Picture is { } picture ? new($"{_text.Text} <icon {picture}>", _art.Sprite) : null;
        (_origin, _age, _openUntil) = (SceneObject.Position, 0, Scene.Loop.RealTime.Seconds + MergeWindow);
        Show();
    }

    protected override void OnCreated() => _text = SceneObject.Get<TextRenderer>();

    protected override void Animate()
    {
        _age += Time.Delta;
        Show();
        if (_age >= _kind.Lifecycle.Seconds) SceneObject.Destroy();
    }

    [Template(Template, IsReused = true)]
    private static void Build(SceneObject number)
    {
        number.Add(new TextRenderer { Layer = Layers.AboveUnits });
        number.Add(new IngameTextView());
    }

    private void Show()
    {
        var look = _kind.Lifecycle.At(_age, _goesLeft);
        SceneObject.Position = _origin + look.Offset;
        SceneObject.LocalScale = new(look.Scale);
        SceneObject.LocalRotation = look.Rotation;
        _text.Paint = Paint.Plain.Fade(look.Alpha);
    }
}
