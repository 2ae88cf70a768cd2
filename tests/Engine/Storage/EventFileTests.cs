/*
 * Checks the log file that keeps one JSON object per line. Note makes a new EventFile for every
 * event, as if the program had started again, so whatever the tests find together in the file was
 * appended across starts. A fixed clock makes the lines comparable as whole texts, and each test
 * has a temporary folder that Dispose deletes.
 */
using Brevane.Engine.Storage;

namespace Brevane.Engine.Tests.Storage;

public sealed class EventFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;

    /// <summary>
    /// The folder "new" does not exist at first, so writing has to create it.
    /// </summary>
    private string File => Path.Combine(_folder, "new", "Tarnwick.log");

    [Fact]
    public void Each_start_adds_its_events_with_all_their_fields()
    {
        Note("First", new() { ["share"] = .5f, ["isDone"] = true, ["count"] = 3u, ["paid"] = new Dictionary<string, int> { ["Soft"] = 7 } });
        Note("Second", []);
        var lines = System.IO.File.ReadAllLines(File);
        Assert.Equal("""{"time":"2026-01-01T10:00:00Z","event":"First","share":0.5,"isDone":true,"count":3,"paid":{"Soft":7}}""", lines[0]);
        Assert.Equal("""{"time":"2026-01-01T10:00:00Z","event":"Second"}""", lines[1]);
    }

    /// <summary>
    /// The user's home folder, put in for {0}, becomes "~", and other absolute paths shrink to the
    /// file name, even with a space inside. The last row guards the other side: slashes within
    /// names, fractions and "and/or" are no paths and stay.
    /// </summary>
    [Theory]
    [InlineData("Access to the path '{0}/Tarnwick/Game.save' is denied.", "Access to the path '~/Tarnwick/Game.save' is denied.")]
    [InlineData("Could not find '/media/bob smith/Games/Tarnwick/art.bin'.", "Could not find 'art.bin'.")]
    [InlineData(@"Could not find 'D:\Users\Bob Smith\Tarnwick\art.bin'.", "Could not find 'art.bin'.")]
    [InlineData("at Game.Step() in /build/bob/src/Game.cs:line 5", "at Game.Step() in Game.cs:line 5")]
    [InlineData("Nothing draws Prefabs/Ammo/FireAmmo: 3/4 and/or none", "Nothing draws Prefabs/Ammo/FireAmmo: 3/4 and/or none")]
    public void A_text_keeps_no_path_in_which_the_players_name_may_be(string text, string noted)
    {
        Note("Exception", new() { ["message"] = string.Format(text, Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)) });
        Assert.Contains($"\"message\":\"{noted}\"", System.IO.File.ReadAllText(File));
    }

    [Fact]
    public void A_full_file_keeps_the_newer_half_and_one_of_an_older_version_goes()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        // This line does not begin with "{" as an event does, and it must be gone at the end.
        System.IO.File.WriteAllText(File, "2026-12-24 Preferences: /home/bob is full\n");
        // Each event is a little over 2 MiB (2 << 20 characters), and of the three only the last,
        // number 2, is left.
        for (var number = 0; number < 3; number++) Note($"{number}", new() { ["long"] = new string('.', 2 << 20) });
        var lines = System.IO.File.ReadAllLines(File);
        Assert.Contains("\"event\":\"2\"", Assert.Single(lines));
        Assert.StartsWith("{", lines[0]);
    }

    [Fact]
    public void A_place_that_cannot_be_written_is_survived()
    {
        Note("First", []);
        // The log path from the first note is a file, so no folder can be made there; the test
        // passes if nothing is thrown.
        var log = new EventFile(Path.Combine(File, "below"), TimeProvider.System);
        log.Note("Nowhere", new Dictionary<string, object>());
        log.Write();
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private void Note(string name, Dictionary<string, object> fields)
    {
        var log = new EventFile(File, new Noon());
        log.Note(name, fields);
        log.Write();
    }

    private sealed class Noon : TimeProvider
    {
        /// <summary>
        /// Noon at two hours ahead of UTC is 10:00Z, the time expected in the lines.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => new(2026, 1, 1, 12, 0, 0, TimeSpan.FromHours(2));
    }
}
