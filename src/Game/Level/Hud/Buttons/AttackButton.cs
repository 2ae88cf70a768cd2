using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Hud;

/// <summary>Shoots as long as it is held.</summary>
internal sealed class AttackButton : FightButton
{
    [Inject] private readonly IManualAttackButton _attack = null!;

    protected override void OnCreated() => ShowIconOfHero("attack");

    protected override void Press() => _attack.Press();

    protected override void Release() => _attack.Release();

    protected override void Update()
    {
        Piece.Set("locked", _attack.IsLocked);
        if (_attack.IsHeld && _attack.IsLocked) Shake();
    }
}
