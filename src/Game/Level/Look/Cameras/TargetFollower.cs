namespace Brevane.Tarnwick.Cameras;

/// <summary>Keeps the camera on an object. It moves after everything else, so that it is never a frame behind.</summary>
internal sealed class TargetFollower : SceneComponent
{
    private const float Speed = 50, LeanSeconds = .3f;

    /// <summary>A sight farther away than this draws it no more than one there, or the hero would leave the screen.</summary>
    private const float Farthest = 7;

    /// <summary>Of the screen, in its halves: what the panels leave free at the top, and how near to the lower edge the target may come.</summary>
    private const float FreeAbove = .63f, FreeBelow = .76f;

    /// <summary>From a unit's feet to the middle of the screen: enemies above would else hide behind the panels.</summary>
    public static readonly Vector2 Height = new(0, .7f);

    [Inject] private readonly WorldCamera _camera = null!;

    private Vector2 _lean;

    public SceneObject? Target { get; set; }

    /// <summary>What it wants to show beside its target.</summary>
    public Sight? Sight { get; set; }

    /// <summary>It has come near, to show nothing but its target.</summary>
    public bool IsNear { get; set; }

    protected override void LateUpdate()
    {
        if (Target is not { IsDestroyed: false } target) return;
        if (Sight is { Thing.IsDestroyed: true }) Sight = null;
        var lean = Sight is { } sight && !IsNear ? LeanTowards(sight, sight.Thing.Position - target.Position) : default;
        _lean = Vector2.Lerp(_lean, lean, MathF.Min(1, Time.Delta / LeanSeconds));
        SceneObject.Position += Limit(target.Position + Height + _lean - SceneObject.Position, Speed * Time.Delta);
    }

    /// <summary>Goes up as far as it takes to see its head below the panels, unless the target would leave the screen at its foot.</summary>
    private Vector2 LeanTowards(Sight sight, Vector2 way)
    {
        var lean = Limit(way, Farthest) * sight.Interest;
        var (needed, highest) = (way.Y + sight.Top - Height.Y - FreeAbove * _camera.Size, FreeBelow * _camera.Size - Height.Y);
        return lean with { Y = MathF.Max(lean.Y, MathF.Min(needed, highest)) };
    }

    private static Vector2 Limit(Vector2 way, float length) => way.Length() <= length ? way : Vector2.Normalize(way) * length;
}

/// <summary>Something that the camera wants to show beside its target, as long as it is there.</summary>
/// <param name="Top">From its foot to above its head.</param>
/// <param name="Interest">Which part of the way to it the camera goes.</param>
internal readonly record struct Sight(SceneObject Thing, float Top, float Interest);
