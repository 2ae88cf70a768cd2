namespace Brevane.Engine.Drawing;

/// <summary>All living scenes by name, each as its pieces from far to near.</summary>
public sealed record SceneryFile(Dictionary<string, SceneryPiece[]> Scenes)
{
    public static SceneryFile Read(string path) => BakedJson.Read(path, BakedJson.Default.SceneryFile);
}
