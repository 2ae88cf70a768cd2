using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Artifacts;

/// <summary>Puts stands with artifacts into the rooms beside the way. When the run goes on, they show what they showed.</summary>
internal sealed class ArtifactFillService(
    IArtifactManager manager,
    ItemChangeQuestion question,
    IHeroArtifactProvider worn,
    ILevelGameEntitiesProvider content,
    IUserHeroesProvider heroes,
    ILevelParametersSaveProvider run,
    ILevelGridsContainer grids,
    IRandomProvider chance,
    SignalBus signals) : IRoomFillService
{
    // They break spikes, and as long as no room has any they would give nothing. So they count as offered.
    private const string SpikeBreakers = "artifact.boots.armored";

    private readonly HashSet<string> _offered = [SpikeBreakers];

    private IReadOnlyList<IArtifact> Models => content.GetLevelGameEntities().ArtifactModels;

    public bool CanFillRoom(IRoomModel room) => room.RoomType is RoomType.Artifact;

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        foreach (var point in room.CurrentTemplate.ArtifactSpawnPoints) Put(room, room.SpawnPosition + point);
        return Task.CompletedTask;
    }

    private void Put(IRoomSpawnHelper room, Vector2 place)
    {
        var stand = grids.Furnish(room, ArtifactStand.Template, place).Get<ArtifactStand>();
        if (run.FindLootBox(place) is null && Choose() is { } chosen) run.AddLootBox(chosen.Id, new(place, 0));
        if (run.FindLootBox(place) is not { } record) return;
        if (record.IsActive && Models.All(artifact => artifact.Id != record.Id)) record.Id = Choose()?.Id ?? record.Id;   // this version has it no more
        _offered.Add(record.Id!);
        if (record.IsActive) stand.Artifact = Models.FirstOrDefault(artifact => artifact.Id == record.Id);
        stand.Used += artifact =>
        {
            if (manager.CanTakeArtifact(artifact)) Take(artifact, stand, record);
            else question.Ask(ArtifactStand.Pictures + artifact.IconName, () => Take(artifact, stand, record));
        };
    }

    /// <summary>Each artifact is offered once. A floor that stood already may have it on a stand that has yet to be put back.</summary>
    private IArtifact? Choose()
    {
        IArtifact[] left =
        [
            .. Models.Where(artifact => artifact.CanUse(heroes.ActiveHeroId.CurrentValue) && !_offered.Contains(artifact.Id)
                && !worn.HeroArtifactsRx.Contains(artifact) && run.LootBoxes.All(thing => thing.Id != artifact.Id)),
        ];
        return left.Length > 0 ? left[chance.SystemRandom.Next(left.Length)] : null;
    }

    private void Take(IArtifact artifact, ArtifactStand stand, InteractiveObject record)
    {
        stand.SendToHero();
        stand.Artifact = manager.TakeArtifact(artifact);
        record.IsActive = stand.Artifact is not null;
        record.Id = (stand.Artifact ?? artifact).Id;
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
