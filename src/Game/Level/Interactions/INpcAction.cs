namespace Brevane.Tarnwick.Interactions;

/// <summary>What someone does for a hero who speaks to him. Each class that is one takes part by itself.</summary>
internal interface INpcAction
{
    bool CanInvoke(string npcId);

    void InvokeAction();
}
