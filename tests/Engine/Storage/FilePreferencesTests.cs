/*
 * Checks that a saved text survives damage, interrupted writing and places that cannot be written.
 * A text lies in Game.save and the one before it in a backup, to which Read turns when the newer
 * file is missing or damaged. The tests bring about each state by changing the files themselves.
 * Where they read through a new FilePreferences, the answer has to come from the disk and not from
 * what the first instance may remember. Faults that the class reports are gathered in _faults.
 */
using Brevane.Engine.Storage;

namespace Brevane.Engine.Tests.Storage;

public sealed class FilePreferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;
    private readonly List<Exception> _faults = [];
    private readonly FilePreferences _preferences;

    public FilePreferencesTests() => _preferences = new(_folder, _faults.Add);

    private string File => Path.Combine(_folder, "Game.save");

    [Fact]
    public void What_is_kept_is_there_at_the_next_start()
    {
        Assert.True(_preferences.Write("Game", "Привет\n{}"));
        Assert.Equal("Привет\n{}", new FilePreferences(_folder, _faults.Add).Read("Game"));
        Assert.Null(_preferences.Read("Language"));
        Assert.Empty(_faults);
    }

    [Fact]
    public void A_file_cut_off_or_changed_anywhere_gives_way_to_its_backup_and_never_costs_it()
    {
        _preferences.Write("Game", "first");
        _preferences.Write("Game", "second");
        var whole = System.IO.File.ReadAllBytes(File);
        // Each byte gets its turn: the file is cut off before it, down to an empty file at place
        // 0, and then has the lowest bit of that byte flipped. Both must be noticed, whatever part
        // of the file is hit.
        for (var place = 0; place < whole.Length; place++)
        {
            System.IO.File.WriteAllBytes(File, whole[..place]);
            Assert.Equal("first", _preferences.Read("Game"));
            var changed = whole.ToArray();
            changed[place] ^= 1;
            System.IO.File.WriteAllBytes(File, changed);
            Assert.Equal("first", _preferences.Read("Game"));
        }
        // The file is still damaged from the last round. Had this write moved it over the backup,
        // "first" would be lost and the read below would find nothing good.
        Assert.True(_preferences.Write("Game", "third"));
        System.IO.File.Delete(File);
        Assert.Equal("first", _preferences.Read("Game"));
    }

    [Fact]
    public void Writing_may_end_at_any_moment()
    {
        _preferences.Write("Game", "first");
        // This is the state in which the old file has been moved away and the new one has not yet
        // taken its name; the text is then found under ".new".
        System.IO.File.Move(File, File + ".new");      // between the two moves
        Assert.Equal("first", _preferences.Read("Game"));
        _preferences.Write("Game", "first again");
        System.IO.File.Delete(File);
        Assert.Equal("first", _preferences.Read("Game"));   // writing has not used up the only copy
        // A damaged file is not thrown away by the next write but kept under ".damaged".
        System.IO.File.WriteAllText(File, "damaged");
        _preferences.Write("Game", "second");
        Assert.Equal(("second", "damaged"), (_preferences.Read("Game"), System.IO.File.ReadAllText(File + ".damaged")));
    }

    [Fact]
    public void What_cannot_take_the_place_of_the_last_text_is_read_before_it()
    {
        _preferences.Write("Game", "first");
        // A folder with something in it blocks the backup's name, so the old text cannot go there.
        // Writing must succeed all the same, and the newest text must win over any that was left
        // elsewhere.
        Directory.CreateDirectory(Path.Combine(_folder, "Game.backup", "full"));   // no file can be moved there
        Assert.True(_preferences.Write("Game", "second"));
        Assert.True(_preferences.Write("Game", "third"));
        Assert.Equal("third", new FilePreferences(_folder, _faults.Add).Read("Game"));
        // Once the way is free again, the next write must not be hidden behind a text left from
        // the blocked time.
        Directory.Delete(Path.Combine(_folder, "Game.backup"), recursive: true);
        _preferences.Write("Game", "fourth");
        Assert.Equal("fourth", new FilePreferences(_folder, _faults.Add).Read("Game"));
    }

    [Fact]
    public void What_is_set_aside_is_kept_and_the_copy_before_it_comes_to_light()
    {
        _preferences.Write("Game", "first");
        _preferences.Write("Game", "second");
        // "second" moves to the name Old, and the backup "first" becomes the text of Game.
        Assert.True(_preferences.SetAside("Game", "Old"));
        Assert.Equal(("first", "second"), (_preferences.Read("Game"), _preferences.Read("Old")));
        // Old is taken by now, so the call refuses and changes nothing; under the free name Older
        // it works and leaves Game empty.
        Assert.False(_preferences.SetAside("Game", "Old"));
        Assert.True(_preferences.SetAside("Game", "Older"));
        Assert.Null(_preferences.Read("Game"));
    }

    [Fact]
    public void A_place_that_cannot_be_written_is_told_and_survived()
    {
        // The folder's parent is about to become a file, so the folder cannot be created until
        // that file is deleted.
        var blocked = new FilePreferences(Path.Combine(File, "below"), _faults.Add);
        System.IO.File.WriteAllText(File, "a file, not a folder");
        Assert.False(blocked.Write("Game", "text"));
        Assert.Equal("text", blocked.Read("Game"));   // the next scene needs it
        // One fault for the failed write; the read that follows is answered without another.
        Assert.Single(_faults);

        System.IO.File.Delete(File);
        Assert.True(blocked.Write("Game", "more"));
        Assert.Equal("more", blocked.Read("Game"));
    }

    [Fact]
    public async Task What_is_written_soon_can_be_read_at_once_and_the_last_of_many_is_kept()
    {
        // ToArray starts all twenty writes before the read, since Select alone would start none.
        // The read must then give the last text, even if it is not on the disk yet.
        var writing = Enumerable.Range(0, 20).Select(number => _preferences.WriteSoon("Game", new($"{number}"))).ToArray();
        Assert.Equal("19", _preferences.Read("Game"));
        // Writes that a later one has overtaken also count as successful.
        Assert.All(await Task.WhenAll(writing), Assert.True);
        Assert.Equal("19", new FilePreferences(_folder, _faults.Add).Read("Game"));
        Assert.Empty(_faults);
    }

    [Fact]
    public void A_text_that_cannot_be_opened_is_not_taken_for_none_nor_for_the_one_before_it()
    {
        _preferences.Write("Game", "first");
        _preferences.Write("Game", "second");
        using (new FileStream(File, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Equal(new Kept(KeptState.Held), _preferences.Find("Game"));
        Assert.Equal(new Kept(KeptState.Whole, "second"), _preferences.Find("Game"));
        Assert.Equal("first", _preferences.ReadEarlier("Game"));
    }

    [Fact]
    public void A_folder_belongs_to_one_program_until_that_ends()
    {
        using (var first = new FolderClaim(_folder))
        {
            // The second claim ends with this block, before the first, so the third finds the
            // folder free.
            using var second = new FolderClaim(_folder);
            Assert.Equal((false, true), (first.IsTaken, second.IsTaken));
        }
        using var third = new FolderClaim(_folder);
        Assert.False(third.IsTaken);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
