using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Community;

/// <summary>Divides the players by whether and when they are asked for a rating.</summary>
internal interface ITimeToRateUsAbTestService
{
    /// <summary>Decided when it is first asked for, and the same for ever.</summary>
    string UserGroupName { get; }
}

internal sealed class TimeToRateUsAbTestService(AbTestsUserGroupsSave save, IUserSessionsProvider sessions) : ITimeToRateUsAbTestService
{
    public const string AfterMission = "RateUsAfterMissionABTestGroup", Never = "OriginGroup";

    public string UserGroupName
    {
        get
        {
            if (string.IsNullOrEmpty(save.TimeToRateUsGroupName)) save.TimeToRateUsGroupName = IsNewPlayer ? AfterMission : Never;
            return save.TimeToRateUsGroupName;
        }
    }

    private bool IsNewPlayer => sessions.UserSessionsInfo.SessionId == 0;
}
