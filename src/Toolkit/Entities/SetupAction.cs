using Brevane.Engine.Ecs;

namespace Brevane.Toolkit.Entities;

/// <summary>One change that finishes an entity. It can be done to as many as one likes.</summary>
public delegate void SetupAction(Entity entity);
