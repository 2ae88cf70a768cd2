using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Knows the step that the hub should show.</summary>
internal sealed class TutorialPresenter(TutorialAreas areas, IHeroLevelUpService levels, IUserHeroesProvider heroes) : ITutorialPresenter
{
    public bool WaitsForPlayer => true;

    public (ITutorialModel Tutorial, int Step, ITutorialAnswer Answer)? Shown { get; private set; }

    public bool IsPopupPresented() => Shown is not null;

    /// <summary>The last step alone is no reason: it only leads out of those before.</summary>
    public bool CanPresent(ITutorialModel tutorial) =>
        (tutorial.Id != TutorialIdConstants.MoveHub2 || levels.CanLevelUp(heroes.ActiveHeroId.CurrentValue)) &&
        Enumerable.Range(1, Math.Max(1, tutorial.Steps.Count - 1)).Any(step => areas.Has(tutorial.Id, step));

    public void Present(ITutorialModel tutorial, int step, ITutorialAnswer answer) => Shown = (tutorial, step, answer);

    public void Close() => Shown = null;
}
