using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Progress;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>Shows the place that the act is about.</summary>
internal sealed class ProgressModeBackground : SceneComponent
{
    [Required] private readonly LivingScene _background = null!;

    [Inject] private readonly IStoryModeProgressProvider _progress = null!;
    [Inject] private readonly IHubEntitiesProvider _entities = null!;

    protected override void OnCreated() => _progress.CurrentMissionModelRx.Subscribe(_ => Show(_progress.CurrentAct)).AddTo(this);

    private void Show(int act)
    {
        var acts = _entities.GetHubGameEntities().ProgressModeBackgroundModels;
        // An act without a picture of its own keeps that of the one before.
        if (acts.Where(row => row.ActIndex <= act).MaxBy(row => row.ActIndex) is { } row)
            _background.Backdrop = Path.GetFileNameWithoutExtension(row.StorySpriteName);
    }
}
