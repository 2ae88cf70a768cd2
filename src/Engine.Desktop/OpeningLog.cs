using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brevane.Engine.Desktop;

/// <summary>
/// Hears what the library complains about while it opens a window. If it gets none it crashes right after saying so, and takes the game
/// with it: that is the last moment to tell the player.
/// </summary>
internal static unsafe class OpeningLog
{
    private static readonly List<string> Complaints = [];
    private static Action<string>? _fail;

    /// <param name="fail">Told why there is no window. It has to end the program.</param>
    public static void Open(int width, int height, string title, Action<string>? fail)
    {
        _fail = fail;
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* text, sbyte* values)
    {
        var complaint = Logging.GetLogMessage((nint)text, (nint)values);
        Console.Error.WriteLine(complaint);
        Complaints.Add(complaint);
        if (EndsOpening(complaint)) _fail?.Invoke(string.Join('\n', Complaints));
    }

    // Other complaints, as of a pad that cannot be read, leave the window as it is.
    private static bool EndsOpening(string complaint) =>
        complaint.Contains("Failed to initialize") ||
        complaint.Contains("Error") && (complaint.Contains("GL: ") || complaint.Contains("GLX: "));
}
