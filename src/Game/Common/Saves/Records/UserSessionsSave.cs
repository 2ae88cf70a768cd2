/*
 * Wraps the session figures as one record; a load puts a new UserSessionsInfo object here, so do
 * not hold on to the old one.
 */
namespace Brevane.Tarnwick.Saves.Records;

internal sealed class UserSessionsSave : ISave
{
    public string Id => "UserSessions";

    public bool IsTypeJson => false;

    public UserSessionsInfo UserSessionsInfo { get; } = new();
}
