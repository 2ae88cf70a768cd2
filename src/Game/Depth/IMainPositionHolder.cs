using System.Numerics;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Depth;

/// <summary>The point by whose height all that is below it in the scene is sorted.</summary>
public interface IMainPositionHolder
{
    Vector2 Position { get; }
}

public sealed class MainPositionHolder : SceneComponent, IMainPositionHolder
{
    public Vector2 Position => SceneObject.Position;
}
