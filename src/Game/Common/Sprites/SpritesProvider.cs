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
    public Sprite? GetFromSpriteAtlas(string atlasPath, string imageName)
    {
        var sprite = resources.TryLoad<Sprite>($"{atlasPath}/{imageName}");
        if (!sprite.IsFaulted) return sprite.Value;
        exceptions.Handle(new FileNotFoundException($"Sprite with name '{imageName}' not found in atlas {atlasPath}", atlasPath), suppress: true);
        return null;
    }

    public Sprite? GetAbilitySprite(string name) => GetFromSpriteAtlas("Sprites/Abilities/AbilitiesIcons", name);

    public Sprite? GetLevelShopItemSprite(string name) => GetFromSpriteAtlas("Sprites/Items/LevelShopItems", name);

    public Sprite? GetDungeonMissionIconSprite(string name) => GetFromSpriteAtlas("Sprites/DungeonMissions/Types/DungeonMissionsIcons", name);

    public Sprite? GetCurrencySprite(CurrencyType currency) => GetFromSpriteAtlas("Sprites/UI/CurrencyImages", currency.ToString());

    public Sprite? GetCurrencySmallSprite(CurrencyType currency) => GetFromSpriteAtlas("Sprites/UI/CurrencySmallImages", currency.ToString());

    public Sprite? GetSegmentArtSprite(string name) => GetFromSpriteAtlas("Sprites/Environment/SegmentArt", name);

    public Sprite? GetArtifactSprite(string name) => GetFromSpriteAtlas("Sprites/Items/Artifacts", name);

    public Sprite? GetQuestSearchTargetSprite(string name) => GetFromSpriteAtlas("Sprites/Items/QuestSearchTargets", name);

    public Sprite? GetFlagSprite(string name) => GetFromSpriteAtlas("Sprites/Items/Flags", name);

    public Sprite? GetChestSprite(string name) => GetFromSpriteAtlas("Sprites/Chests/ChestPacks", name);

    public Sprite? GetMiniMapSprite(string name) => GetFromSpriteAtlas("Sprites/UI/MiniMapImages", name);

    public Sprite? GetDroppedLootItemsSprite(string name) => GetFromSpriteAtlas("Sprites/DroppedLootItems/DroppedLootItemsImages", name);
}
