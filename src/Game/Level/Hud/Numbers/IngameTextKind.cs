using Brevane.Engine.Animation;
using Brevane.Tarnwick.Data.Models.IngameTexts;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>How the numbers of one kind look and live.</summary>
/// <param name="Size">Of their letters.</param>
/// <param name="Spread">How far from its place a number may appear, to both sides and upwards.</param>
internal sealed record IngameTextKind(float Size, Vector2 Spread, string Prefix, params IngameTextLifecycleBaseModuleModel[] Modules)
{
    private static readonly Curve Zero = new(new CurveKey(0, 0));
    private static readonly Curve Rise = new(new(0, 0, Out: 2.4f), new(1, .9f));
    private static readonly Curve Float = new(new(0, 0, Out: .8f), new(1, .8f, In: .8f));
    private static readonly Curve Right = new(new(0, 0, Out: .6f), new(1, .3f)), Left = new(new(0, 0, Out: -.6f), new(1, -.3f));
    private static readonly Curve Pop = new(new(0, .4f, Out: 8), new(.18f, 1.15f), new(.32f, 1), new(.75f, 1), new(1, .8f));
    private static readonly Curve Burst = new(new(0, .5f, Out: 12), new(.15f, 1.4f), new(.35f, 1), new(1, .9f));
    private static readonly Curve Shake = new(new(0, -14), new(.25f, 11), new(.5f, -7), new(.75f, 3), new(1, 0));
    private static readonly Curve Fade = new(new(0, 1), new(.6f, 1), new(1, 0));
    private static readonly Curve Vanish = new(new(0, 1), new(1, 0));

    /// <summary>They part to both sides, so that more of them can be read.</summary>
    public static readonly IngameTextKind Damage = new(.42f, new(.8f, .5f), "", Apart(.9f), Grows(Pop, .9f), Fades(Fade, .9f));

    public static readonly IngameTextKind CriticalDamage =
        new(.63f, new(.8f, .5f), "", Apart(1), Grows(Burst, 1), Turns(Shake, .4f), Fades(Fade, 1));

    /// <summary>What the hero loses is small and soon gone, or a crowd of enemies would bury him in numbers.</summary>
    public static readonly IngameTextKind HeroDamage = new(.34f, new(.35f, .7f), "", Goes(Rise, .6f), Grows(Pop, .6f), Fades(Fade, .6f));

    public static readonly IngameTextKind Heal = new(.42f, new(.8f, .5f), "+", Goes(Float, 1.2f), Grows(Pop, .6f), Fades(Fade, 1.2f));

    /// <summary>It waits until it is read, and then goes. Without plus and coin it would look like a hit.</summary>
    public static readonly IngameTextKind ChestGold = new(
        .42f, new(.8f, .5f), "+", Grows(Pop, .5f), new IngameTextLifecycleDelayModuleModel { TotalDuration = .6f }, Goes(Rise, .6f), Fades(Vanish, .6f))
    {
        Picture = "icons/currency-soft",
    };

    /// <summary>Follows the number.</summary>
    public string? Picture { get; private init; }

    public NumberTexts Texts { get; } = new(Prefix);

    public IngameTextLifecycle Lifecycle { get; } = new(new(Modules));

    private static IngameTextLifecycleMoveModuleModel Goes(Curve up, float seconds) => new(Zero, up) { TotalDuration = seconds, IsAwaitable = false };

    private static IngameTextLifecycleMoveModuleModel Apart(float seconds) => new(Right, Rise)
    {
        TotalDuration = seconds, IsAwaitable = false, IsRandomBetweenTwoCurves = true, AltCurveOffsetX = Left, AltCurveOffsetY = Rise,
    };

    private static IngameTextLifecycleScaleModuleModel Grows(Curve curve, float seconds) => new(curve) { TotalDuration = seconds, IsAwaitable = false };

    private static IngameTextLifecycleRotateModuleModel Turns(Curve curve, float seconds) => new(curve) { TotalDuration = seconds, IsAwaitable = false };

    private static IngameTextLifecycleFadeModuleModel Fades(Curve curve, float seconds) => new(curve) { TotalDuration = seconds };
}
