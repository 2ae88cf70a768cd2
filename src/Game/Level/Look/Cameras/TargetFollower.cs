namespace Brevane.Tarnwick.Cameras;

/// <summary>Keeps the camera on an object. It moves after everything else, so that it is never a frame behind.</summary>
internal sealed class TargetFollower : SceneComponent
{
    private const float Speed = 50, LeanSeconds = .25f;

    /// <summary>An opponent farther away than this draws it no more than one who stands there, or the hero would leave the screen.</summary>
    private const float Farthest = 7;

    /// <summary>From a unit's feet to the middle of the screen: enemies above would else hide behind the panels.</summary>
    public static readonly Vector2 Height = new(0, .7f);

    private Vector2 _lean;

    public SceneObject? Target { get; set; }

    /// <summary>Whom it wants to show beside its target.</summary>
    public SceneObject? Opponent { get; set; }

    /// <summary>Which part of the way to the opponent it goes.</summary>
    public float Interest { get; set; }

    protected override void LateUpdate()
    {
        if (Target is not { IsDestroyed: false } target) return;
        _lean = Vector2.Lerp(_lean, Limit(WayToOpponent(target), Farthest) * Interest, MathF.Min(1, Time.Delta / LeanSeconds));
        SceneObject.Position += Limit(target.Position + Height + _lean - SceneObject.Position, Speed * Time.Delta);
    }

    private Vector2 WayToOpponent(SceneObject target) => Opponent is { IsDestroyed: false } opponent ? opponent.Position - target.Position : default;

    private static Vector2 Limit(Vector2 way, float length) => way.Length() <= length ? way : Vector2.Normalize(way) * length;
}
