/*
 * Sorts a player into one of three groups for the rating question. The first read of UserGroupName
 * lets ChooseGroup decide and writes the name to the save; later reads return what is stored
 * there. The test comes from the remote config, or else from a built-in one that is enabled and
 * lists only AfterMission.
 */
using Brevane.Tarnwick.Experiments;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Community;

/// <summary>Divides the players by whether and when they are asked for a rating.</summary>
internal interface ITimeToRateUsAbTestService
{
    bool IsEnabled { get; }

    /// <summary>Decided when it is first asked for, and the same for ever.</summary>
    string UserGroupName { get; }
}

internal sealed class TimeToRateUsAbTestService(
    AbTestsUserGroupsSave save, IUserSessionsProvider sessions, RemoteConfigInitializer config, Random chance) : ITimeToRateUsAbTestService
{
    public const string AfterMission = "RateUsAfterMissionABTestGroup";

    private const string TestName = "TimeToRateABTestKey", Never = "OriginGroup", AfterTutor = "RateUsAfterTutorABTestGroup";

    private static readonly string[] Groups = [Never, AfterTutor, AfterMission];

    private readonly AbTestModel _test = config.Find(TestName) ?? new() { AbTestKey = TestName, IsEnable = true, TestGroups = [new(AfterMission)] };

    public bool IsEnabled => _test.IsEnable;

    public string UserGroupName
    {
        get
        {
            if (string.IsNullOrEmpty(save.TimeToRateUsGroupName)) save.TimeToRateUsGroupName = ChooseGroup();
            return save.TimeToRateUsGroupName;
        }
    }

    private string ChooseGroup()
    {
        // Only session 0 counts as new. If the group is first read in a later session, the player
        // gets Never, and keeps it.
        var isNewPlayer = sessions.UserSessionsInfo.SessionId == 0;
        if (!isNewPlayer) return Never;
        // Drops disabled groups and names that Groups does not know. If two are left, chance picks
        // between them; if none is left, it picks from all of Groups.
        string[] open = [.. Groups.Intersect(_test.TestGroups.Where(group => group.IsEnable).Select(group => group.GroupName))];
        return open switch
        {
            [] => Groups.RandomElement(chance),
            [var only] => only,
            _ => open.RandomElement(chance),
        };
    }
}
