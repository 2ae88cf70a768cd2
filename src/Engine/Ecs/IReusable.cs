namespace Brevane.Engine.Ecs;

/// <summary>A value that stays in its place when its entity loses it, and serves the next one there. Shots come and go all the time.</summary>
internal interface IReusable
{
    void Reset();
}
