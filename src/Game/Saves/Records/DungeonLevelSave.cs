namespace Brevane.Tarnwick.Saves.Records;

public sealed class DungeonLevelSave
{
    public int TotalQuestsItems { get; set; }

    public int UsedQuestsItems { get; set; }
}
