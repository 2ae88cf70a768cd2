using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Toolkit;

namespace Brevane.ContentCheck;

internal static class Rows
{
    public static IEnumerable<string> Ids<T>(IEnumerable<T> rows) where T : IIdHolder<string> => rows.Select(row => row.Id);

    /// <summary>The rows that name an id which the other table does not have.</summary>
    public static IEnumerable<string> Unknown<T>(IEnumerable<T> rows, Func<T, IEnumerable<string>> named, IEnumerable<IIdHolder<string>> table)
        where T : IIdHolder<string>
    {
        var known = Ids(table).ToHashSet();
        return rows.SelectMany(row => named(row).Where(id => !known.Contains(id)).Select(id => $"{row.Id}: {id}"));
    }

    /// <summary>The runs of the story and all assignments.</summary>
    public static IEnumerable<IDungeonMissionModel> Runs(GameContent content) =>
        content.Level.DungeonMissionModels.Concat(content.Level.StoryModeQuestsModels);
}
