using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using MouseButton = Brevane.Engine.Input.MouseButton;

namespace Brevane.Engine.Desktop.Input;

/// <summary>Reads the messages that Windows sends to the window before the library gets them.</summary>
internal sealed unsafe partial class MessagePresses : PressCount
{
    private const int Handler = -4;   // GWLP_WNDPROC

    private static MessagePresses? _open;   // Windows calls a function, not an object
    private static nint _library;

    private readonly nint _window = (nint)Raylib.GetWindowHandle();

    public MessagePresses()
    {
        _open = this;
        _library = SetWindow(_window, Handler, (nint)(delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint>)&Hear);
    }

    public override void Dispose()
    {
        _ = SetWindow(_window, Handler, _library);
        _open = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    private static nint Hear(nint window, uint message, nint word, nint value)
    {
        MouseButton? button = message switch
        {
            0x201 => MouseButton.Left,     // WM_LBUTTONDOWN
            0x204 => MouseButton.Right,
            0x207 => MouseButton.Middle,
            _ => null,
        };
        if (button is { } pressed) _open?.Count(pressed);
        return PassOn(_library, window, message, word, value);
    }

    [LibraryImport("user32.dll", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindow(nint window, int what, nint value);

    [LibraryImport("user32.dll", EntryPoint = "CallWindowProcW")]
    private static partial nint PassOn(nint handler, nint window, uint message, nint word, nint value);
}
