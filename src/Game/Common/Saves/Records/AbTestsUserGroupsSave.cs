/*
 * Keeps one group name under a fixed id, null until something sets it.
 */
namespace Brevane.Tarnwick.Saves.Records;

internal sealed class AbTestsUserGroupsSave : ISave
{
    public string Id => "AbTestsUserGroups";

    public bool IsTypeJson => false;

    public string? TimeToRateUsGroupName { get; set; }
}
