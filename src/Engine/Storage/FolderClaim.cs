namespace Brevane.Engine.Storage;

/// <summary>Keeps a folder for one program at a time. The claim ends with the program, however that ends.</summary>
public sealed class FolderClaim : IDisposable
{
    private readonly FileStream? _lock;

    public FolderClaim(string folder)
    {
        var file = Path.Combine(folder, "lock");
        try
        {
            Directory.CreateDirectory(folder);
            _lock = new(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException) when (File.Exists(file))
        {
            IsTaken = true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be kept, nothing can be lost by two.
        }
    }

    /// <summary>Whether another program has it.</summary>
    public bool IsTaken { get; }

    public void Dispose() => _lock?.Dispose();
}
