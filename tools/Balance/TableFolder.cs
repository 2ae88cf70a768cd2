/*
 * Finds content/Json by walking up from the program until a folder with content/BALANCE.md is met,
 * then reads and replaces whole files there by table name, without the extension.
 */
namespace Brevane.Balance;

/// <summary>The tables in content/Json, wherever the tool was started.</summary>
internal sealed class TableFolder(string path)
{
    public static TableFolder Find()
    {
        // Starts where the program lies, not in the current directory. Parent is null at the root,
        // which ends the loop and leads to the exception.
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "content", "BALANCE.md"))) return new(Path.Combine(folder.FullName, "content", "Json"));
        throw new DirectoryNotFoundException("There is no folder content above the tool.");
    }

    public string Read(string table) => File.ReadAllText(FileOf(table));

    public void Write(string table, string text) => File.WriteAllText(FileOf(table), text);

    private string FileOf(string table) => Path.Combine(path, table + ".json");
}
