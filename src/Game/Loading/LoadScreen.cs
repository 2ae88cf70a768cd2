using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Installers;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Loading;

public interface ILoadScreen
{
    void SetActive(bool value);
}

/// <summary>Covers everything while a scene gets ready.</summary>
internal sealed class LoadScreen : SceneComponent, ILoadScreen
{
    public void SetActive(bool value) => SceneObject.IsActive = value;

    [PutInto(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.TopLayer().Create("Prefabs/UI/General/LoadScreen").IsActive = false;

    [Template("Prefabs/UI/General/LoadScreen")]
    private static void Build(SceneObject screen)
    {
        screen.BuildAs("Screens/02-loading").Get<Element>().Blocks = true;
        screen.Add<LoadScreen>();
        screen.AddView<LoadingAnimation>();
        screen.AddView<LoadScreenExceptionHandler>();
    }
}
