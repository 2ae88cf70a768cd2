using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>Curves by name, for whoever wants to tune a movement.</summary>
public sealed class CurveSettingsProvider(params SerializedKeyValue<string, CurveParameter>[] parameters)
{
    public bool TryGetValue(string key, out CurveParameter? parameter)
    {
        parameter = parameters.FirstOrDefault(pair => pair.Key == key)?.Value;
        return parameter is not null;
    }
}

public sealed record CurveParameter(Curve Curve, string Description);

/// <param name="StopOnAttackDuration">Seconds for which a hero stands still to attack, if he has to.</param>
public sealed record GlobalConfiguration(CurveSettingsProvider CurveSettingsProvider, float StopOnAttackDuration = 1.5f);

public sealed class GlobalConfigurationProvider
{
    private const string DashSpeed = "The speed of a dash, as a share of its greatest. It must begin at 1.";

    public GlobalConfiguration Configuration { get; } = new(
        new CurveSettingsProvider(new SerializedKeyValue<string, CurveParameter>(
            "ability.param.shift-curve", new(new Curve(new CurveKey(0, 1), new CurveKey(.7f, 1), new CurveKey(1, .4f)), DashSpeed))),
        StopOnAttackDuration: .2f);
}
