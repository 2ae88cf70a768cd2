/*
 * Loads single sprites asynchronously by full address, or effects by name alone. Failures are not
 * handled here, so they reach whoever awaits the task.
 */
using Brevane.Engine.Drawing;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.Sprites;

/// <summary>Gives single sprites by their addresses.</summary>
internal interface ISpriteRepository
{
    Task<Sprite> GetSprite(string address);

    Task<Sprite> GetEffectSprite(string effectName);
}

internal sealed class SpriteRepository(IResourceLoadService resources) : ISpriteRepository
{
    private const string Effects = "Assets/AddressedResources/Sprites/Effects";

    public Task<Sprite> GetSprite(string address) => resources.LoadAsync<Sprite>(address);

    /// <summary>
    /// The name "spark" becomes "Assets/AddressedResources/Sprites/Effects/spark"; no file
    /// extension is added.
    /// </summary>
    public Task<Sprite> GetEffectSprite(string effectName) => GetSprite($"{Effects}/{effectName}");
}
