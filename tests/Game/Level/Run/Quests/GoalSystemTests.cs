using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tests.Quests;

/// <summary>What happens in a run, told by its signals, and what of it each kind of goal counts.</summary>
public sealed class GoalSystemTests : IDisposable
{
    private readonly GameHost _game = new(machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });

    public static TheoryData<IGoalModelParameters, int> Goals => new()
    {
        { new PassSegmentGoalParameters { Any = true }, 1 },
        { new PassSegmentGoalParameters(), 1 },
        { new FindArtifactGoalParameters(), 1 },
        { new OpenSegmentRoomsGoalParameters(), 2 },
        { new KillTargetEnemyGoalParameters { Any = true }, 2 },
        { new KillTargetEnemyGoalParameters { TargetEnemyId = "rat" }, 1 },
        { new KillTargetEnemyGoalParameters { TargetEnemyType = EnemyType.Boss, TargetEnemyId = "lord" }, 1 },
        { new KillTargetEnemyGoalParameters(), 0 },
        { new FindQuestItemsGoalParameters { QuestSearchTargets = [new QuestSearchTarget { Id = "book" }] }, 1 },
        { new FindQuestItemsGoalParameters { QuestSearchTargets = [new QuestSearchTarget { Id = "ring" }] }, 0 },
        { new FindQuestItemsGoalParameters { Any = true }, 1 },
        { new InteractObjectsGoalParameters { NeedDestroy = true, QuestInteractiveObjects = [new QuestInteractiveObjectModel { Id = "idol" }] }, 1 },
        { new InteractObjectsGoalParameters { QuestInteractiveObjects = [new QuestInteractiveObjectModel { Id = "idol" }] }, 0 },
        { new EnhanceGoalParameters(), 0 },
    };

    public void Dispose() => _game.Dispose();

    [Theory]
    [MemberData(nameof(Goals))]
    public void A_goal_counts_what_it_is_about_in_every_quest_that_is_open(IGoalModelParameters task, int expected)
    {
        Get<ISaveManager>().TryLoad();
        var model = new DailyQuestModel { Id = "quest", Goals = [new GoalModel { ParentQuest = "quest", Step = 1, TargetAmount = 5, GoalParameters = task }] };
        QuestInfo[] quests = [new(model, new(1)), new(model, new(1)), new(model, new(1))];
        Get<IDailyQuestsProvider>().AddDailyQuests([quests[0]]);
        Get<IProgressQuestsProvider>().AddProgressQuest(quests[1]);
        Get<IDungeonMissionQuestsProvider>().AddQuest(quests[2]);

        var (entities, progress) = (Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities(), Get<ILevelProgressProvider>());
        var visual = entities.EnemyVisualModels.First(enemy => enemy.EnemyType == EnemyType.Simple);
        Fire(new EnemyDieSignal(1, new EnemyTestBalanceModel { Id = "rat" }, visual));
        Fire(new EnemyDieSignal(2, new EnemyTestBalanceModel { Id = "lord" }, entities.EnemyVisualModels.First(enemy => enemy.EnemyType == EnemyType.Boss)));
        progress.RoomOpened();
        progress.RoomOpened();
        Fire(new TakeArtifactSignal());
        Fire(new TakeQuestItemSignal("book"));
        Fire(new InteractQuestObjectSignal("idol", IsDestroyed: true));
        Fire(new EndSegmentSignal());

        Assert.All(quests, quest => Assert.Equal(expected, quest.CurrentGoal!.CurrentAmount));
    }

    private void Fire(object signal) => _game.Scene.Signals.Fire(signal);

    private T Get<T>() => _game.Get<T>();
}
