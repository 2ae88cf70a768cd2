namespace Brevane.Tarnwick.Interactions;

/// <summary>What someone does for a hero who speaks to him. Each scene binds its own.</summary>
internal interface INpcAction
{
    bool CanInvoke(string npcId);

    void InvokeAction();
}
