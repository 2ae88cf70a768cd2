using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Marks a control that a step of a tutorial is about.</summary>
/// <param name="step">As in the tables: 1 for the first.</param>
internal sealed class TutorialAreaView(string tutorialId, int step) : SceneComponent
{
    [Inject] private readonly TutorialAreas _areas = null!;

    /// <summary>Whether the player could do it now. Without it he always can.</summary>
    public Func<bool>? CanBeDone { get; init; }

    /// <summary>What else has to be seen to understand it.</summary>
    public Element? Context { get; init; }

    public Element Area => SceneObject.Get<Element>();

    /// <summary>Whether there is something to do with it.</summary>
    private bool IsActive => SceneObject.Get<Control>().IsInteractable && CanBeDone?.Invoke() != false;

    public bool IsFor(string tutorial, int number) => tutorialId == tutorial && step == number && IsActive;

    protected override void OnEnabled() => _areas.All.Add(this);

    protected override void OnDisabled() => _areas.All.Remove(this);
}

/// <summary>All marks that are on the screen, or below what covers it.</summary>
internal sealed class TutorialAreas
{
    public List<TutorialAreaView> All { get; } = [];

    public bool Has(string tutorialId, int step) => All.Exists(area => area.IsFor(tutorialId, step));
}
