using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

public static class UiToolkit
{
    /// <summary>Writes into the world. Sizes are units of the world.</summary>
    public static TextRenderer CreateWorldText(
        this SceneObject parent, string text, TextStyle style, Vector2 localPosition = default, int layer = 0, int sortingOrder = 0) =>
        parent.AddChild("Text", localPosition).Add(new TextRenderer { Text = text, Style = style, Layer = layer, Order = sortingOrder });
}
