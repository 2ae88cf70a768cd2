using Brevane.Engine.Input;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Skills;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Which enemies are met on floors of which look, in all missions of the campaign and the assignments beside them.</summary>
internal static class EnemyPlaces
{
    private const int FirstWithAssignments = 9, MostKindsAlike = 12;

    private static readonly Lazy<HashSet<(EnvironmentLook Look, string Figure)>> All = new(() => [.. Find()]);

    private static readonly ILookup<string, string> Summoned = new GameEntitiesProvider(new Random(1)).Skills
        .SelectMany(skill => skill.EffectModels, (skill, effect) => (skill.Id, effect.EffectBaseModel.Components))
        .SelectMany(skill => skill.Components.OfType<MobSpawnParametersModel>(), (skill, mob) => (skill.Id, mob.MobId))
        .ToLookup(skill => skill.Id, skill => skill.MobId);

    /// <param name="figure">The name of its drawing, as "Prefabs/Enemies/Rat/Rat".</param>
    public static bool AreMet(EnvironmentLook look, string figure) => All.Value.Contains((look, figure));

    private static IEnumerable<(EnvironmentLook Look, string Figure)> Find()
    {
        using var first = Before(1);
        var missions = first.Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().StoryModeMissionModels;
        return [.. missions.SelectMany(mission => MetIn(mission.MissionIndex))];
    }

    private static (EnvironmentLook, string)[] MetIn(int mission)
    {
        using var game = Before(mission);
        var (services, story) = (game.Scene.Services, game.Get<IStoryModeProgressProvider>());
        var content = services.Resolve<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities();
        var figures = content.EnemyVisualModels.ToDictionary(kind => kind.Id, kind => $"Prefabs/Enemies/{kind.Prefab}/{kind.Prefab}");
        // Each choice among kinds that suit a wave is made once.
        var choices = Enumerable.Range(0, MostKindsAlike).Select(turn => services.Create<EnemyPartySelectService>(new Turn(turn))).ToArray();
        IDungeonMissionModel[] runs =
            [content.StoryModeQuestsModels[mission - 1], .. mission >= FirstWithAssignments ? content.DungeonMissionModels : []];
        return
        [
            .. from run in runs
               from environment in run.EnvironmentIds
               let look = EnvironmentLook.Of(content.EnvironmentsModels.First(one => one.Id == environment).EnvironmentName, story.CurrentAct)
               from segment in content.SegmentsModels.Where(segment => run.LocationPatternPool.Contains(segment.Id))
               from floor in segment.Floors
               from wave in floor.MiddleParties.SelectMany(pool => pool.PartyModels).SelectMany(party => party.WavesParameters)
               from choice in choices
               from enemy in choice.GetEnemiesForParty(wave)
               from id in WithThoseItCalls(enemy.EnemyVisual.Id)
               select (HasBoss(floor) ? look.WithBoss() : look, figures[id]),
        ];
    }

    private static bool HasBoss(IFloorModel floor) =>
        floor.MiddleRooms.Append(floor.EndRooms).SelectMany(pool => pool.RoomModels).Any(room => room.PrefabName.StartsWith("Boss"));

    private static IEnumerable<string> WithThoseItCalls(string id)
    {
        var kind = EnemyKinds.All.First(kind => kind.Id == id);
        return kind.Skills.Concat(kind.AttackSkills).SelectMany(skill => Summoned[skill]).Prepend(id);
    }

    private static GameHost Before(int mission)
    {
        var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Read(mission.ToString()) });
        game.Press(Key.Space);
        game.Run(seconds: 1);
        return game;
    }

    /// <summary>Chooses the same of several each time.</summary>
    private sealed class Turn(int number) : Random
    {
        public override int Next(int count) => number % count;
    }
}
