namespace Brevane.Engine.Storage;

/// <summary>The names of all files that a folder came with, written beside them as it was packed.</summary>
public static class FileList
{
    public const string Name = "files.txt";

    /// <returns>The first one that is not there. None in a folder that was never packed.</returns>
    public static string? FindMissing(string folder) =>
        Path.Combine(folder, Name) is var list && File.Exists(list) ? File.ReadLines(list).FirstOrDefault(file => !File.Exists(Path.Combine(folder, file))) : null;
}
