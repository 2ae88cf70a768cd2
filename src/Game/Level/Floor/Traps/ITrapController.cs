namespace Brevane.Tarnwick.Traps;

/// <summary>A trap as it is seen: it springs by itself, again and again.</summary>
internal interface ITrapController
{
    /// <summary>It is out and hurts.</summary>
    bool AttackInProcess { get; }

    void TrySetTrapBrokenState(bool isBroken);
}
