/*
 * Makes the binder that decides which classes the type names in a JSON table may stand for.
 * MakeBinder collects the types of this assembly that pass IsModel and adds the short names. A
 * class outside of the models has to be let in here before a table can name it.
 */
using Brevane.Engine.Json;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Newtonsoft.Json.Serialization;

namespace Brevane.Tarnwick.Data;

/// <summary>The classes that a table may name: all models, and nothing else.</summary>
public static class DataClasses
{
    /// <summary>
    /// Compared as the start of a namespace, so Models.Quests and the like are included; renaming
    /// the namespace without this string would shut the models out.
    /// </summary>
    private const string Models = "Brevane.Tarnwick.Data.Models";

    /// <summary>What has a name of its own, because tables that are written by hand name it often.</summary>
    private static readonly Dictionary<string, Type> ShortNames = new()
    {
        ["PassSegment"] = typeof(PassSegmentGoalParameters),
        ["PlayerLvlUp"] = typeof(PlayerLvlUpGoalParameters),
        ["EnhanceItem"] = typeof(EnhanceGoalParameters),
        ["FindArtifact"] = typeof(FindArtifactGoalParameters),
        ["OpenShopChest"] = typeof(OpenShopChestGoalParameters),
        ["TakeDailyReward"] = typeof(TakeDailyRewardGoalParameters),
        ["DailyQuestsCups"] = typeof(DailyQuestsCupGoalParameters),
        ["KillAll"] = typeof(KillAllSegmentEnemiesGoalParameters),
        ["OpenSegmentRooms"] = typeof(OpenSegmentRoomsGoalParameters),
        ["KillTarget"] = typeof(KillTargetEnemyGoalParameters),
        ["FindItems"] = typeof(FindQuestItemsGoalParameters),
        ["InteractObjects"] = typeof(InteractObjectsGoalParameters),
        ["Simple"] = typeof(SimpleTutorialTrigger),
        ["OpenScreen"] = typeof(ScreenOpenTutorialTrigger),
        ["CloseScreen"] = typeof(ScreenCloseTutorialTrigger),
    };

    /// <summary>
    /// Looks through the assembly on each call, so it is better to keep the binder than to make one
    /// for each table.
    /// </summary>
    public static ISerializationBinder MakeBinder() =>
        new DataTypeBinder("Brevane.Tarnwick.Data", typeof(DataClasses).Assembly.GetTypes().Where(IsModel), ShortNames);

    /// <summary>
    /// A type without a namespace gives null, which is not true, so it stays out.
    /// HubStartParameters is let in by itself, whatever its namespace.
    /// </summary>
    private static bool IsModel(Type type) =>
        type == typeof(HubStartParameters) || type.Namespace?.StartsWith(Models, StringComparison.Ordinal) == true;
}
