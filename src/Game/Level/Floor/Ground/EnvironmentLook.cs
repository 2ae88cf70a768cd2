using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>How floors look. Enemies, rooms and furniture hang on the environment; the same one looks different from act to act.</summary>
/// <param name="FromAct">The first act that it is seen in; there is none before the first mission.</param>
/// <param name="Tiles">The folder of its ground, walls and pits.</param>
/// <param name="Fire">What its lamps burn with.</param>
/// <param name="Ambient">The light where no lamp is.</param>
/// <param name="Sky">The light that falls in from above.</param>
internal sealed record EnvironmentLook(string Environment, int FromAct, string Tiles, string Fire, Colour Ambient, Colour Sky)
{
    private static readonly Colour BossLight = Colour.Parse("#B8708C"), MorningLight = Colour.Parse("#FFE2B8"), MorningSky = Colour.Parse("#FFC070");

    /// <summary>By which all places are drawn.</summary>
    private static readonly (Colour Ambient, Colour Sky) Moonlight = default;

    private static readonly (Colour Ambient, Colour Sky)[] Hours =
    [
        Moonlight,
        (Colour.Parse("#E89850"), Colour.Parse("#FFA860")),   // dusk
        (Colour.Parse("#6CB0A8"), Colour.Parse("#90FFE0")),   // mist
        (Colour.Parse("#C880B0"), Colour.Parse("#FFA0D0")),   // dawn
        (Colour.Parse("#6CA4EC"), Colour.Parse("#80C8FF")),   // frost
    ];

    // The later act of an environment comes first.
    public static readonly IReadOnlyList<EnvironmentLook> All =
    [
        Row(LevelEnvironment.Castle, 4, "Royal", "fire", "#A88490", "#FFB888"),
        Row(LevelEnvironment.Castle, 3, "Deep", "ghost", "#82A0A4", "#98E8C0"),
        Row(LevelEnvironment.Castle, 0, "Castle", "fire", "#8684C0", "#A0B8FF"),
        Row(LevelEnvironment.Garden, 4, "Autumn", "fire", "#C0A09C", "#FFD09A"),
        Row(LevelEnvironment.Garden, 3, "Moon", "moon", "#B4B4D0", "#B0D0FF"),
        Row(LevelEnvironment.Garden, 0, "Garden", "fire", "#A9B4D0", "#D0E8B8"),
        Row(LevelEnvironment.Hub, 0, LevelEnvironment.Hub, "fire", "#8E82AE", "#FFD0A0"),
    ];

    /// <summary>What lies about: its own things come before those that all looks of the environment have.</summary>
    public IEnumerable<string> LitterFolders => new[] { Tiles, Environment }.Distinct().Select(name => $"Sprites/Environment/{name}/Tilemap/Litter/");

    public static EnvironmentLook Of(string environment, int act) =>
        All.FirstOrDefault(look => look.Environment == environment && look.FromAct <= act) ?? Of(LevelEnvironment.Castle, act);

    /// <summary>The same place at another hour, so that no two missions in a row look alike. Later acts keep more of their own light.</summary>
    public EnvironmentLook InMission(int mission)
    {
        var hour = Hours[mission % Hours.Length];
        var share = hour == Moonlight ? 0 : FromAct == 0 ? 1 : .5f;
        return this with { Ambient = Colour.Mix(Ambient, hour.Ambient, share * .45f), Sky = Colour.Mix(Sky, hour.Sky, share * .8f) };
    }

    /// <summary>What all lamps of a room burn with. Every third one is warm in the moon garden, which is blue on blue without it, and so are the ways between.</summary>
    /// <param name="room">Its middle; null between rooms.</param>
    public string FireIn(Cell? room) => Fire == "moon" && (room is not { } place || TileVariety.DiceOf(place) % 3 == 0) ? "fire" : Fire;

    /// <summary>The same place in the light of a last fight.</summary>
    public EnvironmentLook WithBoss() => this with { Fire = "blood", Ambient = Colour.Mix(Ambient, BossLight, .42f) };

    /// <summary>The light as the sun rises.</summary>
    /// <param name="dawn">From 0, the hour that it was, to 1, the morning.</param>
    public (Colour Ambient, Colour Sky) LightAt(float dawn) => (Colour.Mix(Ambient, MorningLight, dawn), Colour.Mix(Sky, MorningSky, dawn));

    private static EnvironmentLook Row(string environment, int fromAct, string tiles, string fire, string ambient, string sky) =>
        new(environment, fromAct, tiles, fire, Colour.Parse(ambient), Colour.Parse(sky));
}
