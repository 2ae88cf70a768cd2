/*
 * Keeps account of a run's loot, so that drops and the final payment together do not pay a line
 * twice. The start of a segment loads the full list for a story mission, drops are given at once
 * and noted by id in the run's save, and the end of the segment pays the remainder and empties the
 * notes. Gold from drops is also summed separately, until the drop system asks for it to be shown
 * above the hero.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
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

    /// <summary>Gives the player what an enemy has dropped. The win pays that much less.</summary>
    void GiveDroppedLoot(IReadOnlyCollection<IRewardModelLootInfo> loot);

    /// <summary>Shows the gold that has come since the last time.</summary>
    void ShowAcquiredSoftQuantity();
}

internal sealed class LevelLootContainer : ILevelLootContainer, IDisposable
{
    private readonly IPlayerLootTakeService _taker;
    private readonly ICharactersContainer _characters;
    private readonly IngameTextService _texts;
    private readonly IDungeonMissionsProvider _missions;
    private readonly IStoryModeMissionLootService _missionLoot;
    private readonly LevelParametersSave _run;
    private readonly CompositeDisposable _life = [];
    /// <summary>
    /// Soft money dropped since the last text; not part of the save.
    /// </summary>
    private uint _goldToShow;

    public LevelLootContainer(
        IPlayerLootTakeService taker, ICharactersContainer characters, IngameTextService texts, IDungeonMissionsProvider missions,
        IStoryModeMissionLootService missionLoot, LevelParametersSave run, SignalBus signals)
    {
        (_taker, _characters, _texts, _missions, _missionLoot, _run) = (taker, characters, texts, missions, missionLoot, run);
        signals.SubscribeRx<StartSegmentSignal>(Begin).AddTo(_life);
        signals.SubscribeRx<EndSegmentSignal>(PayRest).AddTo(_life);
    }

    public IReadOnlyList<IRewardModelLootInfo> AllLoot { get; private set; } = [];

    /// <summary>
    /// Goes through AllLoot, so a drop whose id is not in that list is given but does not appear
    /// here. The amounts are worked out at each enumeration.
    /// </summary>
    public IEnumerable<IRewardModelLootInfo> AcquiredLoot =>
        from line in AllLoot where DroppedOf(line) > 0 select new RewardModelLootInfo(DroppedOf(line), line.LootRewardModel);

    public void GiveDroppedLoot(IReadOnlyCollection<IRewardModelLootInfo> loot)
    {
        foreach (var line in loot)
        {
            // Adds to what was noted before, since the same id may drop many times in a run.
            _run.DroppedLoot[line.Id] = DroppedOf(line) + line.Quantity;
            if (line.LootRewardModel is ICurrencyModel { CurrencyType: CurrencyType.SoftMoney }) _goldToShow += line.Quantity;
        }
        _taker.TakeLoot(loot);
    }

    public void ShowAcquiredSoftQuantity()
    {
        if (_goldToShow > 0 && _characters.HeroRx.CurrentValue is { } hero) _texts.ShowChestGoldText(_goldToShow, hero.Center);
        // Reset even if there was no hero to show it at, so an old sum does not turn up in a later
        // text.
        _goldToShow = 0;
    }

    public void Dispose() => _life.Dispose();

    private void Begin()
    {
        // Loaded once: later segments keep the list they find. Outside story missions it stays
        // empty, and PayRest then has nothing to give.
        if (AllLoot.Count == 0 && _missions.CurrentMission is { IsStoryModeMission: true }) AllLoot = _missionLoot.GetRewardLoot();
    }

    /// <summary>The run is won: whatever no enemy has dropped comes now.</summary>
    private void PayRest()
    {
        // Of 100 with 30 dropped, 70 are paid. Lines dropped in full or beyond are left out before
        // the subtraction, which on unsigned numbers would wrap round to a huge amount.
        _taker.TakeLoot(
        [
            .. from line in AllLoot
               let dropped = DroppedOf(line)
               where dropped < line.Quantity
               select new RewardModelLootInfo(line.Quantity - dropped, line.LootRewardModel),
        ]);
        // Only after the payment: with the notes gone, everything dropped would count as unpaid
        // and be given again.
        _run.DroppedLoot.Clear();
    }

    private uint DroppedOf(IRewardModelLootInfo line) => _run.DroppedLoot.GetValueOrDefault(line.Id);
}
