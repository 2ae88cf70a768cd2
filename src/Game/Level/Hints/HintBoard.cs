using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Tutorials;

namespace Brevane.Tarnwick.Hints;

/// <param name="Text">Key of its sentence, without the device.</param>
/// <param name="Button">What it is about, if that is on the screen.</param>
/// <param name="HasWalkKeys">Whether the keys for walking stand under the hero.</param>
internal sealed record Hint(string Text, string? Button, bool HasWalkKeys);

/// <summary>Holds the hint that the player should see now. A fight goes on meanwhile, so it never pauses and asks for no click.</summary>
internal sealed class HintBoard : ITutorialPresenter
{
    private static readonly Dictionary<string, string?> Buttons = new()
    {
        [TutorialIdConstants.Move] = null,
        [TutorialIdConstants.ManualAttack] = "ManualAttackButton",
        [TutorialIdConstants.KeepMoving] = null,
        [TutorialIdConstants.SecondSkill] = "ShiftAbilityButton",
    };

    public Rx<Hint?> Shown { get; } = new(null);

    public bool IsPopupPresented() => Shown.Value is not null;

    public bool Present(ITutorialModel tutorial, int step = 0, Action? onClose = null)
    {
        if (!Buttons.TryGetValue(tutorial.Id, out var button)) return false;
        Shown.Value = new($"{tutorial.Id}.{step + 1}.text", button, HasWalkKeys: tutorial.Id == TutorialIdConstants.Move);
        return true;
    }

    public void Close() => Shown.Value = null;
}
