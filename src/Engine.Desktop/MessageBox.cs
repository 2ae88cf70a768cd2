using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Brevane.Engine.Desktop;

/// <summary>Tells the player something while the game has no window of its own for it.</summary>
public static partial class MessageBox
{
    private const uint Error = 0x10;

    public static void Show(string title, string text)
    {
        Console.Error.WriteLine($"{title}\n{text}");
        if (OperatingSystem.IsWindows()) ShowOnWindows(0, text, title, Error);
        else if (GameWindow.IsPossible) _ = BoxesFor(title, text).Any(Run);
    }

    // No box is sure to be there on Linux, so one after the other is tried. All take the text as it is, not as a command.
    private static string[][] BoxesFor(string title, string text) => OperatingSystem.IsMacOS()
        ? [["osascript", "-e", "on run {title, text}", "-e", "display alert title message text as critical", "-e", "end run", title, text]]
        :
        [
            ["zenity", "--error", "--no-markup", "--title", title, "--text", text],
            ["kdialog", "--title", title, "--error", text],
            ["xmessage", "-center", "-title", title, text],
        ];

    private static bool Run(string[] command)
    {
        try
        {
            using var box = Process.Start(command[0], command[1..]);
            box.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;   // it is not installed
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowOnWindows(nint owner, string text, string title, uint kind);
}
