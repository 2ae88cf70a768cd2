using Brevane.Engine.Ecs;

namespace Brevane.Toolkit;

/// <summary>What has an entity in the rules.</summary>
public interface IEntityHolder
{
    Entity Entity { get; }
}
