using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Characters;

/// <summary>Where a unit can be hit: an upright box around its feet. Its feet are a circle on the ground, which lets others pass or not.</summary>
internal sealed class CharacterColliderService : SceneComponent
{
    private const float Slimmest = .4f, HalfGirthByHeight = .27f;

    public Vector2 Center { get; private set; } = new(0, .25f);

    public Vector2 Extents { get; private set; } = new(Slimmest, .45f);

    /// <summary>The radius of its circle on the ground.</summary>
    public float Girth => Extents.X;

    /// <summary>Others pass through it.</summary>
    public bool IsTrigger => SceneObject.Get<Body>().Collider.IsTrigger;

    /// <summary>The hero stands at it and cannot pass.</summary>
    public bool IsCollisionWithHero { get; set; }

    public void SetAsTrigger(bool isTrigger) => SceneObject.Get<Body>().Collider.IsTrigger = isTrigger;

    /// <summary>Lets shots hit that are seen to fly through a figure, from its feet to its chest.</summary>
    public void Cover(UnitFigure figure)
    {
        var (halfGirth, chest, feet) = (MathF.Max(figure.Girth / 2, HalfGirthByHeight * figure.Top), figure.Top / 2, -ShotFigure.Height.Y);
        Center = new(0, (chest + feet) / 2);
        Extents = new(MathF.Max(Slimmest, halfGirth), (chest - feet) / 2);
    }

    public bool IsCollision(Vector2 point)
    {
        var way = Vector2.Abs(point - SceneObject.Position - Center);
        return way.X <= Extents.X && way.Y <= Extents.Y;
    }
}
