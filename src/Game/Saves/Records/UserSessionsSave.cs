namespace Brevane.Tarnwick.Saves.Records;

public sealed class UserSessionsSave : ISave
{
    public string Id => "UserSessions";

    public bool IsTypeJson => false;

    public UserSessionsInfo UserSessionsInfo { get; } = new();
}
