namespace Brevane.Tarnwick.Scenes;

/// <summary>Marks a service that outlives its scene and serves the next one too.</summary>
internal interface ICrossScenesInstance;
