/*
 * Declares a tower template with a row for each height, at which Build sets the roof.
 */
namespace Brevane.Engine.Scenes.Tests;

internal static class Towers
{
    public static readonly Dictionary<string, float> Heights = new() { ["Hut"] = 3, ["Keep"] = 8 };

    [Template("Towers/{0}", Rows = nameof(Heights))]
    private static void Build(SceneObject tower, float height) => tower.AddChild("Roof", at: new(0, height));
}
