using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>Chooses the piece that comes to stand at a point of a room.</summary>
internal sealed class PropsPrefabsProvider(IRandomProvider chance)
{
    private const string Folder = "Prefabs/Environment/";

    // The only large piece that can be broken.
    private const string Crates = Folder + "Props/Props2X2/Vases_boxes";

    private static readonly string[] OnWalls =
        [.. PropsLook.All.Values.Where(look => look is { Size: PropsSize.None, Lamp: LampKind.None, Path: not PropsLook.Window }).Select(look => look.Path)];

    private static readonly ILookup<PropsSize, string> BySize =
        PropsLook.All.Values.Where(look => look is { Lamp: LampKind.None, Home: not PropsHome.WhereNamed }).ToLookup(look => look.Size, look => look.Path);

    /// <summary>The template's path. A named piece that does not suit the environment gives way to another one of its size.</summary>
    public string Choose(PropsSpawnPoint point, EnvironmentLook look)
    {
        var environment = look.Environment;
        if (point.IsLight) return $"{Folder}LightProps/Props1X1/FireBowl{environment}";
        if (point is { IsDestroy: true, PropsSize: PropsSize.Props2X2 }) return Crates;
        var named = Suiting(LookNames.Of(point.TargetPropsName, look.Tiles, environment).Select(name => $"{Folder}Props/{point.PropsSize}/{name}"), environment);
        return OneOf(named is [] ? Suiting(BySize[point.PropsSize], environment) : named);
    }

    /// <summary>A banner, or whatever else hangs in its place: a window too, if the environment has any.</summary>
    public string ChooseForWall(string environment, bool asWindow) =>
        asWindow && PropsLook.All[PropsLook.Window].Suits(environment) ? PropsLook.Window : OneOf(Suiting(OnWalls, environment));

    public static string TorchOf(string environment) => $"{Folder}Props/PropsOnWall/Torch{environment}";

    /// <summary>What stands on a wall that is seen from above only.</summary>
    public static string WallTopLampOf(string environment) => $"{Folder}Props/PropsOnWall/Top{environment}";

    private static string[] Suiting(IEnumerable<string> pieces, string environment) =>
        [.. pieces.Where(path => PropsLook.All[path].Suits(environment))];

    private string OneOf(string[] pieces) => chance.SystemRandom.GetItems(pieces, 1)[0];
}
