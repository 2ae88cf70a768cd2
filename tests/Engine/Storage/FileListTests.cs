/*
 * Checks that a folder is compared with the list of files stored in it, and that the first missing
 * one is named by its relative path with forward slashes.
 */
using Brevane.Engine.Storage;

namespace Brevane.Engine.Tests.Storage;

public class FileListTests
{
    [Fact]
    public void A_folder_that_was_packed_knows_what_it_lacks()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            // Without a list nothing can be missing, so a folder that was not packed passes.
            Assert.Null(FileList.FindMissing(folder.FullName));
            var kept = Path.Combine(folder.CreateSubdirectory("texts").FullName, "first.json");
            File.WriteAllText(kept, "");
            File.WriteAllLines(Path.Combine(folder.FullName, FileList.Name), ["texts/first.json"]);
            Assert.Null(FileList.FindMissing(folder.FullName));
            File.Delete(kept);
            Assert.Equal("texts/first.json", FileList.FindMissing(folder.FullName));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
