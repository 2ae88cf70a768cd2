/*
 * Copies the directions of both joysticks into the player's parts in every update, and clears them
 * when the system stops.
 */
namespace Brevane.Tarnwick.Heroes;

/// <summary>Hands over to the hero where the player steers and aims.</summary>
internal sealed class MoveInputSystem(IMoveJoystickComponent move, IAttackJoystickComponent attack) : EntitySystem
{
    /// <summary>
    /// While a blocking tag is present neither direction is written, so the part keeps its last
    /// ones.
    /// </summary>
    private readonly Query _steered = Query.All<PlayerTag, MoveDirection, JoystickAttackDirection>()
        .None<Ammo, MoveDirectionBlockTag, StopMovementDuringAttackTag>();

    /// <summary>
    /// Wider than the query above, so that Stop also clears parts whose steering is blocked at that
    /// moment.
    /// </summary>
    private readonly Query _heroes = Query.All<PlayerTag, MoveDirection, JoystickAttackDirection>().None<Ammo>();

    protected override void Update()
    {
        foreach (var part in _steered)
        {
            part.Change(new MoveDirection(move.Direction));
            part.Change(new JoystickAttackDirection(attack.Direction));
        }
    }

    protected override void Stop()
    {
        foreach (var part in _heroes) part.Set(new MoveDirection(default)).Set(new JoystickAttackDirection(default));
    }
}
