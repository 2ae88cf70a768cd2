using System.Runtime.InteropServices;
using Raylib_cs;
using MouseButton = Brevane.Engine.Input.MouseButton;

namespace Brevane.Engine.Desktop.Input;

/// <summary>Asks the display itself, on a connection of its own, since only one may hear the clicks of a window.</summary>
internal sealed unsafe partial class DisplayPresses : PressCount
{
    private const string Devices = "libXi.so.6";

    private const int AllPointers = 1, ForeignEvent = 35, ButtonWentDown = 15;   // XIAllMasterDevices, GenericEvent, XI_RawButtonPress

    private readonly nint _display = DisplayConnection.Open();

    public DisplayPresses()
    {
        // From version 2.1 on, clicks are also told of while a window holds the pointer.
        var (major, minor, wanted) = (2, 1, 1 << ButtonWentDown);
        var mask = new EventMask { Device = AllPointers, Length = sizeof(int), Mask = &wanted };
        if (QueryVersion(_display, ref major, ref minor) == 0 && SelectEvents(_display, DisplayConnection.RootOf(_display), ref mask, 1) == 0) return;
        Dispose();
        throw new NotSupportedException();
    }

    public override void Look()
    {
        while (Pending(_display) > 0)
        {
            NextEvent(_display, out var happened);
            if (happened.Type != ForeignEvent || GetEventData(_display, ref happened) == 0) continue;
            // The display tells of all clicks, also of those beside the window.
            if (happened.Kind == ButtonWentDown && Raylib.IsCursorOnScreen() && ButtonOf(happened.Data->Button) is { } button) Count(button);
            FreeEventData(_display, ref happened);
        }
    }

    public override void Dispose() => _ = DisplayConnection.Close(_display);

    private static MouseButton? ButtonOf(int number) => number switch
    {
        1 => MouseButton.Left,
        2 => MouseButton.Middle,
        3 => MouseButton.Right,
        _ => null,   // the wheel
    };

    [LibraryImport(DisplayConnection.Library, EntryPoint = "XPending")]
    private static partial int Pending(nint display);

    [LibraryImport(DisplayConnection.Library, EntryPoint = "XNextEvent")]
    private static partial int NextEvent(nint display, out DisplayEvent happened);

    [LibraryImport(DisplayConnection.Library, EntryPoint = "XGetEventData")]
    private static partial int GetEventData(nint display, ref DisplayEvent happened);

    [LibraryImport(DisplayConnection.Library, EntryPoint = "XFreeEventData")]
    private static partial void FreeEventData(nint display, ref DisplayEvent happened);

    [LibraryImport(Devices, EntryPoint = "XIQueryVersion")]
    private static partial int QueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport(Devices, EntryPoint = "XISelectEvents")]
    private static partial int SelectEvents(nint display, nint window, ref EventMask masks, int count);

    private struct EventMask
    {
        public int Device, Length;
        public int* Mask;
    }

    [StructLayout(LayoutKind.Explicit, Size = 24 * 8)]
    private struct DisplayEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public RawEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct RawEvent
    {
        [FieldOffset(56)] public int Button;
    }
}
