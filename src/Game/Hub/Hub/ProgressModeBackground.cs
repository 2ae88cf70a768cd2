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
        if (acts.Count == 0) return;
        _background.Backdrop = Path.GetFileNameWithoutExtension(acts[Math.Clamp(act - 1, 0, acts.Count - 1)].StorySpriteName);
    }
}
