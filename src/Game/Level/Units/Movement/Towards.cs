namespace Brevane.Tarnwick.Movement;

internal static class Towards
{
    /// <summary>Turns a mover to where somebody is. Who is nowhere lets it stop.</summary>
    public static void MoveTowards(this Entity mover, Entity target)
    {
        var way = target.Has<Position>() ? target.WorldPosition() - mover.WorldPosition() : default;
        mover.Change(new MoveDirection(way.Normalized()));
    }
}
