using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Hub;

/// <summary>Leads straight into the level, to the run that the save knows of.</summary>
internal sealed class MoveToLevelComponent : SceneComponent
{
    [Inject] private readonly ISceneService _scenes = null!;

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += () => _scenes.LoadScene(SceneEnum.Level);
}
