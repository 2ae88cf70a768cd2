using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The colours of an environment. Its tiles and furniture are found by its name.</summary>
/// <param name="Ambient">The light where no lamp is.</param>
/// <param name="Roof">The top of a block of walls.</param>
internal sealed record EnvironmentLook(Colour Ambient, Colour Roof)
{
    /// <summary>Walls that hide who stands behind them get no light from the lamps.</summary>
    public static readonly Paint NearWall = new(Colour.Parse("#A9A6DA"));

    private static readonly Dictionary<string, EnvironmentLook> Looks = new()
    {
        [LevelEnvironment.Castle] = new(Colour.Parse("#8684C0"), Colour.Parse("#5D60A1")),
        [LevelEnvironment.Garden] = new(Colour.Parse("#A9B4D0"), Colour.Parse("#3D603A")),
        [LevelEnvironment.Hub] = new(Colour.Parse("#8E82AE"), Colour.Parse("#513030")),
    };

    public static EnvironmentLook Of(string environment) => Looks.GetValueOrDefault(environment, Looks[LevelEnvironment.Castle]);
}
