using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Tutorials;

namespace Brevane.Tarnwick.Hints;

/// <param name="Text">Key of its sentence, without the device.</param>
/// <param name="Place">What it is about, if that can be pointed at.</param>
/// <param name="IsLow">Whether the sentence stands at the lower edge, since what it is about has its own words above it.</param>
internal sealed record Hint(string Text, string? Place, bool IsLow);

/// <summary>Holds the hint that the player should see now. A fight goes on meanwhile, so it never pauses and asks for no click.</summary>
internal sealed class HintBoard : ITutorialPresenter
{
    /// <summary>Places that are no buttons: under the hero's feet, and the line up to which he shoots.</summary>
    public const string Feet = "Feet", Reach = "Reach";

    private static readonly Dictionary<string, string?[]> Places = new()
    {
        [TutorialIdConstants.Move] = [Feet, "MiniMapButton"],
        [TutorialIdConstants.ManualAttack] = ["ManualAttackButton"],
        [TutorialIdConstants.KeepMoving] = [null],
        [TutorialIdConstants.SecondSkill] = ["ShiftAbilityButton"],
        [TutorialIdConstants.PowerAttack] = ["AttackJoystick"],
        [TutorialIdConstants.AutoAttack] = [Reach],
        [TutorialIdConstants.CanTakeArtifact] = ["InteractButton", "artifactSlot"],
    };

    public Rx<Hint?> Shown { get; } = new(null);

    public bool WaitsForPlayer => false;

    public bool IsPopupPresented() => Shown.Value is not null;

    public bool CanPresent(ITutorialModel tutorial) => Places.GetValueOrDefault(tutorial.Id)?.Length == tutorial.Steps.Count;

    public void Present(ITutorialModel tutorial, int step, ITutorialAnswer answer) =>
        Shown.Value = new(
            $"{tutorial.Id}.{step + 1}.text", Places[tutorial.Id][step],
            IsLow: tutorial.Steps.First(one => one.Step == step + 1).TextPosition == TutorialTextPosition.DownShift);

    public void Close() => Shown.Value = null;
}
