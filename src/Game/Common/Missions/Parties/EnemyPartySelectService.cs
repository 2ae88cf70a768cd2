using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Enemies.Parties;

/// <summary>So many enemies of one kind, at one level.</summary>
/// <param name="Strength">The step of its class.</param>
/// <param name="Lvl">Counted from 0, over all rounds through the steps.</param>
/// <param name="WaveConf">How strong the group was meant to be.</param>
internal sealed record EnemyMap(IEnemyVisualModel EnemyVisual, int Strength, int Lvl, int Quantity, string WaveConf);

internal interface IEnemyPartySelectService
{
    /// <summary>Who comes with a wave: one kind for each of its groups.</summary>
    IReadOnlyList<EnemyMap> GetEnemiesForParty(IWaveModel wave);

    /// <summary>Makes the enemies of every class stronger, as the next act begins.</summary>
    void ActComplete();
}

internal sealed class EnemyPartySelectService(
    IGeneralGameEntitiesProvider content, IActParametersProvider act, IStoryModeProgressProvider story, HeroesSaveContainer heroes, Random chance,
    IExceptionHandler faults)
    : IEnemyPartySelectService
{
    public const int StepsPerAct = 3;

    /// <summary>What enemies gain after the story, while the hero grows from the level at which he ended it to his last one.</summary>
    public const int StepsAfterStory = 7, LevelAtStorysEnd = 32, HighestLevel = 50;

    /// <summary>How strong a group is, as steps above the weakest one of the mission's act.</summary>
    public static int StepsInAct(IStoryModeMissionModel mission, IWaveConfig group) =>
        Math.Max(mission.Difficulty - MissionDifficulty.Easy, 0) + Math.Max(group.Strength - StrengthType.Weak, 0);

    public IReadOnlyList<EnemyMap> GetEnemiesForParty(IWaveModel wave) =>
        story.CurrentMissionModelRx.CurrentValue is { } mission ? [.. wave.Configs.Select(group => ChooseOrReport(group, mission)).OfType<EnemyMap>()] : [];

    public void ActComplete()
    {
        foreach (var enemyClass in Enum.GetValues<EnemyClass>())
        {
            var steps = StepsOf(enemyClass);
            if (steps == 0) continue;
            var next = act.GetStrengthIndexForClass(enemyClass) + StepsPerAct;
            act.SetStrengthIndexForClass(enemyClass, next % steps);
            act.SetCycleIndexForClass(enemyClass, act.GetCycleIndexForClass(enemyClass) + next / steps);
        }
    }

    private EnemyMap? ChooseOrReport(IWaveConfig group, IStoryModeMissionModel mission)
    {
        var chosen = Choose(group, mission);
        if (chosen is null)
            faults.Handle(new KeyNotFoundException($"No enemy fits {group.Strength} {group.Class} in {mission.EnvironmentId}."), suppress: true);
        return chosen;
    }

    private EnemyMap? Choose(IWaveConfig group, IStoryModeMissionModel mission)
    {
        var steps = StepsOf(group.Class);
        if (steps == 0) return null;
        var position = act.GetStrengthIndexForClass(group.Class) + StepsInAct(mission, group);
        IEnemyVisualModel[] suitable =
        [
            .. OfClass(group.Class).Where(kind => kind.Strength.Contains(position % steps))
                .Where(kind => kind.Environments.Count == 0 || kind.Environments.Contains(mission.EnvironmentId)),
        ];
        if (suitable.Length == 0) return null;
        var lvl = position + act.GetCycleIndexForClass(group.Class) * steps + StepsAgainstVeteran;
        return new(suitable.RandomElement(chance), position % steps, lvl, group.Quantity, group.Strength.ToString());
    }

    /// <summary>Missions and assignments that go on after the story keep up with the hero, or there would be nothing left to fear.</summary>
    private int StepsAgainstVeteran => story.IsStoryTold
        ? Math.Max((int)heroes.Active.Level - LevelAtStorysEnd, 0) * StepsAfterStory / (HighestLevel - LevelAtStorysEnd)
        : 0;

    private int StepsOf(EnemyClass enemyClass) => OfClass(enemyClass).SelectMany(kind => kind.Strength).Distinct().Count();

    private IEnumerable<IEnemyVisualModel> OfClass(EnemyClass enemyClass) =>
        content.GetGeneralsGameEntities().EnemyVisualModels.Where(kind => kind.Class == enemyClass);
}
