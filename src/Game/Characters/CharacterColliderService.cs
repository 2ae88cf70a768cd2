using System.Numerics;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Characters;

/// <summary>Where a unit can be hit: an upright box around its feet.</summary>
public sealed class CharacterColliderService : SceneComponent
{
    public Vector2 Center { get; init; } = new(0, .25f);

    public Vector2 Extents { get; init; } = new(.4f, .45f);

    public bool IsCollision(Vector2 point)
    {
        var way = Vector2.Abs(point - SceneObject.Position - Center);
        return way.X <= Extents.X && way.Y <= Extents.Y;
    }
}
