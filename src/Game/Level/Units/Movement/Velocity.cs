namespace Brevane.Tarnwick.Movement;

internal static class Velocity
{
    /// <summary>Where a unit gets in a second.</summary>
    public static Vector2 Of(Entity unit) =>
        unit.Read<MoveDirection>().Value * unit.Read<MoveSpeed>().Value * unit.Read<MoveSpeedMultiplier>().Value;
}
