/*
 * Checks that rewards, shops, equipment, artifacts and shop items refer to rows that exist and are
 * complete. Most finders first collect ids or pairs of rank and level into sets, then walk the
 * referring rows and yield the ones without a match. Loot ids are resolved against two separate
 * collections, one of the hub and one of the level, and a check must ask the one that belongs to
 * its rows. Fits decides for the rewards whether an item answers a loot line.
 */
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Loot.Lootboxes;
using static Brevane.ContentCheck.Rows;

namespace Brevane.ContentCheck;

/// <summary>What is won, bought and worn.</summary>
internal static class LootRules
{
    public static IEnumerable<ContentRule> All { get; } =
    [
        new("Rewards can be paid", Rewards),
        new("Mission rewards name each kind once", RewardLines),
        new("Chests and offers have something in them", Shops),
        new("Equipment has every level, with its prices", Equipment),
        new("Every artifact does something", Artifacts),
        new("Nothing is used up in vain", Items),
    ];

    private static IEnumerable<string> Rewards(GameContent content)
    {
        var level = content.Level;
        // Ids must be unique here, or ToDictionary throws before a fault is yielded.
        var kinds = level.LootModels.ToDictionary(kind => kind.Id);
        var drops = Ids(level.DroppedLootPrefabMapperModels).ToHashSet();
        var lines = level.StoryModeMissionRewardModels.SelectMany(row => row.MissionReward)
            .Concat(level.StoryModeProgressRewardModels.Select(row => row.LootModel)).OfType<IFixRewardLootModel>();
        // The same loot and rank are paid by many missions, so one look at each pair is enough and
        // a fault is named once.
        foreach (var line in lines.DistinctBy(line => (line.LootId, line.Rank)))
        {
            // When the lookup fails, kind is null and the type test below is false, so an unknown
            // loot id is not reported a second time as an item without a rank.
            if (!kinds.TryGetValue(line.LootId, out var kind)) yield return $"no loot {line.LootId}";
            if (kind is IConsumableLootModel wanted && !level.ConsumableItemModels.Any(item => Fits(item, wanted, line.Rank)))
                yield return $"{line.LootId}: no item of rank {line.Rank}";
        }
        // All is true for an empty table, so a box is also reported when there is no loot table at
        // all.
        foreach (var box in level.LootModels.OfType<ILootboxModel>())
            if (level.LootEntities.All(table => table.Id != box.LootPoolId)) yield return $"{box.Id}: {box.LootPoolId}";
        foreach (var hero in level.LootModels.OfType<IHeroLootModel>())
            if (level.Heroes.All(one => one.Id != hero.HeroId)) yield return $"{hero.Id}: {hero.HeroId}";
        var paid = Ids(level.ConsumableItemModels).Concat(["currency.soft", "currency.hard"]);
        // Drops are mapped by id without its number: "a.b.12" loses its trailing digits and dots
        // and is looked up as "a.b".
        foreach (var id in paid.Where(id => !drops.Contains(id.TrimEnd([.. "0123456789."])))) yield return $"{id}: cannot lie on the floor";
    }

    /// <summary>
    /// Counts inside one reward row. The same loot may come twice if the ranks differ, and other
    /// rows may repeat it.
    /// </summary>
    private static IEnumerable<string> RewardLines(GameContent content) =>
        from row in content.Level.StoryModeMissionRewardModels
        from kind in row.MissionReward.OfType<IFixRewardLootModel>().GroupBy(line => (line.LootId, line.Rank))
        where kind.Count() > 1
        select $"{row.Id}: {kind.Key.LootId}";

    private static IEnumerable<string> Shops(GameContent content)
    {
        var prices = Ids(content.Hub.GoldShopModels).ToHashSet();
        foreach (var offer in content.Hub.HubShops)
        {
            // An offer with an id for the balance table must find its price among the gold packs.
            // Only one without it is looked up by its LootId in the loot tables of the hub.
            if (offer.IdForBalanceTable is { } id ? !prices.Contains(id) : content.Hub.LootEntities.All(table => table.Id != offer.LootId))
                yield return offer.Id;
        }
        foreach (var box in content.Level.LootboxLootModels.Where(box => box.RewardsPools.Count == 0)) yield return $"{box.Id} {box.Slot}";
        // Gold per crystal must not fall from one row to the next. 1000 gold for 10 crystals is
        // 100 each; 5500 for 50 is 110 and passes, while 4500 for 50 is 90 and breaks the order.
        // Equal rates pass. The cast keeps the fraction that whole numbers would cut off.
        var rates = content.Hub.GoldShopModels.Select(pack => (pack.GoldBenefit + pack.GoldBonus) / (double)pack.Crystals).ToArray();
        if (!rates.SequenceEqual(rates.Order())) yield return "a larger heap of gold is dearer than a smaller one";
        foreach (var day in content.BuiltIn.DailyRewardModels.Where(day => content.Hub.LootEntities.All(table => table.Id != day.LootId)))
            yield return day.Id;
    }

    private static IEnumerable<string> Equipment(GameContent content)
    {
        var level = content.Level;
        var enhancing = level.EnhanceItemModels.Select(row => (row.ItemRank, row.ItemLvl)).ToHashSet();
        var breaking = level.BreakdownItemModels.Select(row => (row.ItemRank, row.ItemLvl)).ToHashSet();
        foreach (var rows in level.EquipmentBalanceModels.GroupBy(row => (row.Id, row.Rank)))
        {
            var levels = rows.Select(row => row.Lvl).Order().ToArray();
            // Levels must run from 1 without gaps or repeats: 1 2 4 differs from 1 2 3, and so
            // does 1 1 2.
            if (!levels.SequenceEqual(Enumerable.Range(1, levels.Length))) yield return $"{rows.Key}: levels {string.Join(' ', levels)}";
            // Level 1 is where an item starts, so only higher levels need a price. Breaking an
            // item down must give something at level 1 too.
            foreach (var one in levels.Where(one => one > 1 && !enhancing.Contains((rows.Key.Rank, one)))) yield return $"{rows.Key}: no price of level {one}";
            foreach (var one in levels.Where(one => !breaking.Contains((rows.Key.Rank, one)))) yield return $"{rows.Key}: gives nothing at level {one}";
        }
        var heroes = Ids(level.Heroes).Append("").ToHashSet();
        // An item has many rows, one for each rank and level, and is judged by its first.
        foreach (var row in level.EquipmentBalanceModels.DistinctBy(row => row.Id).Where(row => !heroes.Contains(row.OnlyForHeroId)))
            yield return $"{row.Id}: {row.OnlyForHeroId}";
    }

    private static IEnumerable<string> Artifacts(GameContent content)
    {
        var (setups, skills) = (new SetupActionsProvider(), Ids(content.Level.SkillModels).ToHashSet());
        foreach (var artifact in content.Level.ArtifactModels)
        {
            // The first matching kind decides what is looked up: a wearable component, the two
            // lists of ammo changes, or the skill of the item. Other kinds have nothing to look up
            // and yield no fault.
            string[] missing = artifact switch
            {
                IComponentArtifact { ComponentName: var name } => setups.TryGetWearable(name) is null ? [name] : [],
                IAmmoModifierArtifact shots =>
                    [.. shots.AmmoArchetypeExtensions.Except(ArchetypeProvider.Ids), .. shots.AmmoAdditionalSetupActions.Except(SetupActionsProvider.Ids)],
                IActivatableArtifact { ItemModel.SkillId: var skill } => skills.Contains(skill) ? [] : [skill],
                _ => [],
            };
            foreach (var name in missing) yield return $"{artifact.Id}: no row {name}";
        }
    }

    /// <summary>
    /// An effect that can miss would waste the item, so both chances must be exactly 1. Effects
    /// without parameters fail the pattern as well. An item is named once for each such effect.
    /// </summary>
    private static IEnumerable<string> Items(GameContent content) =>
        from item in content.Level.ShopItemModels.Select(offer => offer.SaleItem)
        from skill in content.Level.SkillModels
        where skill.Id == item.SkillId
        from effect in skill.EffectModels
        where effect.EffectParameters is not { ImposeChance: 1, ActionChance: 1 }
        select item.Id;

    /// <summary>
    /// Rank, type, target and hero must agree at once; an item that matches in three of them does
    /// not pay the reward.
    /// </summary>
    private static bool Fits(IConsumableItemModel item, IConsumableLootModel wanted, int rank) =>
        item.Rank == rank && item.Type == wanted.Type && item.TargetItemType == wanted.TargetType && item.OnlyForHeroId == wanted.TargetClass;
}
