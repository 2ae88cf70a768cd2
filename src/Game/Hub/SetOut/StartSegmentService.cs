/*
 * Tells the tutorials that a run starts, then saves at once, so that whatever they changed is
 * kept, and only then loads the level scene.
 */
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Tutorials;

namespace Brevane.Tarnwick.Hub;

/// <summary>The last step of every way into a run.</summary>
internal interface IStartSegmentService
{
    void StartSegment();
}

internal sealed class StartSegmentService(ISceneService scenes, ITutorialSystem tutorials, ISaveManager saves) : IStartSegmentService
{
    public void StartSegment()
    {
        tutorials.Happened("StartSegment");
        saves.Save(isInstant: true);
        scenes.LoadScene(SceneEnum.Level);
    }
}
