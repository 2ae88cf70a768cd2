/*
 * Offers speech for NPCs whose model has at least one line, and makes the one at the current area
 * speak.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Lets those speak who have something to say.</summary>
internal sealed class SpeakNpcAction(ICurrentInteractiveObjectContainer current, ILevelGameEntitiesProvider content) : INpcAction
{
    public bool CanInvoke(string npcId) => content.GetLevelGameEntities().Npc.Any(npc => npc is NpcModel { Lines: > 0 } && npc.Id == npcId);

    /// <summary>
    /// The current area decides who speaks; without one, nothing happens.
    /// </summary>
    public void InvokeAction() => current.CurrentRx.CurrentValue?.SceneObject.GetAbove<Npc>().Say();
}
