/*
 * Remembers by instance id which rooms are complete, until Clear empties the set.
 */
namespace Brevane.Tarnwick.Progress;

/// <summary>The rooms that are done with.</summary>
internal interface IRoomProgressProvider
{
    void CompleteRoom(int roomInstanceId);

    bool IsCompleteRoom(int roomInstanceId);

    void Clear();
}

internal sealed class RoomProgressProvider : IRoomProgressProvider
{
    /// <summary>
    /// Being a set, it takes the same room twice without harm, and the lookup does not slow down as
    /// rooms are added.
    /// </summary>
    private readonly HashSet<int> _rooms = [];

    public void CompleteRoom(int roomInstanceId) => _rooms.Add(roomInstanceId);

    public bool IsCompleteRoom(int roomInstanceId) => _rooms.Contains(roomInstanceId);

    public void Clear() => _rooms.Clear();
}
