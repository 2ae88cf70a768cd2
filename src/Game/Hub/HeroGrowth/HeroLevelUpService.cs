/*
 * Prices a hero's next level and carries it out. GetLevelUpCost finds the cost row one level above
 * the hero's and pairs each resource with what the player owns. CanLevelUp judges that list, and
 * TryLevelUp pays it before it touches stats and level. Gold is taken from the wallet, all else
 * from the inventory. At the end a HeroLvlUpSignal announces the new level.
 */
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.HeroGrowth;

internal interface IHeroLevelUpService
{
    /// <summary>What the next level costs. Nothing at the last one.</summary>
    IReadOnlyList<LevelUpPayment> GetLevelUpCost(string heroId);

    bool CanLevelUp(string heroId);

    /// <summary>Pays for the next level. Without enough of everything nothing changes.</summary>
    bool TryLevelUp(string heroId);
}

/// <param name="Item">What pays. None for gold.</param>
internal sealed record LevelUpPayment(IConsumableItemModel? Item, long Owned, int Needed)
{
    public bool IsEnough => Owned >= Needed;
}

internal sealed class HeroLevelUpService(
    IHeroProgressesBank heroes, IAllHeroesCharacteristicsProvider characteristics, IUserInventory inventory, ISoftMoneyProvider gold,
    IHubEntitiesProvider entities, InterfaceSounds sounds, SignalBus signals) : IHeroLevelUpService
{
    private const string LvlUpSoundEventName = "LvlUp";

    private IHubGameEntities Content => entities.GetHubGameEntities();

    public IReadOnlyList<LevelUpPayment> GetLevelUpCost(string heroId)
    {
        // A hero who is unknown or not open gets an empty list, which CanLevelUp takes as a no.
        if (heroes.GetHeroProgress(heroId) is not { IsOpen: true } hero) return [];
        if (Content.LevelUpCostModels.FirstOrDefault(cost => cost.Level == hero.LevelRx.CurrentValue + 1) is not { } row) return [];
        return [.. row.Resources.Select(resource => PaymentOf(resource.Key, resource.Value, row.Rank, heroId))];
    }

    /// <summary>
    /// All is true for an empty list, so without the count a hero at the last level would pass.
    /// </summary>
    public bool CanLevelUp(string heroId) => GetLevelUpCost(heroId) is { Count: > 0 } cost && cost.All(payment => payment.IsEnough);

    public bool TryLevelUp(string heroId)
    {
        if (!CanLevelUp(heroId)) return false;
        foreach (var payment in GetLevelUpCost(heroId)) Pay(payment);
        var hero = heroes.GetHeroProgress(heroId)!;
        // Must be read before LevelUp: at level 9 this takes row 10, afterwards it would look for
        // row 11.
        var row = Content.RowOf(heroId, hero.LevelRx.CurrentValue + 1)!;
        var strength = characteristics.GetHeroCharacteristics(heroId);
        strength?.ReInitializeBaseStats(row.MapToStatDtos());
        // The modifiers need the rank before and the rank after, so this too comes before LevelUp.
        strength?.AddRankModifiers(hero.Rank, row.Rank);
        hero.LevelUp(row.Rank);
        sounds.Play(LvlUpSoundEventName);
        signals.Fire(new HeroLvlUpSignal(heroId));
        return true;
    }

    private LevelUpPayment PaymentOf(ConsumableType type, int needed, int rank, string heroId)
    {
        if (type == ConsumableType.Soft) return new(null, gold.Quantity, needed);
        // A hero's own scrolls are good for every rank.
        var item = Content.ConsumableItemModels.FirstOrDefault(item =>
            item.Type == type && (item.Rank == rank || type == ConsumableType.HeroScroll) && (item.OnlyForHeroId.Length == 0 || item.OnlyForHeroId == heroId));
        // Pay takes a payment without an item for gold, so a missing item must not pass: with -1
        // owned, even a need of 0 is not met.
        return new(item, item is null ? -1 : inventory.QuantityOf(item.Id), needed);
    }

    private void Pay(LevelUpPayment payment)
    {
        if (payment.Item is null) gold.Quantity -= (uint)payment.Needed;
        else inventory.ChangeConsumableItemQuantity(payment.Item.Id, -payment.Needed);
    }
}
