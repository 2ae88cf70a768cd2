using System.Globalization;

namespace Brevane.Engine.Storage;

/// <summary>Notes what goes wrong in a file, for whoever looks into it later. Any thread may do so.</summary>
public sealed class FaultFile(string file, TimeProvider clock)
{
    private const int MostNotes = 100;   // or a fault in each frame would fill the disk
    private const long Full = 1 << 20;

    private readonly Lock _lock = new();
    private int _notes;

    public string Path => file;

    public void Note(string text)
    {
        lock (_lock)
        {
            if (_notes == MostNotes) return;
            if (++_notes == MostNotes) text = "There is more, but it is not noted.";
            try
            {
                if (_notes == 1) MakeRoom();
                File.AppendAllText(file, string.Create(CultureInfo.InvariantCulture, $"{clock.GetLocalNow():yyyy-MM-dd HH:mm:ss} {text}\n"));
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                // There is no better place to tell it.
            }
        }
    }

    private void MakeRoom()
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(file)!);
        if (File.Exists(file) && new FileInfo(file).Length > Full) File.Move(file, file + ".old", overwrite: true);
    }
}
