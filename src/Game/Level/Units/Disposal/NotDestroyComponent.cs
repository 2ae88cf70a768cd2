namespace Brevane.Tarnwick.Disposal;

/// <summary>Keeps its object in the scene when its entity goes.</summary>
internal sealed class NotDestroyComponent : SceneComponent;
