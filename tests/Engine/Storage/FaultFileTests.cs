/*
 * Checks the plain text file for faults: it grows from start to start, each FaultFile stops after
 * a limited number of lines, and an oversized file is moved aside. Every new FaultFile stands for
 * one start of the program.
 */
using Brevane.Engine.Storage;

namespace Brevane.Engine.Tests.Storage;

public sealed class FaultFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;

    private string File => Path.Combine(_folder, "new", "Tarnwick.log");

    [Fact]
    public void Each_start_adds_its_faults_and_ends_before_they_fill_the_disk()
    {
        new FaultFile(File, TimeProvider.System).Note("first");
        var second = new FaultFile(File, TimeProvider.System);
        for (var fault = 0; fault < 1000; fault++) second.Note($"fault {fault}");
        var lines = System.IO.File.ReadAllLines(File);
        Assert.Equal(101, lines.Length);
        Assert.EndsWith(" first", lines[0]);
        Assert.EndsWith(" fault 98", lines[99]);
        Assert.DoesNotContain("fault", lines[100]);
    }

    [Fact]
    public void A_full_file_makes_room_and_a_place_that_cannot_be_written_is_survived()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        // One character more than 1 MiB, which is enough to have the file renamed to ".old" and a
        // new one begun.
        System.IO.File.WriteAllText(File, new string('.', (1 << 20) + 1));
        new FaultFile(File, TimeProvider.System).Note("first");
        Assert.EndsWith(" first\n", System.IO.File.ReadAllText(File));
        Assert.True(System.IO.File.Exists(File + ".old"));
        new FaultFile(Path.Combine(File, "below"), TimeProvider.System).Note("nowhere");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
