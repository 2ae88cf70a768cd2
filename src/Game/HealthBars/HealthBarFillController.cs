using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.HealthBars;

/// <summary>The bar over a unit. It follows the health almost at once, and leaves a trail that follows later.</summary>
public sealed class HealthBarFillController : Renderer, IDieHandler
{
    private const float FrontSeconds = .1f, BackSeconds = .75f;

    // In drawing units, within the frame
    private static readonly Rect Inside = new(-50, -5, 100, 10);

    private Sprite _frame, _fill, _trail;
    private float _front = 1, _back = 1, _from = 1, _target = 1, _age;

    public HealthBarFillController() => Layer = Layers.AboveUnits;

    /// <summary>The hero's is green.</summary>
    public bool IsHero { get; init; }

    /// <summary>Above the unit's feet.</summary>
    public float Height { get; set; }

    public void ChangeHealthBarFill(float share)
    {
        share = Math.Clamp(share, 0, 1);
        if (share == _target) return;
        (_from, _target, _age) = (_front, share, 0);
    }

    public void OnDie() => IsEnabled = false;

    protected override void Animate()
    {
        if (_front == _target && _back == _target) return;
        _age += Time.Delta;
        _front = float.Lerp(_from, _target, Math.Clamp(_age / FrontSeconds, 0, 1));
        var late = Math.Clamp((_age - FrontSeconds) / BackSeconds, 0, 1);
        _back = late == 1 ? _target : MathF.Max(_front, float.Lerp(_back, _target, late));
    }

    protected override void Draw(QuadList quads)
    {
        var place = SceneObject.Position + new Vector2(0, Height);
        quads.Add(_frame, Sprite.InWorld(place), Paint);
        Fill(quads, _trail, _back, place);
        Fill(quads, _fill, _front, place);
    }

    private void Fill(QuadList quads, Sprite sprite, float share, Vector2 place)
    {
        if (share <= 0) return;
        var corner = place + new Vector2(Inside.X, -Inside.Y) / Sprite.UnitsPerCell;
        quads.Add(sprite, new Rect(corner.X, corner.Y, Inside.Width * share / Sprite.UnitsPerCell, -Inside.Height / Sprite.UnitsPerCell), Paint);
    }

    [Inject]
    private void Dress(ArtLibrary art) =>
        (_frame, _trail, _fill) = (art.Sprite("ui/bar-unit"), art.Sprite("ui/bar-unit-trail"), art.Sprite(IsHero ? "ui/bar-unit-green" : "ui/bar-unit-red"));
}
