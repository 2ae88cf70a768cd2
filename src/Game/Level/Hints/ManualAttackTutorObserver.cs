using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using R3;

namespace Brevane.Tarnwick.Hints;

/// <summary>While a hint holds the fight, the player can attack all the same, by whatever device: the fight goes on with that shot.</summary>
internal sealed class ManualAttackTutorObserver : SceneComponent
{
    /// <summary>In real seconds. Nobody is held up by a press that does not come.</summary>
    public const float LongestPause = 20;

    [Inject] private readonly HintBoard _board = null!;
    [Inject] private readonly IManualAttackButton _attack = null!;
    [Inject] private readonly ITutorialsSaveProvider _tutorials = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    private float _age;

    protected override void Update()
    {
        if (!_board.IsPausing) _age = 0;
        else if (_popups.GetLastPopup() is not { IsModal: true }) Watch();   // a short message is in nobody's way
    }

    private void Watch()
    {
        _age += Canvas.Step;
        Scene.Get<HeroInput>().Attack();
        if (_attack.IsHeld) OnTap();
        else if (_age > LongestPause || !IsButtonThere()) _board.GoOn();
    }

    private void OnTap()
    {
        using var shot = _tutorials.CompletedTutor.Where(id => id == TutorialIdConstants.ManualAttack).Subscribe(_ => _attack.ForceAttack());
        _board.GoOn();
        Scene.Signals.Fire(ManualAttackSignal.Default);
    }

    /// <summary>Beside a thing that can be used, another one takes its place.</summary>
    private bool IsButtonThere() => Scene.Root.ScreenLayer().FindChild("ManualAttackButton") is { IsActiveInScene: true };
}
