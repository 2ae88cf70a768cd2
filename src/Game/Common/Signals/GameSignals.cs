namespace Brevane.Tarnwick.Signals;

/// <summary>The player has entered the game, for the first time in this process.</summary>
internal sealed record StartGameSignal;

/// <summary>A run begins, or goes on from the save.</summary>
internal sealed record StartSegmentSignal(bool FromSave);

/// <summary>A floor is there, and the hero on it.</summary>
internal sealed record StartLevelSignal;

internal sealed record EnterFirstRoomSignal(int RoomInstanceId);

internal sealed record ExitGateCollisionSignal;

internal sealed record MoveToHubSignal
{
    public static readonly MoveToHubSignal Default = new();
}
