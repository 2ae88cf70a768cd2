namespace Brevane.Tarnwick.Play;

/// <summary>How well somebody plays. Everybody uses the power attack: a lesson teaches it in the first run.</summary>
/// <param name="Delay">Seconds from seeing to doing.</param>
/// <param name="Overlooks">The share of the shots and warnings that he never notices.</param>
/// <param name="DashPause">Seconds that pass at least between two dashes.</param>
/// <param name="Sees">How many enemies he heeds, from the nearest on.</param>
internal sealed record Manner(string Name, double Delay, float Overlooks, double DashPause, int Sees)
{
    public static readonly Manner
        Careful = new("careful", Delay: 0, Overlooks: 0, DashPause: 0, Sees: int.MaxValue),
        Ordinary = new("ordinary", Delay: .25, Overlooks: 1 / 3f, DashPause: 6, Sees: int.MaxValue),
        Careless = new("careless", Delay: .25, Overlooks: 1, DashPause: 6, Sees: 3);   // who heeds less is no quicker than others

    public static Manner Named(string name) => new[] { Careful, Ordinary, Careless }.First(manner => manner.Name == name);
}
