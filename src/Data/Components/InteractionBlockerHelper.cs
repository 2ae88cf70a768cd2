namespace Brevane.Tarnwick.Data.ECS;

public static class InteractionBlockerHelper
{
    /// <summary>Takes away one reason of this kind, if there is one.</summary>
    public static void RemoveBlock(this Entity unit, InteractionBlockType type)
    {
        if (!unit.Has<InteractionBlocker>()) return;
        var blockers = unit.Buffer<InteractionBlocker>();
        var index = blockers.FindIndex(blocker => blocker.BlockType == type);
        if (index >= 0) blockers.RemoveAt(index);
    }
}
