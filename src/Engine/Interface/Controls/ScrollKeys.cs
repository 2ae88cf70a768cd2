using System.Numerics;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>Lets keys and pads scroll a list in which there is nothing to choose.</summary>
internal sealed class ScrollKeys : Control
{
    private const float Way = 70;

    public static void OfferBelow(SceneObject window)
    {
        foreach (var list in window.FindAllBelow<ScrollArea>())
        {
            var keys = list.SceneObject.Find<ScrollKeys>();
            var isOfUse = list.CanScroll && list.Rest != default && !list.SceneObject.FindAllBelow<Control>().Exists(other => other != keys && other.IsInteractable);
            if (keys is not null) keys.IsEnabled = isOfUse;
            else if (isOfUse) list.SceneObject.Add<ScrollKeys>();
        }
    }

    /// <returns>Whether there was more that way. If not, the focus goes on.</returns>
    public bool TryScroll(Vector2 way) => ((ScrollArea)Element).TryScroll(way * Way);
}
