/*
 * Helpers for file names and paths on top of the platform's own calls.
 */
using System.Text.RegularExpressions;

namespace Brevane.Toolkit;

public static class FileExtensions
{
    /// <summary>
    /// The set of characters comes from the platform the game runs on. Escape keeps a backslash
    /// among them from acting as regex syntax.
    /// </summary>
    private static readonly Regex IllegalFileNameSymbolsRegex =
        new($"[{Regex.Escape(string.Concat(Path.GetInvalidFileNameChars().Union(Path.GetInvalidPathChars())))}]");

    /// <summary>
    /// Missing parents are made too, and a directory that exists is no error.
    /// </summary>
    public static void CreateDirectoryIfMissing(string path) => Directory.CreateDirectory(path);

    /// <summary>Makes a name that the platform allows for a file.</summary>
    public static string CleanFileName(string? fileName, string replacement = "") =>
        fileName.IsNullOrWhiteSpace() ? "" : IllegalFileNameSymbolsRegex.Replace(fileName, replacement);

    public static bool IsFileExist(string? path) => File.Exists(path);
}
