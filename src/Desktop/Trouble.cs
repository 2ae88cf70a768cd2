/*
 * Notes faults in one log in the given folder, and explains to the player in a message box why the
 * game cannot run. The Tell methods share an order: note the fault, write the log, then show the
 * box. They return afterwards, so closing the game is left to the caller.
 */
using Brevane.Engine.Desktop;
using Brevane.Engine.Storage;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Desktop;

/// <summary>Notes what goes wrong around the game, and tells the player of what ends it.</summary>
internal sealed class Trouble(string folder)
{
    /// <summary>All that happens, with the faults among it: what helps us most if a player sends it.</summary>
    public EventFile Log { get; } = new(Path.Combine(folder, "Tarnwick.log"), TimeProvider.System);

    /// <summary>For faults that the game has noted already.</summary>
    public static void Print(object source, Exception fault) => Console.Error.WriteLine($"{source}: {fault}");

    /// <summary>
    /// Only the console gets the source; the log is handed the fault alone.
    /// </summary>
    public void Note(object source, Exception fault)
    {
        Print(source, fault);
        Log.Note(fault);
    }

    public void TellWhatEndsTheGame(Exception fault)
    {
        Note("The game has ended", fault);
        // Comes before the box, whose text sends the player to this log.
        Log.Write();
        // GetBaseException digs out the innermost fault: for an AggregateException around a
        // FileNotFoundException, the player reads which file was not found.
        MessageBox.Show("Tarnwick has to close", $"""
            Something went wrong that the game cannot recover from. What was saved is safe: start it again to go on.

            {fault.GetBaseException().Message}

            More about it is noted in {Log.Place}
            """);
    }

    public void TellWhatIsMissing(string file)
    {
        // The exception is made only to be noted and is never thrown, so it has no stack trace. It
        // does not pass through Note, so this class prints nothing to the console for it.
        Log.Note(new FileNotFoundException($"The game is not complete: {file}"));
        Log.Write();
        MessageBox.Show("Tarnwick is not complete", $"""
            Files of the game are missing, such as {file}. Unpack the whole zip once more, and start the game from there.

            What you have saved is safe.
            """);
    }

    public void TellWhyThereIsNoWindow(string reason)
    {
        // The reason goes to the log as well as into the box, so a log sent in later still tells
        // it.
        Log.Note(new PlatformNotSupportedException($"There is no window: {reason}"));
        Log.Write();
        MessageBox.Show("Tarnwick cannot open its window", $"""
            The game needs a graphics card with OpenGL 3.3. What usually helps:
            - install the newest driver from the maker of the graphics card;
            - do not start the game in a remote session, but at the machine itself;
            - in a virtual machine, turn on 3D acceleration.

            {reason}

            This is also noted in {Log.Place}
            """);
    }
}
