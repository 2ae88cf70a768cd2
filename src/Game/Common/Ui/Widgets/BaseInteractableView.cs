using Brevane.Engine.Interface;
using Brevane.Tarnwick.Tutorials;
using R3;

namespace Brevane.Tarnwick.Ui;

/// <summary>Can be used unless a tutorial is under way that it has no part in.</summary>
internal abstract class BaseInteractableView : SceneComponent
{
    [Inject] private readonly ITutorialsSaveProvider _tutorials = null!;

    /// <summary>The tutorials during which it stays usable.</summary>
    public IReadOnlyList<string> ParticipatingTutorialsIds { get; init; } = [];

    public bool IsInteractable { get; private set; } = true;

    public void SetInteractable(bool value)
    {
        IsInteractable = value;
        OnSetInteractable(value);
    }

    protected override void OnCreated() =>
        _tutorials.ActiveTutorialIdRx.Subscribe(id => SetInteractable(id.Length == 0 || ParticipatingTutorialsIds.Contains(id))).AddTo(this);

    protected virtual void OnSetInteractable(bool value)
    {
    }
}

internal abstract class BaseInteractableButtonView : BaseInteractableView
{
    protected Button? SelfButton => SceneObject.Find<Button>();

    protected override void OnSetInteractable(bool value)
    {
        if (SelfButton is { } button) button.IsInteractable = value;
    }
}
