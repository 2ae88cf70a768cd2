using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

/// <summary>Sets the milestones: runs to win and levels to reach, each a step beyond the one before.</summary>
internal interface IProgressQuestsService
{
    /// <summary>Fills up what the player has taken.</summary>
    void UpdateProgressQuests();
}

internal sealed class ProgressQuestsService(
    IProgressQuestsProvider quests, IGeneralGameEntitiesProvider entities, IActDataProvider acts, IStatisticProvider statistics,
    HeroesSaveContainer heroes, SignalBus signals, Random chance) : IProgressQuestsService
{
    private const int QuestsAmountPerType = 10, PlayerLvlStep = 5;
    private const string ProgressQuestSegmentModelTemplateId = "progress.quest.pass.segment",
        ProgressQuestPlayerLvlUpModelTemplateId = "progress.quest.progress.lvl.up", HeroId = HeroIdProvider.CrossbowmanBram;

    private IGeneralGameEntities Content => entities.GetGeneralsGameEntities();

    private int HeroLevel => heroes.HighestLevel;

    public void UpdateProgressQuests()
    {
        var before = quests.Quests.Count;
        for (var round = 0; round < QuestsAmountPerType; round++)
        {
            Add<PassSegmentGoalParameters>(ProgressQuestSegmentModelTemplateId, EndOfNextAct, statistics.DungeonPasses + 1);
            Add<PlayerLvlUpGoalParameters>(ProgressQuestPlayerLvlUpModelTemplateId, NextLevel, HeroLevel);
        }
        if (quests.Quests.Count > before) signals.Fire(UpdateSaveSignal.Defer);
    }

    /// <param name="next">The target after the highest so far. The last one has none.</param>
    private void Add<T>(string templateId, Func<int, int?> next, int amount) where T : IGoalModelParameters
    {
        GoalInfo[] listed = [.. quests.Quests.Select(quest => quest.CurrentGoal).OfType<GoalInfo>().Where(goal => goal.Task is T)];
        if (listed.Length >= QuestsAmountPerType || Content.DailyQuests.FirstOrDefault(model => model.Id == templateId) is not { } template) return;
        // Not only of those listed: once the last one was taken, all would begin again.
        var highest = Math.Max(quests.HighestTarget(templateId), listed.Select(goal => goal.TargetAmount).DefaultIfEmpty().Max());
        quests.NoteTarget(templateId, highest);   // saves of older versions have not noted it
        if (next(highest) is not { } target) return;
        var quest = new QuestInfo(template, chance) { Id = $"{templateId}.{target}" };
        if (quest.CurrentGoal is not { } goal) return;
        (goal.TargetAmount, goal.CurrentAmount) = (target, amount);
        quests.AddProgressQuest(quest);
        quests.NoteTarget(templateId, target);
    }

    /// <summary>Once there are no more acts, none: the same target again and again would be a reward for every run.</summary>
    private int? EndOfNextAct(int highest)
    {
        var target = acts.GetActLastSegmentIndex(acts.GetActIndex(Math.Max(highest, 1)) + 1) - 1;
        return target > highest ? target : null;
    }

    private int? NextLevel(int highest) =>
        Content.CharactersModels.Any(row => row.Id == HeroId && row.Lvl >= highest + PlayerLvlStep) ? highest + PlayerLvlStep : null;
}
