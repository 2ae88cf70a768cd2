namespace Brevane.Tarnwick.Experiments;

/// <summary>An experiment: players are divided into groups, for which the game differs in one thing.</summary>
internal sealed record AbTestModel
{
    public string AbTestKey { get; init; } = "";

    public bool IsEnable { get; init; }

    public IReadOnlyList<AbTestGroupModel> TestGroups { get; init; } = [];
}

/// <param name="IsEnable">Whether new players come into it.</param>
/// <param name="Percentage">For whoever reads the file: the groups are drawn evenly.</param>
internal sealed record AbTestGroupModel(string GroupName, bool IsEnable = true, float Percentage = 0);
