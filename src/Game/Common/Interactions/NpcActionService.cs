using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Interactions;

internal interface INpcActionService
{
    /// <summary>Does all that somebody does for a hero who speaks to him.</summary>
    void InvokeNpcAction(INpcModel npc);
}

internal sealed class NpcActionService(IReadOnlyList<INpcAction> actions) : INpcActionService
{
    public void InvokeNpcAction(INpcModel npc)
    {
        foreach (var action in actions)
            if (action.CanInvoke(npc.Id)) action.InvokeAction();
    }
}
