namespace Brevane.Tarnwick.Sprites;

/// <summary>
/// Where the art keeps its pictures, by what they show. Screens and figures take a picture by its path, as <c>ArtLibrary.Sprite</c> does;
/// <see cref="ISpritesProvider"/> is for those who go on without one that is missing.
/// </summary>
internal static class PictureFolders
{
    public const string Abilities = "Sprites/Abilities/AbilitiesIcons", Artifacts = "Sprites/Items/Artifacts", Chests = "Sprites/Chests/ChestPacks",
        Currencies = "Sprites/UI/CurrencyImages", SmallCurrencies = "Sprites/UI/CurrencySmallImages",
        DroppedLoot = "Sprites/DroppedLootItems/DroppedLootItemsImages", Flags = "Sprites/Items/Flags", LevelShopItems = "Sprites/Items/LevelShopItems",
        MiniMap = "Sprites/UI/MiniMapImages", Missions = "Sprites/DungeonMissions/Types/DungeonMissionsIcons", Places = "Sprites/Environment/SegmentArt",
        QuestSearchTargets = "Sprites/Items/QuestSearchTargets";
}
