using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using R3;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Holds the road through the act while the first lesson of the hub points at something on it.</summary>
internal sealed class TutorScreenStateHelper : SceneComponent
{
    [Required] private readonly ScrollArea _contentTransform = null!;

    [Inject] private readonly ITutorialsSaveProvider _tutorials = null!;

    protected override void OnCreated() =>
        _tutorials.ActiveTutorialIdRx.Subscribe(id => _contentTransform.CanScroll = id != TutorialIdConstants.MoveHub1).AddTo(this);
}
