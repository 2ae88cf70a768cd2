using Brevane.Tarnwick.Progress;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>The hub's way to the assignments, for those who have the key to them.</summary>
internal sealed class QuestModeButton : SceneComponent
{
    private const string Mode = "mode.quest";

    [Inject] private readonly IModesProvider _modes = null!;

    protected override void OnCreated()
    {
        Show();
        _modes.NewModeOpenedRx.Subscribe(_ => Show()).AddTo(this);
    }

    private void Show() => SceneObject.IsActive = _modes.IsAvailableMode(Mode);
}
