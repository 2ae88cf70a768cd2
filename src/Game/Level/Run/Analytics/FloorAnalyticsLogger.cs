/*
 * Collects what happens in a run and sends it as analytics events. Signals and ability casts drive
 * the private handlers, while other features call the public methods for what no signal carries,
 * as DefeatPopupPresenter does for deaths and resurrections. Most values are read from RunState at
 * the moment of sending; the counters kept here cover what it does not hold. The mission is caught
 * when the segment starts, and events that carry its index are left out while there is none. A
 * floor runs from StartLevel to EndLevel, which also sets the floor's counters back.
 */
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Tells how a run goes, floor by floor. What no signal tells it, the features do.</summary>
internal sealed class FloorAnalyticsLogger : IDisposable
{
    private const string DeathKey = "Player.Death", QuestRoomEnterKey = "Quest.Room.Enter", QuestRoomUseKey = "Quest.Room.Use";

    private readonly AnalyticsLogger _events;
    private readonly RunState _state;
    private readonly IDungeonSegmentStatisticsProvider _statistics;
    private readonly IActionsCounterProvider _actions;
    private readonly IFloorSpawnContainer _floor;
    private readonly IExceptionHandler _exceptions;
    private readonly TimeProvider _clock;
    private readonly Scene _scene;
    private readonly CompositeDisposable _life = [];

    private DungeonMissionInfo? _mission;   // kept, since the story has gone on to the next one when the end is told
    /// <summary>
    /// Set by StartLevel and read by EndLevel for the time spent on the floor.
    /// </summary>
    private DateTimeOffset _floorStart;
    /// <summary>
    /// Casts since the last finished floor. EndLevel sends it and sets it back to 0.
    /// </summary>
    private uint _skillUsed;
    /// <summary>
    /// The first two start again at 0 with each finished floor, while the chests add up over the
    /// floors for MissionSuccess.
    /// </summary>
    private int _enemyKilled, _artifactsCollected, _chestsOpened;
    private bool _isItemUsed;

    public FloorAnalyticsLogger(
        AnalyticsLogger events, RunState state, IDungeonMissionsProvider missions, IDungeonSegmentStatisticsProvider statistics,
        IActionsCounterProvider actions, IFloorSpawnContainer floor, IAbilityCastService casts, ITutorialAnalyticsLogger tutorials,
        IExceptionHandler exceptions, TimeProvider clock, Scene scene, SignalBus signals)
    {
        (_events, _state, _statistics, _actions) = (events, state, statistics, actions);
        (_floor, _exceptions, _clock, _scene) = (floor, exceptions, clock, scene);
        casts.Casted += _ => UseSkill();
        // Has to come before the first StartLevelSignal, or that floor's start is not told.
        signals.SubscribeRx<StartSegmentSignal>(() => _mission = missions.CurrentMission).AddTo(_life);
        signals.SubscribeRx<StartLevelSignal>(StartLevel).AddTo(_life);
        signals.SubscribeRx<ExitGateCollisionSignal>(EndLevel).AddTo(_life);
        signals.SubscribeRx<EndSegmentSignal>(SuccessEndSegment).AddTo(_life);
        signals.SubscribeRx<EnemyDieSignal>(() => _enemyKilled++).AddTo(_life);
        signals.SubscribeRx<TakeArtifactSignal>(() => _artifactsCollected++).AddTo(_life);
        signals.SubscribeRx<EnterInRoomSignal>(EnterRoom).AddTo(_life);
        // Taking an item and using an object share one key, so whichever comes first is told and
        // the other is not told again.
        signals.SubscribeRx<TakeQuestItemSignal>(() => actions.DoOnce(QuestRoomUseKey, events.QuestRoomUse)).AddTo(_life);
        signals.SubscribeRx<InteractQuestObjectSignal>(() => actions.DoOnce(QuestRoomUseKey, events.QuestRoomUse)).AddTo(_life);
        signals.SubscribeRx<InstallGameSignal>(tutorials.TutorialClosedWelcomePopup).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    public void Dead()
    {
        // Without a mission or a hero level the death is neither sent nor counted.
        if (_mission is not { } mission || _state.HeroLevel is not { } level) return;
        _events.PlayerDeath(
            activeItem: _state.ActiveItem, itemChargeLeft: _state.ItemCharge, storyModeMissionIndex: mission.MissionIndex,
            currentFloor: _state.Floor, currentUserLevel: level, enemyKilled: _enemyKilled, roomsCleared: _state.RoomsCleared,
            difficulty: mission.SegmentSpawnModel!.Duration, sessionId: _state.SessionId, dungeonMissionId: mission.Id!, heroId: _state.HeroId,
            modeType: mission.ModeType);
        // The counter is raised here, and its new value becomes the property, so calling Dead
        // twice for one fall would count two deaths. The caller keeps it to one.
        _events.SetDeathCountProperty(_actions.IncrementActionCount(DeathKey));
    }

    /// <param name="price">In crystals.</param>
    public void Resurrect(ResurrectionType resurrectionType, uint price)
    {
        // The level is needed for the event, so a hero without progress leaves both the
        // resurrection and its purchase untold.
        if (_mission is not { } mission || _state.HeroLevel is not { } level) return;
        _events.PlayerResurrect(
            resurrectType: resurrectionType, storyModeMissionIndex: mission.MissionIndex, currentFloor: _state.Floor, currentUserLevel: level,
            artifactsList: _state.Artifacts, heroId: _state.HeroId);
        _events.VirtualPurchase("Resurrect", PurchaseType.Player, 1, ("Hard", (int)price));
    }

    public void ItemBuy(IShopItemModel shopItemModel)
    {
        // Only this event needs the mission. The purchase below is told without one too.
        if (_mission is { } mission) _events.ItemBuy(shopItemModel.Id, mission.MissionIndex);
        _events.VirtualPurchase(
            "Buy_" + shopItemModel.Id, PurchaseType.Item, (int)shopItemModel.Quantity,
            (shopItemModel.Price.CurrencyType.ToString(), (int)shopItemModel.Price.Quantity));
    }

    /// <summary>Only the first use is told of.</summary>
    public void ItemUse(string item)
    {
        if (!_isItemUsed && _mission is { } mission) _events.ItemUse(item, mission.MissionIndex);
        // Nothing sets this back, so the first use is meant for the life of this logger and not
        // for each floor.
        _isItemUsed = true;
    }

    /// <summary>
    /// SuccessEndSegment calls this for a win; for other endings the caller has to name the way.
    /// </summary>
    public void MissionEnd(EndSegmentWay endWay)
    {
        // No hero level is asked for here, so the end is told even where MissionSuccess has to be
        // left out.
        if (_mission is not { } mission) return;
        _events.MissionEnd(
            endWay: endWay, storyModeMissionIndex: mission.MissionIndex, currentFloor: _state.Floor, roomsCleared: _state.RoomsCleared,
            missionComplete: mission.QuestInfo?.IsComplete == true, healthLeft: _state.HealthLeft, fallPit: _statistics.DeepTrapsCollisions,
            sessionId: _state.SessionId, timeInDungeonMission: _state.Seconds);
    }

    private void StartLevel()
    {
        if (_mission is not { } mission) return;
        // Noted before the level is checked, so EndLevel still measures the right time when the
        // start itself could not be told.
        _floorStart = _clock.GetUtcNow();
        if (_state.HeroLevel is not { } level)
        {
            // Handed to the handler and not thrown, so missing hero progress costs only this event
            // and the signal's other work goes on.
            _exceptions.Handle(new ArgumentNullException(null, "Hero progress is null! Id :" + _state.HeroId));
            return;
        }
        _events.DungeonFloorStart(
            activeItemId: _state.ActiveItem, storyModeMissionIndex: mission.MissionIndex, currentFloor: _state.Floor, currentUserLevel: level,
            softAmount: _state.Gold, averageItemLevel: _state.ItemLevel, averageItemQuality: _state.ItemQuality,
            difficulty: mission.SegmentSpawnModel!.Duration, locationPattern: mission.LocationPatternId!,
            dungeonMissionType: mission.Model!.DungeonMissionType, enemiesPool: _state.EnemiesPool,
            environment: mission.EnvironmentModel!.EnvironmentName, segmentProgress: _state.Progress, sessionId: _state.SessionId,
            modeType: mission.ModeType);
    }

    /// <summary>
    /// Counts the chests and stands by searching the scene, so it has to run while the floor's
    /// objects are still there.
    /// </summary>
    private void EndLevel()
    {
        if (_mission is not { } mission) return;
        // Gathered once into an array, since both the number of chests and the number of open ones
        // are taken from it.
        LevelLootBox[] chests = [.. All<LevelLootBox>()];
        var opened = chests.Count(chest => chest.IsOpen);
        _events.DungeonFloorSuccess(
            itemChargeLeft: _state.ItemCharge, activeItemId: _state.ActiveItem, skillUsed: _skillUsed,
            floorTime: (_clock.GetUtcNow() - _floorStart).TotalSeconds, artifactsGenerated: All<ArtifactStand>().Count(),
            artifactsCollected: _artifactsCollected, chestsGenerated: chests.Length, chestsCollected: opened,
            shopsGenerated: _floor.AllRooms.Count(room => room.CurrentRoom.RoomType == RoomType.ItemShop),
            storyModeMissionIndex: mission.MissionIndex, currentFloor: _state.Floor, healthLeft: _state.HealthLeft,
            roomsCleared: _state.RoomsCleared, modeType: mission.ModeType);
        // Done after sending, as the event needs the floor's own numbers. With 2 of 3 chests
        // opened on one floor and 1 on the next, the events say 2 and 1, and the sum stands at 3.
        _chestsOpened += opened;
        (_skillUsed, _enemyKilled, _artifactsCollected) = (0, 0, 0);
    }

    /// <summary>The win is told of only now: before, its quest was not done.</summary>
    private void SuccessEndSegment()
    {
        // Sent first and on its own terms: a missing hero level stops only the success event
        // below.
        MissionEnd(EndSegmentWay.Win);
        if (_mission is not { } mission || _state.HeroLevel is not { } level) return;
        _events.MissionSuccess(
            artifactsList: _state.Artifacts, storyModeMissionIndex: mission.MissionIndex, healthLeft: _state.HealthLeft, chestsOpened: _chestsOpened,
            stageTime: _state.Seconds, averageItemLevel: _state.ItemLevel, averageItemQuality: _state.ItemQuality, currentUserLevel: level,
            activeItem: _state.ActiveItem, itemChargeLeft: _state.ItemCharge, softAmount: _state.Gold, roomsCleared: _state.RoomsCleared,
            difficulty: mission.SegmentSpawnModel!.Duration, segmentProgress: _state.Progress, sessionId: _state.SessionId,
            modeType: mission.ModeType);
    }

    private void UseSkill()
    {
        // Counts even without a mission. As EndLevel sets the count back, the first cast after a
        // finished floor is told as well, while the second and later ones are not.
        if (++_skillUsed == 1 && _mission is { } mission) _events.PlayerFirstSkill(mission.MissionIndex);
    }

    private void EnterRoom(EnterInRoomSignal signal)
    {
        // Leaving a room is ignored. A room that is not found gives null, which is not equal to
        // Quest, so it is passed over without an error.
        if (signal.IsEnter && _floor.FindRoom(signal.RoomInstanceId)?.CurrentRoom.RoomType == RoomType.Quest)
            _actions.DoOnce(QuestRoomEnterKey, _events.QuestRoomEnter);
    }

    /// <summary>
    /// Searches everything below the scene's root, inactive objects too, so chests and stands that
    /// are switched off are still counted as generated.
    /// </summary>
    private IEnumerable<T> All<T>() where T : class => _scene.Root.FindAllBelow<T>(inactive: true);
}
