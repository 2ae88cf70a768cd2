using Brevane.Tarnwick.Heroes;
using R3;

namespace Brevane.Tarnwick.Hud;

internal sealed class DashButton : FightButton
{
    [Inject] private readonly IShiftAbilityButton _dash = null!;

    private ProgressSourcePresenter _rest = null!;

    protected override void OnCreated()
    {
        _rest = new(this);
        _dash.Refused.Subscribe(_ => Refuse()).AddTo(this);
    }

    protected override void Press() => _dash.Click();

    protected override void Update()
    {
        _rest.Show(_dash.Ability);
        Piece.Set("icon", "icon.ability.shift");
        Piece.Set("locked", _rest.TimeLeft == 0 && _dash.Ability is not { CanUse.CurrentValue: true });
    }
}
