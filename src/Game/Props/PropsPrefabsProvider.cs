using Brevane.Tarnwick.Data.Levels;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Props;

/// <summary>Chooses the piece that comes to stand at a point of a room.</summary>
internal sealed class PropsPrefabsProvider(IRandomProvider chance)
{
    public const string Banner = Folder + "Props/WallProps/HorizontalUp_1";

    private const string Folder = "Prefabs/Environment/";

    // The only large piece that can be broken.
    private const string Crates = Folder + "Props/Props2X2/Vases_boxes";

    private static readonly ILookup<PropsSize, string> BySize =
        PropsLook.All.Values.Where(look => look.Lamp == LampKind.None).ToLookup(look => look.Size, look => look.Path);

    /// <summary>The template's path.</summary>
    public string Choose(PropsSpawnPoint point, string environment)
    {
        if (point.IsLight) return $"{Folder}LightProps/Props1X1/FireBowl{environment}";
        if (point.TargetPropsName != "") return $"{Folder}Props/{point.PropsSize}/{point.TargetPropsName}";
        if (point is { IsDestroy: true, PropsSize: PropsSize.Props2X2 }) return Crates;
        return chance.SystemRandom.GetItems([.. BySize[point.PropsSize]], 1)[0];
    }

    public static string TorchOf(string environment) => $"{Folder}Props/PropsOnWall/Torch{environment}";
}
