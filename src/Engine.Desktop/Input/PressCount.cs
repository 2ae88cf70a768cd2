using Brevane.Engine.Input;

namespace Brevane.Engine.Desktop.Input;

/// <summary>
/// Counts how often the buttons of the mouse went down, as the system tells it. The library only keeps what they are at last, and forgets a
/// click that is shorter than a frame.
/// </summary>
internal abstract class PressCount : IDisposable
{
    private readonly int[] _presses = new int[Enum.GetValues<MouseButton>().Length];

    /// <returns>None where the system has no way, or refuses it.</returns>
    public static PressCount? Open()
    {
        try
        {
            return OperatingSystem.IsLinux() ? new DisplayPresses() : OperatingSystem.IsWindows() ? new MessagePresses() : null;
        }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException or NotSupportedException)
        {
            return null;
        }
    }

    /// <summary>To be called before the buttons are asked for.</summary>
    public virtual void Look()
    {
    }

    /// <returns>How often it went down since it was last asked for.</returns>
    public int Take(MouseButton button)
    {
        ref var presses = ref _presses[(int)button];
        var taken = presses;
        presses = 0;
        return taken;
    }

    public abstract void Dispose();

    protected void Count(MouseButton button) => _presses[(int)button]++;
}
