/*
 * Reads a quest or a list of quests from the save by building each one from its present model and
 * laying the saved progress over it. Texts, tasks and the set of goals therefore follow the
 * content, and only ids, amounts, the goal index and the drawn target come from the save.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Quests;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Brevane.Tarnwick.Quests;

/// <summary>Makes saved quests anew from their models, and gives them their progress. Those that an update has removed are left out.</summary>
internal sealed class QuestConverter(IGeneralGameEntitiesProvider entities, Random chance) : JsonConverter
{
    /// <summary>
    /// Writing is left to the serializer, which follows the JsonProperty marks of QuestInfo and
    /// GoalInfo.
    /// </summary>
    public override bool CanWrite => false;

    private IEnumerable<IQuestModel> Models =>
        Enumerable.Concat<IQuestModel>(entities.GetGeneralsGameEntities().DailyQuests, entities.GetGeneralsGameEntities().DungeonMissionQuestModels);

    public override bool CanConvert(Type objectType) => objectType == typeof(QuestInfo) || objectType == typeof(List<QuestInfo>);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var saved = JToken.Load(reader);
        if (objectType == typeof(QuestInfo)) return Restore(saved);
        // Restore gives null for a quest without a model, and OfType drops it.
        return saved.Select(Restore).OfType<QuestInfo>().ToList();
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();

    private QuestInfo? Restore(JToken saved)
    {
        if (saved is not JObject || Models.FirstOrDefault(model => model.Id == (string?)saved["IdModel"]) is not { } model) return null;
        var quest = new QuestInfo(model, chance) { Id = (string?)saved["Id"], CurrentGoalIndex = (int?)saved["CurrentGoalIndex"] ?? 0 };
        var goals = saved["Goals"]?.OfType<JObject>() ?? [];
        // Goals are matched by id, not by place, so reordered ones keep their progress; a goal new
        // to the model starts at zero with its freshly drawn target.
        foreach (var goal in quest.Goals) if (goals.FirstOrDefault(old => (string?)old["Id"] == goal.Id) is { } progress) goal.ApplySave(progress);
        return quest;
    }
}
