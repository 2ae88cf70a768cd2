/*
 * Leads the player through the story missions act by act and keeps the rewards of the present act.
 * OnSaveLoaded restores the mission or finds a place to begin; after that CompleteMission moves on
 * within an act, while at its end only the completed flag is set and the mission stays until
 * MoveToNextAct. Each change of mission passes through SetNextMission, which updates the record,
 * the act's way, the prepared run and the parties before it tells subscribers. Rewards left
 * unclaimed at the change of act are noted in OwedRewardsSave.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Loot.Lootboxes;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Progress;

/// <summary>The player's place in the story, and the rewards along the way of the act.</summary>
internal interface IStoryModeProgressProvider
{
    int StartActProgressPoint { get; }

    int MaxActProgressPoint { get; }

    /// <summary>Between the two rewards that are nearest to each other.</summary>
    int MinActProgressStep { get; }

    /// <summary>0 before the first mission.</summary>
    int CurrentAct { get; }

    int CurrentMissionIndex { get; }

    ReadOnlyReactiveProperty<IStoryModeMissionModel?> CurrentMissionModelRx { get; }

    IReadOnlyList<IStoryModeProgressRewardModel> ActProgressRewards { get; }

    ReadOnlyReactiveProperty<bool> IsActComplectedRx { get; }

    /// <summary>No mission comes after this one.</summary>
    bool IsLastMission { get; }

    /// <summary>The last mission of all is won. It can be played again.</summary>
    bool IsStoryTold { get; }

    bool AllRewardsClimbed { get; }

    /// <summary>The run is won: the story goes on if it was its mission, and its quest is done.</summary>
    void CompleteMission();

    bool CanClaimReward(string rewardId);

    void TrySetNextMission(int missionIndex);

    bool TryClaimReward(string rewardId);

    bool IsClaimed(string rewardId);

    void MoveToNextAct();
}

internal sealed class StoryModeProgressProvider(
    StoryModeProgressSave save,
    OwedRewardsSave owed,
    PlayerStatisticSave statistics,
    IGeneralGameEntitiesProvider entities,
    IDungeonMissionsProvider missions,
    IDungeonMissionFactory factory,
    IActPartySaveProvider parties) : IStoryModeProgressProvider, ISaveProvider, ISavePostLoadHandler
{
    private readonly Rx<IStoryModeMissionModel?> _mission = new(null);
    private readonly Rx<bool> _isActCompleted = new(false);
    private ActWay _way = new(0, 0, []);

    public int StartActProgressPoint => _way.Start;

    public int MaxActProgressPoint => _way.End;

    public int MinActProgressStep => _way.LeastStep;

    public IReadOnlyList<IStoryModeProgressRewardModel> ActProgressRewards => _way.Rewards;

    public int CurrentAct => Mission?.Act ?? 0;

    public int CurrentMissionIndex => Mission?.MissionIndex ?? 0;

    public ReadOnlyReactiveProperty<IStoryModeMissionModel?> CurrentMissionModelRx => _mission;

    public ReadOnlyReactiveProperty<bool> IsActComplectedRx => _isActCompleted;

    /// <summary>
    /// False while there is no mission, so IsStoryTold is false then too.
    /// </summary>
    public bool IsLastMission => Mission is { } mission && Missions.All(other => other.MissionIndex <= mission.MissionIndex);

    public bool IsStoryTold => IsLastMission && statistics.IsStoryTold;

    /// <summary>
    /// Compares only the counts, so the claims of one act must be gone before the next begins;
    /// MoveToNextAct and BeginWhereThePlayerIs see to that.
    /// </summary>
    public bool AllRewardsClimbed => ActProgressRewards.Count == save.ClaimedActRewards.Count;

    /// <summary>
    /// Set before the reactive property, so that the act, the way and the run can be worked out
    /// from it before subscribers hear of the change.
    /// </summary>
    private IStoryModeMissionModel? Mission { get; set; }

    private IGeneralGameEntities Content => entities.GetGeneralsGameEntities();

    private IReadOnlyList<IStoryModeMissionModel> Missions => Content.StoryModeMissionModels;

    public void OnSaveLoaded(bool success)
    {
        // The id can be unknown in a new game, or when the content no longer has that mission;
        // both cases begin anew below.
        Mission = Missions.FirstOrDefault(mission => mission.Id == save.CurrentStoryModeMissionId);
        if (Mission is null) BeginWhereThePlayerIs();
        else
        {
            // A stored run that is still playable is kept, so that loading does not draw another
            // one.
            if (!missions.IsPlayable(missions.StoryModeMission)) PrepareRun(Mission);
            _way = ActWay.Of(CurrentAct, Content);
            _mission.Value = Mission;
            _isActCompleted.Value = save.IsActCompleted;
        }
        // Comes after both branches, since it reads the start of the act from the way that they
        // have set.
        if (!owed.HasOldActs) NoteOldActs();
    }

    public void CompleteMission()
    {
        // Winning an older or a side mission must not move the story, so the run has to be a story
        // mission with its quest complete.
        if (missions.CurrentMission is { IsStoryModeMission: true, QuestInfo.IsComplete: true }) TrySetNextMission(CurrentMissionIndex + 1);
    }

    public void TrySetNextMission(int missionIndex)
    {
        if (Missions.FirstOrDefault(mission => mission.MissionIndex == missionIndex) is not { } next) return;
        // If mission 10 ends act 1, asking for 11, which is in act 2, only completes the act. Act
        // 0 means that no mission is set yet, so the first choice may lie in any act.
        if (CurrentAct != 0 && next.Act > CurrentAct) SetActCompleted(true);
        else SetNextMission(next);
    }

    /// <summary>
    /// Once the act is completed its thresholds no longer matter. An unknown id gives false.
    /// </summary>
    public bool CanClaimReward(string rewardId) => FindReward(rewardId) is { } reward && (IsReached(reward) || _isActCompleted.Value);

    public bool TryClaimReward(string rewardId)
    {
        if (FindReward(rewardId) is not { } reward) return false;
        if (!_isActCompleted.Value && (!IsReached(reward) || IsClaimed(rewardId))) return false;
        save.ClaimedActRewards.Add(rewardId);
        return true;
    }

    public bool IsClaimed(string rewardId) => save.ClaimedActRewards.Contains(rewardId);

    public void MoveToNextAct()
    {
        // Without a next act nothing is changed, and the completed flag stays.
        if (Missions.Where(mission => mission.Act == CurrentAct + 1).MinBy(mission => mission.MissionIndex) is not { } first) return;
        // Must run before the claims are cleared and before SetNextMission replaces the way, as it
        // needs both of the old act. Of rewards a, b and c with only a claimed, b and c become
        // owed.
        owed.RewardIds.AddRange(ActProgressRewards.Select(reward => reward.Id).Where(id => !IsClaimed(id)));
        save.ClaimedActRewards.Clear();
        SetActCompleted(false);
        parties.StartAct(first.Act);
        SetNextMission(first);
    }

    /// <summary>For a new game the first mission, and for one whose mission an update took away the last that is open.</summary>
    private void BeginWhereThePlayerIs()
    {
        SetActCompleted(false);   // or the player would skip the act
        var open = Missions.Where(mission => mission.DifficultyLevel <= statistics.MaxOpenedSegmentIndex);
        // With difficulties 1, 2 and 3 and segment 2 open, the second mission is taken; if none is
        // open, the one with index 1. Mission is null here, so TrySetNextMission does not stop at
        // the border of an act.
        TrySetNextMission(open.Select(mission => mission.MissionIndex).DefaultIfEmpty(1).Max());
        // Only now does ActProgressRewards hold the rewards of the act just chosen; claims from
        // elsewhere would spoil the count in AllRewardsClimbed.
        save.ClaimedActRewards.RemoveAll(id => ActProgressRewards.All(reward => reward.Id != id));
    }

    /// <summary>Until there was a record of what is owed, the end of an act has forgotten its chests.</summary>
    private void NoteOldActs()
    {
        // Set for good, so that the same chests are not noted again at the next load.
        owed.HasOldActs = true;
        owed.RewardIds.AddRange(
            from reward in Content.StoryModeProgressRewardModels
            where reward.ProgressRequired <= StartActProgressPoint && Content.FindReward(reward.LootModel) is ILootboxRewardModel
            select reward.Id);
    }

    private void SetNextMission(IStoryModeMissionModel next)
    {
        // The order matters: CurrentAct reads Mission, so the way of the new act can only be found
        // after this, and the subscribers are told last, when all else fits the new mission.
        Mission = next;
        save.CurrentStoryModeMissionId = next.Id;
        _way = ActWay.Of(CurrentAct, Content);
        PrepareRun(next);
        parties.StartMission(next.Act, next.MissionIndex, next.Id);
        _mission.Value = next;
    }

    private void SetActCompleted(bool value) => _isActCompleted.Value = save.IsActCompleted = value;

    /// <summary>Draws the run that the hub's button will start.</summary>
    private void PrepareRun(IStoryModeMissionModel mission)
    {
        // If the factory gives no run, the one set before stays.
        if (factory.CreateStoryMission(mission) is { } run) missions.SetStoryModeMission(run);
    }

    /// <summary>
    /// Without a mission the comparison with null is false, so nothing is reached.
    /// </summary>
    private bool IsReached(IStoryModeProgressRewardModel reward) => Mission?.Progress >= reward.ProgressRequired;

    private IStoryModeProgressRewardModel? FindReward(string id) =>
        Content.StoryModeProgressRewardModels.FirstOrDefault(reward => reward.Id == id);
}
