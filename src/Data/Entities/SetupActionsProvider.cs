using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

public interface ISetupActionsProvider
{
    /// <summary>The changes that give an entity the values of its kind, or null for an unknown one.</summary>
    IReadOnlyList<SetupAction>? TryGetSetupActions(string id);

    /// <summary>What wearing this artifact changes, or null for one that changes only shots.</summary>
    Wearable? TryGetWearable(string id);
}

/// <summary>The balance of the level, as far as it stands in code: which values an entity gets, by its kind.</summary>
public sealed class SetupActionsProvider : ISetupActionsProvider
{
    private static readonly Dictionary<string, SetupAction[]> Rows =
        EnemyKinds.All.SelectMany(kind => kind.Rows).Concat(AmmoRows.All).Concat(ItemRows.All).ToDictionary();

    public static IEnumerable<string> Ids => Rows.Keys;

    public IReadOnlyList<SetupAction>? TryGetSetupActions(string id) => Rows.GetValueOrDefault(id);

    public Wearable? TryGetWearable(string id) => ItemRows.Artifacts.GetValueOrDefault(id);
}
