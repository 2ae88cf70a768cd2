using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Data.Models.Tutorials.Parameters;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using R3;

namespace Brevane.Tarnwick.Hints;

/// <param name="Text">Key of its sentence, without the device.</param>
/// <param name="Place">What it is about, if that can be pointed at.</param>
/// <param name="IsLow">Whether the sentence stands at the lower edge, since what it is about has its own words above it.</param>
/// <param name="Steps">Which one it is, if its lesson has several.</param>
/// <param name="Pictures">Beside the sentence.</param>
/// <param name="Arrows">On which sides of its place they point at it.</param>
internal sealed record Hint(string Text, string? Place, bool IsLow, string? Steps, IReadOnlyList<string> Pictures, IReadOnlyList<TutorialArrowSide> Arrows);

/// <summary>Holds the hint that the player should see now. It asks for no click, since most fights go on meanwhile.</summary>
internal sealed class HintBoard : ITutorialPresenter
{
    /// <summary>Places that are no buttons: under the hero's feet, and the line up to which he shoots.</summary>
    public const string Feet = "Feet", Reach = "Reach";

    public const string Artifacts = "artifactSlot";

    private static readonly Dictionary<string, string?[]> Places = new()
    {
        [TutorialIdConstants.Move] = [Feet, "MiniMapButton"],
        [TutorialIdConstants.ManualAttack] = ["ManualAttackButton"],
        [TutorialIdConstants.KeepMoving] = [null],
        [TutorialIdConstants.SecondSkill] = ["ShiftAbilityButton"],
        [TutorialIdConstants.PowerAttack] = ["AttackJoystick"],
        [TutorialIdConstants.AutoAttack] = [Reach],
        [TutorialIdConstants.CanTakeArtifact] = ["InteractButton", Artifacts],
    };

    /// <summary>In how many fights a hint is shown to someone who does not follow it.</summary>
    private const int MostFights = 3;

    private readonly IPauseService _pause;
    private readonly ICharactersContainer _characters;
    private readonly ILevelProgressProvider _progress;
    private readonly Dictionary<string, int> _fights = [];
    private (ITutorialModel Tutorial, int Step, ITutorialAnswer Answer)? _current;

    public HintBoard(IPauseService pause, ICharactersContainer characters, ILevelProgressProvider progress, SignalBus signals)
    {
        (_pause, _characters, _progress) = (pause, characters, progress);
        pause.IsPaused.Subscribe(isPaused => IsPausing &= isPaused);
        signals.SubscribeRx<BattleRoomClearedSignal>(_ => PutOff());
    }

    public Rx<Hint?> Shown { get; } = new(null);

    /// <summary>Whether the fight should stand still for this hint, as soon as there is an enemy to be seen.</summary>
    public bool WantsPause { get; private set; }

    /// <summary>Whether the fight stands still for this hint. Whatever else lets the game go on ends that, too.</summary>
    public bool IsPausing { get; private set; }

    public bool WaitsForPlayer => false;

    public bool IsPopupPresented() => Shown.Value is not null;

    public bool CanPresent(ITutorialModel tutorial) =>
        Places.GetValueOrDefault(tutorial.Id)?.Length == tutorial.Steps.Count && !(IsAboutFights(tutorial) && IsRoomCleared());

    public void Present(ITutorialModel tutorial, int step, ITutorialAnswer answer)
    {
        GoOn();
        _current = (tutorial, step, answer);
        var model = tutorial.Steps.First(one => one.Step == step + 1);
        Shown.Value = new(
            $"{tutorial.Id}.{step + 1}.text", Places[tutorial.Id][step], IsLow: model.TextPosition == TutorialTextPosition.DownShift,
            Steps: tutorial.Steps.Count > 1 ? $"{step + 1} / {tutorial.Steps.Count}" : null, model.TutorialScreenshots, model.ArrowPositions);
        WantsPause = model.IsPause;
    }

    public void Close()
    {
        _current = null;
        Shown.Value = null;
        GoOn();
    }

    public void Pause()
    {
        if (_pause.IsPaused.Value) return;
        _pause.PauseGame();
        (WantsPause, IsPausing) = (false, true);
    }

    /// <summary>Lets the fight go on, also while the hint is still to be seen.</summary>
    public void GoOn()
    {
        WantsPause = false;
        if (IsPausing) _pause.ResumeGame();
    }

    private static bool IsAboutFights(ITutorialModel tutorial) => tutorial.TriggerParameters is ITutorialsProgressParameters;

    private bool IsRoomCleared() => _characters.HeroRx.CurrentValue is { } hero && _progress.IsClearedRoom(hero.CurrentRoomInstanceId);

    /// <summary>When nobody is left to be fought, what a fight should teach waits for the next one. What is only to be read stays.</summary>
    private void PutOff()
    {
        if (_current is not var (tutorial, step, answer) || !IsAboutFights(tutorial) || tutorial.Steps[step].End is null) return;
        var fights = _fights[tutorial.Id] = _fights.GetValueOrDefault(tutorial.Id) + 1;
        if (fights < MostFights) answer.PutOff();
        else answer.Leave(null);
    }
}
