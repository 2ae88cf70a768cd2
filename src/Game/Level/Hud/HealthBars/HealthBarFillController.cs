/*
 * Draws the bar of one unit from a share of health that is handed in through ChangeHealthBarFill.
 * Animate moves the trailing fill on by the time passed, and Draw then lays frame, trail and front
 * over each other at the unit's place. OnDie switches the whole renderer off.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.HealthBars;

/// <summary>The bar over a unit. It leaves a trail of what was lost.</summary>
internal sealed class HealthBarFillController : Renderer, IDieHandler
{
    // In drawing units, within the frame
    private static readonly Rect Inside = new(-50, -5, 100, 10);

    private readonly TrailingFill _health = new(1);
    private Sprite _frame, _fill, _trail;
    private UnitFigure? _figure;

    public HealthBarFillController() => Layer = Layers.AboveUnits;

    /// <summary>The hero's is green.</summary>
    public bool IsHero { get; init; }

    /// <summary>Above the unit's feet.</summary>
    public float Height { get; set; }

    public void ChangeHealthBarFill(float share) => _health.Value = Math.Clamp(share, 0, 1);

    public void OnDie() => IsEnabled = false;

    protected override void OnCreated() => _figure = SceneObject.Find<UnitFigure>();

    protected override void Animate() => _health.Update(Time.Delta);

    protected override void Draw(QuadList quads)
    {
        if (_figure is { Growth: < 1 } || (IsHero && SceneObject.Scale.X < 1)) return;   // the unit is only just coming, or falls into the deep
        var place = SceneObject.Position + (_figure?.Shift ?? default) + new Vector2(0, Height);
        quads.Add(_frame, Sprite.InWorld(place), Paint);
        // The trail comes before the front, which covers it, so only the part just lost shows.
        Fill(quads, _trail, _health.Trail, place);
        Fill(quads, _fill, _health.Front, place);
    }

    private void Fill(QuadList quads, Sprite sprite, float share, Vector2 place)
    {
        if (share <= 0) return;
        // Y is turned round between drawing units and the world: the corner lies at (-50, 5) and
        // the height is -10, each divided by UnitsPerCell. The left edge stays put, so a share of
        // .25 fills the leftmost 25 of 100 units.
        var corner = place + new Vector2(Inside.X, -Inside.Y) / Sprite.UnitsPerCell;
        quads.Add(sprite, new Rect(corner.X, corner.Y, Inside.Width * share / Sprite.UnitsPerCell, -Inside.Height / Sprite.UnitsPerCell), Paint);
    }

    [Inject]
    private void Dress(ArtLibrary art) =>
        (_frame, _trail, _fill) = (art.Sprite("ui/bar-unit"), art.Sprite("ui/bar-unit-trail"), art.Sprite(IsHero ? "ui/bar-unit-green" : "ui/bar-unit-red"));
}
