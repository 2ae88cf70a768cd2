using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Loot;

public interface ILevelLootContainer
{
    /// <summary>What the run pays if it is won.</summary>
    IReadOnlyList<IRewardModelLootInfo> AllLoot { get; }
}

/// <summary>Draws the reward of a run as it begins, and pays it as it is won.</summary>
internal sealed class LevelLootContainer(
    IDungeonMissionsProvider missions, ILevelGameEntitiesProvider content, IPlayerLootTakeService taking, SignalBus signals, Random chance)
    : ILevelLootContainer, IInitializable, IDisposable
{
    private readonly List<IDisposable> _subscriptions = [];

    public IReadOnlyList<IRewardModelLootInfo> AllLoot { get; private set; } = [];

    public void Initialize()
    {
        _subscriptions.Add(signals.SubscribeRx<StartSegmentSignal>(() => AllLoot = [.. Draw()]));
        _subscriptions.Add(signals.SubscribeRx<EndSegmentSignal>(() => taking.TakeLoot(AllLoot)));
    }

    public void Dispose() => _subscriptions.ForEach(subscription => subscription.Dispose());

    private IEnumerable<IRewardModelLootInfo> Draw()
    {
        var entities = content.GetLevelGameEntities();
        var reward = entities.StoryModeMissionRewardModels.FirstOrDefault(row => row.MissionIndex == missions.CurrentMission?.MissionIndex);
        foreach (var line in reward?.MissionReward.OfType<IFixRewardLootModel>() ?? [])
            if (entities.LootModels.FirstOrDefault(kind => kind.Id == line.LootId) is ICurrencyLootModel currency)
                yield return new RewardModelLootInfo(
                    (uint)chance.Next(line.MinQuantity, line.MaxQuantity + 1), new CurrencyModel(currency.Id, currency.Type));
    }
}
