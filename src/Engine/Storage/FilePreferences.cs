using System.Security.Cryptography;
using System.Text;

namespace Brevane.Engine.Storage;

/// <summary>
/// Keeps each text in a file of its own, with the one before it as a backup. A file begins with a seal by which half-written and
/// damaged ones are known. Whatever goes wrong is reported, and the game goes on.
/// </summary>
/// <param name="report">Told of each fault.</param>
public sealed class FilePreferences(string folder, Action<Exception> report) : IPreferences
{
    private const int SealLength = 65;   // with the end of its line

    /// <summary>What could not be written yet, as on a full disk. Until the program ends it is as good as kept.</summary>
    private readonly Dictionary<string, string> _unwritten = [];

    /// <summary>The user's own place for what programs keep.</summary>
    public static string FolderOf(string game) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), game);

    public string? Read(string key)
    {
        if (_unwritten.TryGetValue(key, out var unwritten)) return unwritten;
        foreach (var file in CopiesOf(key))
            if (Unseal(file) is { } text) return text;
        return File.Exists(FileOf(key)) ? Remains(FileOf(key)) : null;
    }

    public bool Write(string key, string text)
    {
        var (file, next) = (FileOf(key), NextOf(key));
        try
        {
            Directory.CreateDirectory(folder);
            // The last writing ended between its two moves, so this is the newest there is.
            if (!File.Exists(file) && Unseal(next) is not null) File.Move(next, file);
            using (var stream = new FileStream(next, FileMode.Create, FileAccess.Write))
            {
                stream.Write(Encoding.UTF8.GetBytes(Seal(text)));
                stream.Flush(flushToDisk: true);
            }
            // A damaged file must not take the place of a good backup, but somebody may still save something from it.
            if (File.Exists(file)) File.Move(file, Unseal(file) is null ? file + ".damaged" : BackupOf(key), overwrite: true);
            File.Move(next, file, overwrite: true);
            _unwritten.Remove(key);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            _unwritten[key] = text;
            report(fault);
            return false;
        }
    }

    public bool SetAside(string key, string newKey)
    {
        if (_unwritten.Remove(key, out var unwritten)) return _unwritten.TryAdd(newKey, unwritten);
        try
        {
            File.Move(CopiesOf(key).FirstOrDefault(file => Unseal(file) is not null, FileOf(key)), FileOf(newKey));
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            report(fault);
            return false;
        }
    }

    private string FileOf(string key) => Path.Combine(folder, key + ".save");

    private string NextOf(string key) => FileOf(key) + ".new";

    private string BackupOf(string key) => Path.Combine(folder, key + ".backup");

    /// <summary>The newest first.</summary>
    private string[] CopiesOf(string key) => [FileOf(key), NextOf(key), BackupOf(key)];

    /// <summary>The text of a file, or null if there is none or it is damaged.</summary>
    private string? Unseal(string file)
    {
        try
        {
            if (!File.Exists(file)) return null;
            var sealedText = File.ReadAllText(file);
            if (sealedText.Length >= SealLength && sealedText[SealLength..] is var text && Seal(text) == sealedText) return text;
            report(new InvalidDataException($"{file} is damaged."));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            report(fault);
        }
        return null;
    }

    /// <summary>The damaged file as it is, with its seal, so nobody takes it for a good one.</summary>
    private static string? Remains(string file)
    {
        try
        {
            return File.ReadAllText(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;   // told already
        }
    }

    private static string Seal(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text))) + "\n" + text;
}
