namespace Brevane.Tarnwick.Loot;

/// <summary>When each piece of loot flies, so that they arrive one by one.</summary>
internal static class FlightPlan
{
    private const float DefaultFlyDuration = .5f, FlyDurationItemIndexMult = 1.2f, Between = .06f;
    private const int SlowestTurn = 3;

    /// <summary>Each flies longer than the one before. From the fifth on they fly no longer, but take off later: fifty are home in four seconds.</summary>
    public static (float Wait, float Seconds) Of(int turn) =>
        (Math.Max(0, turn - SlowestTurn) * Between, DefaultFlyDuration * MathF.Pow(FlyDurationItemIndexMult, Math.Min(turn, SlowestTurn)));
}
