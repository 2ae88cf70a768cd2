using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Props;

/// <summary>Turns a tall thing half clear while it hides the hero or an enemy.</summary>
internal sealed class SeeThrough : SceneComponent
{
    private const float Clear = .4f, FadeSeconds = .15f, LeastHeight = 1.3f;

    /// <summary>The share of a figure that may be hidden.</summary>
    private const float MostHidden = .35f;

    /// <summary>Nobody sees what is farther from the hero.</summary>
    private const float View = 12;

    [Inject] private readonly ICharactersContainer _characters = null!;

    private Rect _cover;
    private float _opacity = 1;

    public required Renderer Picture { get; init; }

    /// <summary>What the picture covers, seen from its object. Not needed for a sprite.</summary>
    public Rect Shape { get; set; }

    /// <summary>Whether it hides what lies there.</summary>
    public bool Covers(Vector2 place) => place.Y > SceneObject.Position.Y && _cover.Contains(place);

    protected override void OnCreated()
    {
        if (Picture is SpriteRenderer { Sprite: { } drawn }) Shape = drawn.AreaAt(default);
        _cover = Shape with { X = Shape.X + SceneObject.Position.X, Y = Shape.Y + SceneObject.Position.Y };
        IsEnabled = Shape.Height > LeastHeight;
    }

    protected override void Update()
    {
        var step = Time.Delta / FadeSeconds;
        var opacity = Math.Clamp(_opacity + (HidesSomebody() ? -step : step), Clear, 1);
        if (opacity == _opacity) return;
        _opacity = opacity;
        Picture.Paint = Paint.Plain.Fade(opacity);
    }

    private bool HidesSomebody()
    {
        if (_characters.HeroRx.CurrentValue is not HeroController hero || Vector2.DistanceSquared(hero.Position, SceneObject.Position) > View * View) return false;
        if (Hides(hero.Position, hero.Figure.Trunk)) return true;
        foreach (var (_, room) in _characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
                if (room[index] is Enemy enemy && Hides(enemy.Position, enemy.Trunk)) return true;
        return false;
    }

    private bool Hides(Vector2 place, Rect trunk)
    {
        var hidden = trunk.Cut(_cover);
        return place.Y > SceneObject.Position.Y && hidden.Width * hidden.Height > trunk.Width * trunk.Height * MostHidden;
    }
}
