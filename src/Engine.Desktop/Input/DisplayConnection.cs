using System.Runtime.InteropServices;

namespace Brevane.Engine.Desktop.Input;

/// <summary>Connections to the display of Linux beside the one of the library.</summary>
internal static partial class DisplayConnection
{
    public const string Library = "libX11.so.6";

    /// <exception cref="NotSupportedException">The display refuses it.</exception>
    public static nint Open() => OpenDisplay(0) is not 0 and var display ? display : throw new NotSupportedException();

    [LibraryImport(Library, EntryPoint = "XCloseDisplay")]
    public static partial int Close(nint display);

    [LibraryImport(Library, EntryPoint = "XDefaultRootWindow")]
    public static partial nint RootOf(nint display);

    [LibraryImport(Library, EntryPoint = "XOpenDisplay")]
    private static partial nint OpenDisplay(nint name);
}
