using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Hud;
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
    public const float LongestPause = 60;

    /// <summary>In real seconds. Until then the player only walks on as he did before.</summary>
    private const float ReactionTime = .8f;

    /// <summary>In seconds. By then an enemy is no longer hidden by the sparks among which he came.</summary>
    private const float TimeToNotice = .8f;

    [Inject] private readonly HintBoard _board = null!;
    [Inject] private readonly IManualAttackButton _attack = null!;
    [Inject] private readonly ITutorialsSaveProvider _tutorials = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    private AutoAttackAreaTutorialPositionService _places = null!;
    private Vector2 _way;
    private float _age, _inView;

    protected override void OnCreated() => _places = SceneObject.Get<AutoAttackAreaTutorialPositionService>();

    protected override void Update()
    {
        if (!_board.WantsPause) _inView = 0;
        else if (_places.IsTargetInView && (_inView += Time.Delta) > TimeToNotice) _board.Pause();
        if (!_board.IsPausing) _age = 0;
        else if (!_popups.IsWindowOpen) Watch();
    }

    private void Watch()
    {
        _age += Canvas.Step;
        var input = Scene.Get<HeroInput>();
        input.Attack();
        var walksAnew = (input.Way != default && input.Way != _way) || Scene.Root.FindBelow<MoveStick>() is { WalksAnew: true };
        _way = input.Way;
        if (_attack.IsHeld) OnTap();
        else if ((walksAnew && _age > ReactionTime) || _age > LongestPause || !IsButtonThere()) _board.GoOn();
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
