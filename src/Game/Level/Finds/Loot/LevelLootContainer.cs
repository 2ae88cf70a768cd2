using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.IngameTexts;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Loot;

/// <summary>Knows what the run pays in all, and what of it the player has already.</summary>
internal interface ILevelLootContainer
{
    IReadOnlyList<IRewardModelLootInfo> AllLoot { get; }

    /// <summary>What the player has already got of it.</summary>
    IEnumerable<IRewardModelLootInfo> AcquiredLoot { get; }

    /// <summary>All that the player takes home from a run that is won, with the gold from its chests.</summary>
    IReadOnlyCollection<IRewardModelLootInfo> WonLoot { get; }

    /// <summary>The same for a run that is lost.</summary>
    IReadOnlyCollection<IRewardModelLootInfo> TakenLoot { get; }

    /// <summary>The rest of it. A run that goes on must not pay its floors again.</summary>
    IEnumerable<IRewardModelLootInfo> LootToCome { get; }

    /// <summary>Gives the player what an enemy has dropped. The win pays that much less.</summary>
    void GiveDroppedLoot(IReadOnlyCollection<IRewardModelLootInfo> loot);

    /// <summary>Gives what enemies have dropped and the player does not have yet. Nothing ever waits, since it comes with their fall.</summary>
    void GiveRoomLootToPlayer();

    /// <summary>Shows the gold that has come since the last time.</summary>
    void ShowAcquiredSoftQuantity();
}

internal sealed class LevelLootContainer : ILevelLootContainer, IDisposable
{
    private static readonly Vector2 AboveHead = new(0, 1.7f);

    private readonly IPlayerLootTakeService _taker;
    private readonly ICharactersContainer _characters;
    private readonly IngameTextService _texts;
    private readonly IDungeonMissionsProvider _missions;
    private readonly IStoryModeMissionLootService _storyLoot;
    private readonly IDungeonMissionLootService _assignmentLoot;
    private readonly IGeneralGameEntitiesProvider _entities;
    private readonly IExceptionHandler _exceptions;
    private readonly LevelParametersSave _run;
    private readonly CompositeDisposable _life = [];
    private readonly List<IRewardModelLootInfo> _roomLoot = [];
    private uint _goldToShow;

    public LevelLootContainer(
        IPlayerLootTakeService taker, ICharactersContainer characters, IngameTextService texts, IDungeonMissionsProvider missions,
        IStoryModeMissionLootService storyLoot, IDungeonMissionLootService assignmentLoot, IGeneralGameEntitiesProvider entities,
        LevelParametersSave run, IExceptionHandler exceptions, SignalBus signals)
    {
        (_taker, _characters, _texts, _missions, _run, _exceptions) = (taker, characters, texts, missions, run, exceptions);
        (_storyLoot, _assignmentLoot, _entities) = (storyLoot, assignmentLoot, entities);
        signals.SubscribeRx<StartSegmentSignal>(Begin).AddTo(_life);
        signals.SubscribeRx<EndSegmentSignal>(PayRest).AddTo(_life);
    }

    public IReadOnlyList<IRewardModelLootInfo> AllLoot { get; private set; } = [];

    public IEnumerable<IRewardModelLootInfo> AcquiredLoot =>
        from line in AllLoot where DroppedOf(line) > 0 select new RewardModelLootInfo(DroppedOf(line), line.LootRewardModel);

    public IReadOnlyCollection<IRewardModelLootInfo> WonLoot => WithChests(AllLoot);

    public IReadOnlyCollection<IRewardModelLootInfo> TakenLoot => WithChests(AcquiredLoot);

    public IEnumerable<IRewardModelLootInfo> LootToCome =>
        from line in AllLoot
        let dropped = DroppedOf(line)
        where dropped < line.Quantity
        select new RewardModelLootInfo(line.Quantity - dropped, line.LootRewardModel);

    public void GiveDroppedLoot(IReadOnlyCollection<IRewardModelLootInfo> loot)
    {
        foreach (var line in loot)
        {
            _run.DroppedLoot[line.Id] = DroppedOf(line) + line.Quantity;
            if (line.LootRewardModel is ICurrencyModel { CurrencyType: CurrencyType.SoftMoney }) _goldToShow += line.Quantity;
        }
        _roomLoot.AddRange(loot);
        GiveRoomLootToPlayer();
    }

    public void GiveRoomLootToPlayer()
    {
        if (_roomLoot.Count == 0) return;
        IRewardModelLootInfo[] loot = [.. _roomLoot];
        _roomLoot.Clear();   // first, so that nothing can be given twice
        _taker.TakeLoot(loot);
    }

    public void ShowAcquiredSoftQuantity()
    {
        if (_goldToShow > 0 && _characters.HeroRx.CurrentValue is { } hero) _texts.ShowChestGoldText(_goldToShow, hero.Center + AboveHead);
        _goldToShow = 0;
    }

    public void Dispose() => _life.Dispose();

    /// <summary>Drawn once for the whole run, so that one that goes on pays what it did.</summary>
    private void Begin()
    {
        if (_missions.CurrentMission is not { } mission)
        {
            _exceptions.Handle(new ArgumentNullException(
                "currentMission", "LevelLootContainer: Нет активной текущей миссии \"CurrentMission\" в провайдере! Choose one before StartSegmentSignal."));
            return;
        }
        if (_run.RunLoot.Count == 0)
            foreach (var line in mission.IsStoryModeMission ? _storyLoot.GetRewardLoot() : _assignmentLoot.GetDungeonMissionReward(mission))
                _run.RunLoot[line.Id] = _run.RunLoot.GetValueOrDefault(line.Id) + line.Quantity;
        AllLoot =
        [
            .. from line in _run.RunLoot
               let model = _entities.GetGeneralsGameEntities().FindReward(line.Key)
               where model is not null
               select new RewardModelLootInfo(line.Value, model),
        ];
    }

    /// <summary>The run is won: whatever no enemy has dropped comes now.</summary>
    private void PayRest()
    {
        _taker.TakeLoot([.. LootToCome]);
        _run.DroppedLoot.Clear();
    }

    private IReadOnlyCollection<IRewardModelLootInfo> WithChests(IEnumerable<IRewardModelLootInfo> loot) =>
        _run.ChestGold == 0 ? [.. loot]
            : loot.Append(new RewardModelLootInfo(_run.ChestGold, new CurrencyModel("currency.soft", CurrencyType.SoftMoney))).Merge();

    private uint DroppedOf(IRewardModelLootInfo line) => _run.DroppedLoot.GetValueOrDefault(line.Id);
}
