using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Disposal;

namespace Brevane.Tarnwick.Shots;

/// <summary>A shot that flies over the ground: it hits what stands where its shadow would be.</summary>
internal sealed class ShotFigure : SceneComponent
{
    /// <summary>So high it flies above the place at which it hits.</summary>
    public static readonly Vector2 Height = new(0, .45f);

    /// <summary>So near behind a wall, its leaves or stones would hide a shot that flies over them.</summary>
    private const float Reach = .6f;

    private const float TrailSeconds = .14f, Pulses = 12, Pulse = .08f;

    private Sprite _picture;
    private Sprite? _glow;

    /// <summary>The light that it throws, or null.</summary>
    public string? Glow { get; init; }

    /// <summary>Its name in the art.</summary>
    public required string Picture { get; init; }

    public required TrailRenderer Trail { get; init; }

    /// <summary>Of its middle over the ground.</summary>
    public Vector2 Lift { get; set; } = Height;

    /// <summary>Gives a shot its picture, and a tail that outlasts it for a moment.</summary>
    public static void Build(SceneObject shot, AmmoKind kind, string picture)
    {
        var trail = shot.Add(new TrailRenderer { Offset = Height, Paint = kind.Trail, Length = TrailSeconds, Width = kind.Glow is null ? .22f : .26f });
        shot.Add(new PositionRendererSorter());
        var figure = new ShotFigure { Glow = kind.Glow, Picture = picture, Trail = trail };
        var child = shot.AddChild("Picture");
        child.Add(figure);
        child.Add(new DeactivateBeforeDestroy());
        if (kind.Lies) AmmoStopController.AddTo(shot, figure);
        shot.Add(new DestroyPresenter { Delay = TrailSeconds });
    }

    // Walls stop no shot: it flies over them.
    protected override void LateUpdate() => Trail.Layer = IsBehindWall(-Reach) || IsBehindWall(0) || IsBehindWall(Reach) ? Layers.AboveUnits : Layers.Units;

    protected override void Draw(Stage stage)
    {
        var place = SceneObject.Position;
        if (_glow is { } glow) stage.Lights.Add(glow, Sprite.InWorld(place, 1.2f), Paint.Light.Fade(.7f));
        stage.Figures.PlaceAt(Trail.Layer, DepthOrder.At(place.Y));
        var size = (_glow is null ? 1 : 1 + Pulse * MathF.Sin((float)Time.Elapsed * Pulses * MathF.Tau)) / Sprite.UnitsPerCell;
        var turned = Matrix3x2.CreateScale(size, -size)
            * Matrix3x2.CreateRotation(float.DegreesToRadians(SceneObject.Rotation)) * Matrix3x2.CreateTranslation(place + Lift);
        stage.Figures.Add(_picture, turned, Paint.Plain);
        if (_glow is { } shine) stage.Figures.Add(shine, Sprite.InWorld(place + Lift, .45f), Paint.Light.Fade(.6f));
    }

    private bool IsBehindWall(float aside)
    {
        var place = SceneObject.Position + new Vector2(aside, 0);
        return Scene.Physics.IsWallAt(place - new Vector2(0, Reach)) && !Scene.Physics.IsWallAt(place);
    }

    [Inject]
    private void Dress(ArtLibrary art)
    {
        _picture = art.Sprite(Picture);
        if (Glow is not null) _glow = art.Sprite(Glow);
    }
}
