namespace Brevane.Tarnwick.Saves.Records;

/// <summary>Which repairs of old saves are done.</summary>
internal sealed class FixConsumableItemsAndHeroesRankContainer : ISave
{
    public string Id => "FixConsumableItemsAndHeroesRankContainer";

    public bool IsTypeJson => false;

    public bool IsConsumableItemsFixed { get; set; }

    public bool IsHeroesRankFixed { get; set; }
}
