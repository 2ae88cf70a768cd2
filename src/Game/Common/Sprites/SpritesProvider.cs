/*
 * Finds sprites by kind and name, at once and not through a task. Each named getter only picks a
 * folder from PictureFolders; all of them end in GetFromSpriteAtlas, which loads the picture and
 * deals with a missing one. Callers must therefore be ready for null.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.Sprites;

/// <summary>Gives sprites by what they show. A missing one is noted, and nothing is shown.</summary>
internal interface ISpritesProvider
{
    Sprite? GetFromSpriteAtlas(string atlasPath, string imageName);

    Sprite? GetAbilitySprite(string name);

    Sprite? GetLevelShopItemSprite(string name);

    Sprite? GetDungeonMissionIconSprite(string name);

    Sprite? GetCurrencySprite(CurrencyType currency);

    Sprite? GetCurrencySmallSprite(CurrencyType currency);

    Sprite? GetSegmentArtSprite(string name);

    Sprite? GetArtifactSprite(string name);

    Sprite? GetQuestSearchTargetSprite(string name);

    Sprite? GetFlagSprite(string name);

    Sprite? GetChestSprite(string name);

    Sprite? GetMiniMapSprite(string name);

    Sprite? GetDroppedLootItemsSprite(string name);
}

internal sealed class SpritesProvider(IResourceLoadService resources, IExceptionHandler exceptions) : ISpritesProvider
{
    /// <summary>
    /// Joins folder and name with a slash, so GetFlagSprite("en") asks for
    /// "Sprites/Items/Flags/en". Any faulted load is reported as a file not found, whatever its
    /// cause.
    /// </summary>
    public Sprite? GetFromSpriteAtlas(string atlasPath, string imageName)
    {
        var sprite = resources.TryLoad<Sprite>($"{atlasPath}/{imageName}");
        if (!sprite.IsFaulted) return sprite.Value;
        // The exception is handed over rather than thrown, so the caller goes on with null. Its
        // FileName holds the folder only; the picture's name is in the message.
        exceptions.Handle(new FileNotFoundException($"Sprite with name '{imageName}' not found in atlas {atlasPath}", atlasPath), suppress: true);
        return null;
    }

    public Sprite? GetAbilitySprite(string name) => GetFromSpriteAtlas(PictureFolders.Abilities, name);

    public Sprite? GetLevelShopItemSprite(string name) => GetFromSpriteAtlas(PictureFolders.LevelShopItems, name);

    public Sprite? GetDungeonMissionIconSprite(string name) => GetFromSpriteAtlas(PictureFolders.Missions, name);

    /// <summary>
    /// The name of the enum member is the name of the picture, so renaming a CurrencyType member
    /// means renaming its picture here and in the folder of small ones.
    /// </summary>
    public Sprite? GetCurrencySprite(CurrencyType currency) => GetFromSpriteAtlas(PictureFolders.Currencies, currency.ToString());

    public Sprite? GetCurrencySmallSprite(CurrencyType currency) => GetFromSpriteAtlas(PictureFolders.SmallCurrencies, currency.ToString());

    /// <summary>
    /// The folder constant for segment art is called Places, so the two names have to be matched by
    /// hand.
    /// </summary>
    public Sprite? GetSegmentArtSprite(string name) => GetFromSpriteAtlas(PictureFolders.Places, name);

    public Sprite? GetArtifactSprite(string name) => GetFromSpriteAtlas(PictureFolders.Artifacts, name);

    public Sprite? GetQuestSearchTargetSprite(string name) => GetFromSpriteAtlas(PictureFolders.QuestSearchTargets, name);

    public Sprite? GetFlagSprite(string name) => GetFromSpriteAtlas(PictureFolders.Flags, name);

    public Sprite? GetChestSprite(string name) => GetFromSpriteAtlas(PictureFolders.Chests, name);

    public Sprite? GetMiniMapSprite(string name) => GetFromSpriteAtlas(PictureFolders.MiniMap, name);

    public Sprite? GetDroppedLootItemsSprite(string name) => GetFromSpriteAtlas(PictureFolders.DroppedLoot, name);
}
