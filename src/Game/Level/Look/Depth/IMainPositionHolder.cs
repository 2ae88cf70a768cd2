namespace Brevane.Tarnwick.Depth;

/// <summary>The point by whose height all that is below it in the scene is sorted.</summary>
internal interface IMainPositionHolder
{
    Vector2 Position { get; }
}

internal sealed class MainPositionHolder : SceneComponent, IMainPositionHolder
{
    public Vector2 Position => SceneObject.Position;
}
