namespace Brevane.Tarnwick.Data.Models.Items;

public interface IConsumableItemModel : IIdHolder<string>
{
    string Icon { get; }
    ConsumableType Type { get; }
    ConsumableItemTargetType TargetItemType { get; }
    int Rank { get; }
    int Lvl { get; }

    /// <summary>The only hero who can use it, or nothing.</summary>
    string OnlyForHeroId { get; }
}

/// <summary>A scroll, a token or another thing that is used up.</summary>
public sealed record ConsumableItemModel : IConsumableItemModel
{
    /// <summary>The rank of experience that is good for whatever level the hero reaches next.</summary>
    public const int RankOfHero = 0;

    public string Id { get; init; } = "";
    public string Icon { get; init; } = "";
    public ConsumableType Type { get; init; }
    public ConsumableItemTargetType TargetItemType { get; init; }
    public int Rank { get; init; }
    public int Lvl { get; init; }
    public string OnlyForHeroId { get; init; } = "";
}
