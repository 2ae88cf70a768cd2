using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Hub;

/// <summary>Another way to the runs beside the story.</summary>
internal sealed class PlayButton : SceneComponent
{
    [Inject] private readonly ISelectSegmentPopupPresenter _runs = null!;

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += _runs.Show;
}
