using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Tutorials;
using R3;

namespace Brevane.Tarnwick.Hints;

/// <param name="Text">Key of its sentence, without the device.</param>
/// <param name="Place">What it is about, if that can be pointed at.</param>
/// <param name="IsLow">Whether the sentence stands at the lower edge, since what it is about has its own words above it.</param>
/// <param name="Steps">Which one it is, if its lesson has several.</param>
/// <param name="Pictures">Beside the sentence.</param>
internal sealed record Hint(string Text, string? Place, bool IsLow, string? Steps, IReadOnlyList<string> Pictures);

/// <summary>Holds the hint that the player should see now. It asks for no click, since most fights go on meanwhile.</summary>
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

    private readonly IPauseService _pause;

    public HintBoard(IPauseService pause)
    {
        _pause = pause;
        pause.IsPaused.Subscribe(isPaused => IsPausing &= isPaused);
    }

    public Rx<Hint?> Shown { get; } = new(null);

    /// <summary>Whether the fight stands still for this hint. Whatever else lets the game go on ends that, too.</summary>
    public bool IsPausing { get; private set; }

    public bool WaitsForPlayer => false;

    public bool IsPopupPresented() => Shown.Value is not null;

    public bool CanPresent(ITutorialModel tutorial) => Places.GetValueOrDefault(tutorial.Id)?.Length == tutorial.Steps.Count;

    public void Present(ITutorialModel tutorial, int step, ITutorialAnswer answer)
    {
        GoOn();
        var model = tutorial.Steps.First(one => one.Step == step + 1);
        Shown.Value = new(
            $"{tutorial.Id}.{step + 1}.text", Places[tutorial.Id][step], IsLow: model.TextPosition == TutorialTextPosition.DownShift,
            Steps: tutorial.Steps.Count > 1 ? $"{step + 1} / {tutorial.Steps.Count}" : null, model.TutorialScreenshots);
        if (!model.IsPause || _pause.IsPaused.Value) return;
        _pause.PauseGame();
        IsPausing = true;
    }

    public void Close()
    {
        Shown.Value = null;
        GoOn();
    }

    /// <summary>Lets the fight go on, also while the hint is still to be seen.</summary>
    public void GoOn()
    {
        if (IsPausing) _pause.ResumeGame();
    }
}
