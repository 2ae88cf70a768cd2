/*
 * Moves one piece of loot through its two stages, each a tween on its own object. Jump throws it
 * from where it was created and leaves it lying, and FlyTo later takes over, follows a moving aim
 * and destroys the object on arrival. The object itself travels along the ground while only the
 * picture is lifted, so the shadow stays below it.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Audio;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Loot;

/// <summary>Something that jumps out of an enemy, and in the end flies to the hero.</summary>
internal sealed class DroppedLootItem : SceneComponent
{
    public const string Folder = "Prefabs/DroppedLoot/";

    private const string DropSound = "LootItem_Drop", TakeSound = "LootboxOpen";
    private const float Size = .4f, JumpSeconds = .4f, JumpHeight = .6f, FlightBend = 1.5f, ShrinksFrom = .8f;

    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly ISoundPlayer _sounds = null!;

    public required SceneObject Picture { get; init; }

    public required SceneObject Shadow { get; init; }

    public void Jump(Sprite look, Vector2 way)
    {
        Picture.Get<SpriteRenderer>().Sprite = look;
        var start = SceneObject.Position;
        _tweens.Start(SceneObject, JumpSeconds, Move, Ease.Linear, inGameTime: true)
            .OnEnd(() => _sounds.Play(DropSound, SceneObject.Position));

        void Move(float share)
        {
            SceneObject.Position = start + way * share;
            // A parabola over the ground: the picture's centre is at .2 at the start, .8 halfway
            // (.2 + .6 * 4 * .5 * .5) and .2 again on landing.
            Picture.LocalPosition = new(0, Size / 2 + JumpHeight * 4 * share * (1 - share));
        }
    }

    /// <summary>Flies in a bend, and ends there.</summary>
    /// <param name="aim">May move on the way.</param>
    public void FlyTo(Func<Vector2> aim, float seconds)
    {
        // A jump still under way would go on writing the same position as the flight.
        _tweens.Kill(SceneObject);
        Shadow.IsActive = false;
        var start = SceneObject.Position;
        _tweens.Start(SceneObject, seconds, Move, Ease.In, inGameTime: true).OnEnd(Arrive);

        void Move(float share)
        {
            // Asked anew at each step, so the curve ends where the aim is now, not where it was at
            // the start.
            var end = aim();
            // A quarter of the way, turned left by a right angle, plus a fixed lift. From (0, 0)
            // to (4, 0) that is (0, 1) + (0, 1.5) = (0, 2.5).
            var bend = new Vector2(start.Y - end.Y, end.X - start.X) / 4 + new Vector2(0, FlightBend);
            SceneObject.Position = VectorExtensions.GetPositionOnCubicBezierCurve(start, start + bend, end + bend, end, share);
            // Full size up to a share of .8, then down to nothing: at .9 it is .1 / .2 = .5.
            SceneObject.LocalScale = new(Math.Min(1, (1 - share) / (1 - ShrinksFrom)));
        }
    }

    private void Arrive()
    {
        _sounds.Play(TakeSound, SceneObject.Position);
        SceneObject.Destroy();
    }

    [Template(Folder + "DroppedLootItem")]
    private static void Build(SceneObject item)
    {
        var (shadow, picture) = (item.AddChild("Shadow"), item.AddChild("Picture"));
        shadow.LocalScale = picture.LocalScale = new(Size);
        shadow.Add(new SpriteRenderer { Picture = "fx/shadow", Plane = Plane.Ground, Layer = Layers.UnitShadows });
        picture.Add(new SpriteRenderer { Layer = Layers.Units });
        item.Add(new PositionRendererSorter());
        item.Add(new DroppedLootItem { Picture = picture, Shadow = shadow });
    }
}
