using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Loot;

/// <summary>Something that bounces out of an enemy, lies there, and in the end flies to the hero.</summary>
internal sealed class DroppedLootItem : SceneComponent
{
    public const string Folder = "Prefabs/DroppedLoot/", BasePrefab = "DroppedLootItem";

    private const string DropSound = "LootItem_Drop", TakeSound = "LootboxOpen";
    private const float Size = .42f, Squashed = .75f, FadeSeconds = 1, TreasureScale = 1.8f;

    /// <summary>In which a throw looks for walls on its way.</summary>
    private const int Steps = 8;

    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private DroppedEntityBasicDropBehaviour _bounce = null!;
    private DroppedLootItemFlyToTargetBehaviour? _flight;
    private Func<Vector2> _target = null!;
    private Vector2 _start, _way;
    private float _pictureSize, _wait, _tilt, _opacity = 1;
    private bool _fades;

    public required SpriteRenderer Picture { get; init; }

    public required SpriteRenderer Shadow { get; init; }

    public required TrailRenderer Trail { get; init; }

    public required DroppedEntityDropData DropData { get; init; }

    public Action? Landed { get; set; }

    public Action? Arrived { get; set; }

    public bool HasLanded => _bounce.IsOver;

    /// <param name="look">Whatever its size, it is shown as wide as all others.</param>
    /// <param name="way">Where to, in a length of 1.</param>
    /// <param name="isTreasure">Makes all of it larger, the throw too, and lets it shine.</param>
    /// <param name="furniture">It goes another way rather than come to rest behind any of it.</param>
    /// <param name="places">Where it may lie. It goes farther rather than stay on water.</param>
    public void Throw(Sprite look, Vector2 way, bool isTreasure, List<SeeThrough> furniture, LootPlaces places)
    {
        Picture.Sprite = look;
        _pictureSize = Size * Sprite.UnitsPerCell / look.Whole.Width;
        if (isTreasure) way = Enrich(way);
        for (var turns = 0; turns < 3 && IsHidden(way); turns++) way = new(-way.Y, way.X);
        (_start, _bounce) = (SceneObject.Position, new(DropData));
        _way = (End(way) - _start) / DropData.Reach;
        Show(height: 0, DropStep.At(DropData.Sizes, 0, without: 1));

        Vector2 End(Vector2 way)
        {
            var (end, step) = (SceneObject.Position, way * DropData.Reach / Steps);
            for (var count = 0; count < Steps && !Scene.Physics.IsWallAt(end + step); count++) end += step;   // or it would seek a place behind the wall
            return places.Nearest(end);
        }

        bool IsHidden(Vector2 way) => End(way) is var end && furniture.Exists(thing => thing.Covers(end));
    }

    /// <param name="target">May move on the way.</param>
    /// <param name="wait">Seconds until it takes off.</param>
    public void FlyTo(Func<Vector2> target, float seconds, float bend, float wait)
    {
        (_target, _wait, _tilt) = (target, wait, Picture.SceneObject.LocalRotation);
        _flight = new(SceneObject.Position, target(), seconds, bend);
    }

    /// <summary>Lays it down at once, if it still bounces.</summary>
    public void EndBounces() => _bounce.End();

    /// <summary>Lets it vanish, unless it flies already.</summary>
    public void Dissolve() => _fades = _flight is null;

    protected override void Update()
    {
        var seconds = (float)Time.Delta;
        if (_fades) Fade(seconds);
        if (!_bounce.IsOver) Bounce(seconds);
        else if (_flight is not null && (_wait -= seconds) <= 0) Fly(_flight, seconds);
    }

    private Vector2 Enrich(Vector2 way)
    {
        SceneObject.LocalScale = new(TreasureScale);
        var shine = SceneObject.AddChild("Shine", new(0, Size / 2));
        shine.Add(new SpriteRenderer { Picture = "fx/glow-fire", Plane = Plane.Lights, Paint = Paint.Light });
        shine.Add(new ParticleRenderer { EffectName = "loot.glow", Layer = Layers.AboveUnits });
        return way * TreasureScale;
    }

    private void Bounce(float seconds)
    {
        var hasTouched = _bounce.Advance(seconds);
        SceneObject.Position = _start + _way * _bounce.Distance;
        Picture.SceneObject.LocalRotation = DropStep.At(DropData.Turns, _bounce.Elapsed, without: 0) * (_way.X > 0 ? -1 : 1);
        Show(_bounce.Height, DropStep.At(DropData.Sizes, _bounce.Elapsed, without: 1));
        if (hasTouched) _sounds.PlayEvent(DropSound, SceneObject);
        if (_bounce.IsOver) Landed?.Invoke();
    }

    private void Fly(DroppedLootItemFlyToTargetBehaviour flight, float seconds)
    {
        (Picture.Layer, Trail.IsEnabled) = (Layers.AboveUnits, true);
        flight.Advance(seconds, _target());
        SceneObject.Position = flight.Position;
        Picture.SceneObject.LocalRotation = _tilt * (1 - flight.Upright);
        Show(height: 0, flight.Size);
        Shadow.SceneObject.LocalScale = new(Size * flight.ShadowSize);
        if (flight.IsOver) Arrive();
    }

    private void Arrive()
    {
        _sounds.PlayEvent(TakeSound, SceneObject);
        _flight = null;
        SceneObject.Destroy();
        Arrived?.Invoke();
    }

    private void Fade(float seconds)
    {
        _opacity -= seconds / FadeSeconds;
        Picture.Paint = Shadow.Paint = Paint.Plain.Fade(MathF.Max(0, _opacity));
        if (_opacity <= 0) SceneObject.Destroy();
    }

    private void Show(float height, float size)
    {
        var flat = _bounce.IsSquashed ? Squashed : 1;
        Picture.SceneObject.LocalPosition = new(0, height + Size / 2 * size * flat);
        Picture.SceneObject.LocalScale = new Vector2(1 / flat, flat) * _pictureSize * size;
        Shadow.SceneObject.LocalScale = new(Size * float.Lerp(1, DropData.ShadowMinScale, MathF.Min(height, 1)));
    }

    [Template(Folder + BasePrefab)]
    private static void Build(SceneObject item)
    {
        var (shadow, picture, trail) = (item.AddChild("Shadow"), item.AddChild("Picture"), item.AddChild("Trail", new(0, Size / 2)));
        item.Add(new DroppedLootItem
        {
            Shadow = shadow.Add(new SpriteRenderer { Picture = "fx/shadow", Plane = Plane.Ground, Layer = Layers.UnitShadows }),
            Picture = picture.Add(new SpriteRenderer { Layer = Layers.Units }),
            Trail = trail.Add(GoldenTrail.Of(Size / 2)),
            DropData = new()
            {
                Turns = [new(0, 360, .95f), new(0, 14, .4f), new(14, 0, .5f)],
                Sizes = [new(.4f, 1, .4f)],
            },
        });
        item.Add(new PositionRendererSorter());
    }
}
