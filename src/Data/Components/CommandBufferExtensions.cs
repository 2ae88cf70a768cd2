namespace Brevane.Tarnwick.Data.ECS;

public static class CommandBufferExtensions
{
    /// <summary>Tags the unit and all its parts.</summary>
    public static void AddToAll<T>(this CommandBuffer commands, Entity unit)
    {
        commands.Add<T>(unit);
        if (unit.Has<LinkedEntity>()) foreach (Entity part in unit.Linked) commands.Add<T>(part);
    }
}
