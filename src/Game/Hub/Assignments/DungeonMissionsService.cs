using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>Draws the assignments that the player can choose from: new ones after each run, and when the story gets harder.</summary>
internal interface IDungeonMissionsService
{
    void RegenerateMissions();
}

internal sealed class DungeonMissionsService : IDungeonMissionsService, IDisposable
{
    private const int EnvironmentMissionQuantity = 2;

    private static readonly string[] Environments = ["dungeon.castle", "dungeon.garden"];

    private readonly IDungeonMissionsProvider _missions;
    private readonly IDungeonMissionFactory _factory;
    private readonly IStoryModeProgressProvider _story;
    private readonly IGeneralGameEntitiesProvider _entities;
    private readonly ISaveManager _saves;
    private readonly Random _chance;
    private readonly CompositeDisposable _life = [];
    private bool _isInHub;

    public DungeonMissionsService(
        IDungeonMissionsProvider missions,
        IDungeonMissionFactory factory,
        IStoryModeProgressProvider story,
        IGeneralGameEntitiesProvider entities,
        ISaveManager saves,
        Random chance,
        SignalBus signals)
    {
        (_missions, _factory, _story, _entities, _saves, _chance) = (missions, factory, story, entities, saves, chance);
        signals.SubscribeRx<HubStartSignal>(EnterHub).AddTo(_life);
        story.CurrentMissionModelRx.Subscribe(Compare).AddTo(_life);
    }

    public void RegenerateMissions()
    {
        if (_missions.HasStartedMissions) return;   // a run that was left can still go on
        _missions.Clear();
        var story = _story.CurrentMissionModelRx.CurrentValue;
        foreach (var environment in Environments)
            for (var count = 0; count < EnvironmentMissionQuantity; count++)
                if (Draw(environment) is { } model &&
                    _factory.CreateDungeonMission(model, environment, story?.QuestModeDifficulty ?? 1, story?.MissionIndex ?? 1, SegmentModeType.QuestMode)
                        is { } mission) _missions.AddMission(mission);
        _saves.Save(isInstant: true);
    }

    public void Dispose() => _life.Dispose();

    /// <summary>An update may have taken away what was on offer, and older versions offered nothing.</summary>
    private void EnterHub(HubStartSignal start)
    {
        _isInHub = true;
        if (!start.IsGameLaunch || _missions.DungeonMissions.Count == 0 || !_missions.DungeonMissions.All(_missions.IsPlayable)) RegenerateMissions();
    }

    private void Compare(IStoryModeMissionModel? mission)
    {
        if (_isInHub && mission is not null && _missions.DungeonMissions.FirstOrDefault()?.Lvl != mission.QuestModeDifficulty) RegenerateMissions();
    }

    /// <summary>No two of an offer have the same icon, and so none are alike.</summary>
    private IDungeonMissionModel? Draw(string environment)
    {
        IDungeonMissionModel[] left =
        [
            .. from model in _entities.GetGeneralsGameEntities().DungeonMissionModels
               where model.EnvironmentIds.Contains(environment)
               where _missions.DungeonMissions.All(offered => offered.Model?.IconName != model.IconName)
               select model,
        ];
        return left.Length > 0 ? left.RandomElement(_chance) : null;
    }
}
