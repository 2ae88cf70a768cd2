namespace Brevane.Tarnwick.Signals;

/// <summary>The player has entered the game, for the first time in this process.</summary>
public sealed record StartGameSignal;

/// <summary>A run begins, or goes on from the save.</summary>
public sealed record StartSegmentSignal(bool FromSave);

/// <summary>A floor is there, and the hero on it.</summary>
public sealed record StartLevelSignal;

public sealed record EnterFirstRoomSignal(int RoomInstanceId);

public sealed record ExitGateCollisionSignal;

public sealed record MoveToHubSignal
{
    public static readonly MoveToHubSignal Default = new();
}
