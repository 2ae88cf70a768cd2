/*
 * Runs each cooldown as a routine that writes the seconds left to the interactor at every step,
 * then sets 0 and calls back.
 */
using System.Collections;
using Brevane.Engine.Loop;

namespace Brevane.Tarnwick.Abilities;

public interface IAbilityCooldownService
{
    /// <summary>Counts the ability's cooldown down in game time.</summary>
    void WaitCooldown(IAbilityInteractor interactor, float cooldown, Action<IAbilityInteractor>? onCooldownEnded = null);
}

public sealed class AbilityCooldownService(GameLoop loop) : IAbilityCooldownService, IDisposable
{
    public void WaitCooldown(IAbilityInteractor interactor, float cooldown, Action<IAbilityInteractor>? onCooldownEnded = null) =>
        loop.Routines.Start(Wait(interactor, cooldown, onCooldownEnded), owner: this);

    /// <summary>
    /// Countdowns stop where they are: CurrentCooldown keeps its last value and no callback comes.
    /// </summary>
    public void Dispose() => loop.Routines.StopAll(owner: this);

    private IEnumerator Wait(IAbilityInteractor interactor, float cooldown, Action<IAbilityInteractor>? onCooldownEnded)
    {
        var end = loop.GameTime.Seconds + cooldown;
        // A cooldown of 2 that starts at 10 ends at 12, so at 10.5 it writes 1.5. With 0 the loop
        // is skipped.
        while (end - loop.GameTime.Seconds is > 1e-6 and var left)
        {
            interactor.CurrentCooldown.Value = (float)left;
            yield return null;
        }
        // Must be exactly 0, because AbilityUsePredicatesService compares with 0.
        interactor.CurrentCooldown.Value = 0;
        onCooldownEnded?.Invoke(interactor);
    }
}
