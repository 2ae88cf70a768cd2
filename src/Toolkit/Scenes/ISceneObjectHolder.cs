using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

/// <summary>What stands behind a scene object.</summary>
public interface ISceneObjectHolder
{
    SceneObject SceneObject { get; }
}
