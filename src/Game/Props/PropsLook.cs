using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.Props;

/// <summary>A piece of furniture.</summary>
/// <param name="Path">Of its template and its picture.</param>
/// <param name="BreakSound">Null for what cannot be broken.</param>
internal sealed record PropsLook(string Path, PropsSize Size, string? BreakSound = null, LampKind Lamp = LampKind.None)
{
    private const string Wood = "WoodBreak", Clay = "ClayBreak";

    private const string Folder = "Prefabs/Environment/";

    public static readonly Dictionary<string, PropsLook> All = new PropsLook[]
    {
        new(Folder + "Props/Props1X1/Box_1", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Box_2", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Box_3", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Boxes", PropsSize.Props1X1, Wood),
        new(Folder + "Props/Props1X1/Vase_1", PropsSize.Props1X1, Clay),
        new(Folder + "Props/Props1X1/Vase_2", PropsSize.Props1X1, Clay),
        new(Folder + "Props/Props1X1/Vases_1", PropsSize.Props1X1, Clay),
        new(Folder + "Props/Props1X1/Skulls", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Stand_with_weapons", PropsSize.Props1X1),
        new(Folder + "Props/Props1X1/Stand_for_scrolls", PropsSize.Props1X1),
        new(Folder + "Props/Props1X2/Statue", PropsSize.Props1X2),
        new(Folder + "Props/Props1X2/Vases", PropsSize.Props1X2, Clay),
        new(Folder + "Props/Props1X3/Table_1", PropsSize.Props1X3),
        new(Folder + "Props/Props1X3/Table_2", PropsSize.Props1X3),
        new(Folder + "Props/Props3X1/Statue_7", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Statue_8", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Statue_10", PropsSize.Props3X1),
        new(Folder + "Props/Props3X1/Sarcophagus", PropsSize.Props3X1),
        new(Folder + "Props/Props2X2/Tree_1", PropsSize.Props2X2),
        new(Folder + "Props/Props2X2/Tree_2", PropsSize.Props2X2),
        new(Folder + "Props/Props2X2/Tree_3", PropsSize.Props2X2),
        new(Folder + "Props/Props2X2/Vases_boxes", PropsSize.Props2X2, Wood),
        new(Folder + "LightProps/Props1X1/FireBowlCastle", PropsSize.Props1X1, Lamp: LampKind.Bowl),
        new(Folder + "LightProps/Props1X1/FireBowlGarden", PropsSize.Props1X1, Lamp: LampKind.Bowl),
        new(Folder + "LightProps/Props1X1/FireBowlTavern", PropsSize.Props1X1, Lamp: LampKind.Bowl),
        new(PropsPrefabsProvider.Banner, PropsSize.None),
        new(Folder + "Props/PropsOnWall/TorchCastle", PropsSize.None, Lamp: LampKind.Torch),
        new(Folder + "Props/PropsOnWall/TorchGarden", PropsSize.None, Lamp: LampKind.Torch),
        new(Folder + "Props/PropsOnWall/TorchTavern", PropsSize.None, Lamp: LampKind.Torch),
    }.ToDictionary(look => look.Path);
}

internal enum LampKind { None, Torch, Bowl }
