using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.Props;

/// <summary>A piece of furniture.</summary>
/// <param name="Path">Of its template and its picture.</param>
/// <param name="BreakSound">Null for what cannot be broken.</param>
internal sealed record PropsLook(
    string Path, PropsSize Size, string? BreakSound = null, LampKind Lamp = LampKind.None, PropsHome Home = PropsHome.Indoors)
{
    /// <summary>Where something small may stand on it.</summary>
    public Vector2? Top { get; init; }

    /// <summary>Ending of the picture of what is left of it.</summary>
    public const string Broken = "#broken";

    private const string Wood = "WoodBreak", Clay = "ClayBreak";

    private const string Folder = "Prefabs/Environment/";

    public const string Window = Folder + "Props/WallProps/HorizontalUp_4";

    /// <summary>Can be read.</summary>
    public const string Plate = Folder + "Props/Props1X1/InfoPlate";

    public static readonly Dictionary<string, PropsLook> All = ((PropsLook[])
    [
        new(Folder + "Props/Props1X1/Box_1", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Box_2", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Box_3", PropsSize.Props1X1, Wood, Home: PropsHome.Anywhere),
        new(Folder + "Props/Props1X1/Boxes", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Vase_1", PropsSize.Props1X1, Clay, Home: PropsHome.Anywhere),
        new(Folder + "Props/Props1X1/Vase_2", PropsSize.Props1X1, Clay, Home: PropsHome.Anywhere),
        new(Folder + "Props/Props1X1/Vases_1", PropsSize.Props1X1, Clay, Home: PropsHome.Anywhere),
        new(Folder + "Props/Props1X1/Skulls", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Stand_with_weapons", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Stand_for_scrolls", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Sacks", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Cauldron", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Armour_stand", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Anvil", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Chair", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Cage", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Rubble_heap", PropsSize.Props1X1),
        new(Folder + "Props/Props1X2/Statue", PropsSize.Props1X2, Home: PropsHome.Anywhere),
        new(Folder + "Props/Props1X2/Vases", PropsSize.Props1X2, Clay, Home: PropsHome.Anywhere),
        new(Folder + "Props/Props1X3/Table_1", PropsSize.Props1X3),
        new(Folder + "Props/Props1X3/Table_2", PropsSize.Props1X3),
        new(Folder + "Props/Props3X1/Statue_7", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Statue_8", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Statue_10", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Sarcophagus", PropsSize.Props3X1) { Top = new(1.85f, .55f) },
        new(Folder + "Props/Props3X1/Casks", PropsSize.Props3X1, Wood),
        new(Folder + "Props/Props3X1/Weapon_rack", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Bookshelf", PropsSize.Props3X1) { Top = new(.4f, 1.2f) },
        new(Folder + "Props/Props3X1/Desk", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Table_toppled", PropsSize.Props3X1, Wood),
        new(Folder + "Props/Props3X1/Fallen_column", PropsSize.Props3X1),
        new(Folder + "Props/Props2X2/Cart", PropsSize.Props2X2),
        new(Folder + "Props/Props2X2/Vases_boxes", PropsSize.Props2X2, Wood, Home: PropsHome.Anywhere),
        new(Folder + "LightProps/Props1X1/FireBowlCastle", PropsSize.Props1X1, Lamp: LampKind.Bowl),
        new(Folder + "LightProps/Props1X1/FireBowlGarden", PropsSize.Props1X1, Lamp: LampKind.Bowl),
        new(Folder + "LightProps/Props1X1/FireBowlTavern", PropsSize.Props1X1, Lamp: LampKind.Bowl),
        new(Folder + "Props/WallProps/HorizontalUp_1", PropsSize.None),
        new(Folder + "Props/WallProps/HorizontalUp_2", PropsSize.None),
        new(Folder + "Props/WallProps/HorizontalUp_3", PropsSize.None),
        new(Window, PropsSize.None),
        new(Folder + "Props/WallProps/HorizontalUp_5", PropsSize.None),
        new(Folder + "Props/PropsOnWall/TorchCastle", PropsSize.None, Lamp: LampKind.Torch),
        new(Folder + "Props/PropsOnWall/TorchGarden", PropsSize.None, Lamp: LampKind.Lantern),
        new(Folder + "Props/PropsOnWall/TorchTavern", PropsSize.None, Lamp: LampKind.Torch),
        new(Folder + "Props/PropsOnWall/TopCastle", PropsSize.None, Lamp: LampKind.WallTop),
        new(Folder + "Props/PropsOnWall/TopGarden", PropsSize.None, Lamp: LampKind.HedgeTop),
        new(Folder + "Props/Props1X1/Planter", PropsSize.Props1X1, Clay, Home: PropsHome.Garden),
        new(Folder + "Props/Props1X1/Pumpkins", PropsSize.Props1X1, Clay, Home: PropsHome.Garden),
        new(Plate, PropsSize.Props1X1, Home: PropsHome.WhereNamed),
        .. WhereNamed(PropsSize.Props1X1, "Cake", "Coal_heap", "Watering_can", "Rune_stone", "Banner_stand", "Gravestone", "Grave_sword",
            "Crystals", "Vitrine", "Gilded_vase", "Harp"),
        .. WhereNamed(PropsSize.Props1X2, "Burnt_tree", "Fire_idol", "Guardian", "Standing_stone", "Crystal_spire"),
        .. WhereNamed(PropsSize.Props3X1, "Jam_shelf", "Stove", "Log_pile", "Hewn_blocks", "Altar", "Tomb",
            "Market_stall", "Potting_bench", "Hammock", "Ribs", "Alchemy", "Bedrolls", "Sofa", "Wine_rack", "Wardrobe"),
        .. WhereNamed(PropsSize.Props2X2, "Jam_vat", "Charcoal_kiln", "Stone_crane", "Golem_head", "Throne", "Dead_tree", "Dry_well", "Chandelier", "Bone_nest", "Gilded_king"),
        .. OnHedges("Trellis", "Wall_spout", "Wall_birdhouse"),
        .. InGarden(PropsSize.Props1X1, "Bush_1", "Bush_2", "Fern", "Topiary", "Stump", "Mushrooms", "Beehive", "Rocks", "Sundial", "Birdbath"),
        .. InGarden(PropsSize.Props1X2, "Cypress", "Owl", "Nymph"),
        .. InGarden(PropsSize.Props1X3, "Hedge_long"),
        .. InGarden(PropsSize.Props3X1, "Hedge_low", "Log", "Bench"),
        .. InGarden(PropsSize.Props2X2, "Tree_1", "Tree_2", "Tree_3", "Oak", "Cherry", "Willow", "Fountain", "Pumpkin_cart"),
    ]).ToDictionary(look => look.Path);

    public bool Suits(string environment) => Home is PropsHome.Anywhere or PropsHome.WhereNamed || Home == PropsHome.Garden == (environment == LevelEnvironment.Garden);

    private static IEnumerable<PropsLook> WhereNamed(PropsSize size, params string[] names) =>
        names.Select(name => new PropsLook($"{Folder}Props/{size}/{name}", size, Home: PropsHome.WhereNamed));

    private static IEnumerable<PropsLook> OnHedges(params string[] names) =>
        names.Select(name => new PropsLook($"{Folder}Props/WallProps/{name}", PropsSize.None, Home: PropsHome.Garden));

    private static IEnumerable<PropsLook> InGarden(PropsSize size, params string[] names) =>
        names.Select(name => new PropsLook($"{Folder}Props/{size}/{name}", size, Home: PropsHome.Garden));
}

/// <summary>Where a piece may stand. What suits one room only is never chosen by chance.</summary>
internal enum PropsHome { Indoors, Garden, Anywhere, WhereNamed }

internal enum LampKind { None, Torch, Lantern, Bowl, WallTop, HedgeTop }
