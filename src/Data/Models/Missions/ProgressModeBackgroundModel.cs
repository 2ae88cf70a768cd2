/*
 * Pairs an act with two background sprites, one for the story and one for assignments. The key is
 * an int, unlike the string ids of the other mission models, and is stored apart from ActIndex.
 */
namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IProgressModeBackgroundModel : IIdHolder<int>
{
    int ActIndex { get; }
    string StorySpriteName { get; }
    string AssignmentSpriteName { get; }
}

/// <summary>The pictures behind the missions of an act.</summary>
public sealed record ProgressModeBackgroundModel : IProgressModeBackgroundModel
{
    public int Id { get; init; }
    public int ActIndex { get; init; }
    public string StorySpriteName { get; init; } = "";
    public string AssignmentSpriteName { get; init; } = "";
}
