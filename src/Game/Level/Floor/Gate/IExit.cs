using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.Rooms;

/// <summary>A door between a room and a corridor.</summary>
internal interface IExit
{
    ExitType ExitType { get; }

    bool IsClosed { get; }

    void Open();

    void Close();
}
