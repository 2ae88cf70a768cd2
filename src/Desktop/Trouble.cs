using Brevane.Engine.Desktop;
using Brevane.Engine.Storage;

namespace Brevane.Tarnwick.Desktop;

/// <summary>Notes all faults beside the saves, and tells the player of those that end the game.</summary>
internal sealed class Trouble(string folder)
{
    private readonly FaultFile _file = new(Path.Combine(folder, "Tarnwick.log"), TimeProvider.System);

    public void Note(object source, Exception fault)
    {
        Console.Error.WriteLine($"{source}: {fault}");
        _file.Note($"{source}: {fault}");
    }

    public void TellWhatEndsTheGame(Exception fault)
    {
        Note("The game has ended", fault);
        MessageBox.Show("Tarnwick has to close", $"""
            Something went wrong that the game cannot recover from. What was saved is safe: start it again to go on.

            {fault.GetBaseException().Message}

            More about it is noted in {_file.Path}
            """);
    }

    public void TellWhyThereIsNoWindow(string reason)
    {
        _file.Note($"There is no window: {reason}");
        MessageBox.Show("Tarnwick cannot open its window", $"""
            The game needs a graphics card with OpenGL 3.3. What usually helps:
            - install the newest driver from the maker of the graphics card;
            - do not start the game in a remote session, but at the machine itself;
            - in a virtual machine, turn on 3D acceleration.

            {reason}

            This is also noted in {_file.Path}
            """);
    }
}
