using System.Diagnostics;

namespace Brevane.Engine.Desktop;

/// <summary>The program with which the player reads pages and writes mails.</summary>
public static class Browser
{
    private static string Opener => OperatingSystem.IsWindows() ? "explorer" : OperatingSystem.IsMacOS() ? "open" : "xdg-open";

    // Not through a shell, which would read parts of an address as commands.
    public static void Open(Uri address) => Process.Start(new ProcessStartInfo(Opener, [address.AbsoluteUri]))?.Dispose();
}
