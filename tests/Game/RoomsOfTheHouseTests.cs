using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Brevane.Tarnwick.Tests;

/// <summary>Common serves Hub and Level, and knows neither; these two know nothing of each other.</summary>
public partial class RoomsOfTheHouseTests
{
    private static readonly string[] Rooms = ["Common", "Hub", "Level"];

    [Fact]
    public void Hub_and_level_meet_only_in_what_is_common()
    {
        var files = Rooms.SelectMany(room => Directory.GetFiles(Path.Combine(Source(), room), "*.cs", SearchOption.AllDirectories)
            .Select(file => (Room: room, File: file, Code: NoCode().Replace(File.ReadAllText(file), "")))).ToList();
        var homes = files.SelectMany(file => Declared().Matches(file.Code).Select(type => (Type: type.Groups[1].Value, file.Room)))
            .ToLookup(home => home.Type, home => home.Room);
        var strangers = from file in files
                        let properties = Property().Matches(file.Code).Select(match => match.Groups[2].Value)
                        from word in Name().Matches(file.Code).Select(match => match.Value).Except(properties)
                        where homes.Contains(word) && !homes[word].Contains(file.Room) && !homes[word].Contains("Common")
                        select $"{Path.GetFileName(file.File)} in {file.Room} knows {word}";
        Assert.Empty(strangers);
    }

    /// <summary>Whoever looks for something begins there.</summary>
    [Fact]
    public void The_guide_names_every_room_and_every_door()
    {
        var guide = File.ReadAllText(Path.Combine(Source(), "README.md"));
        var folders = Directory.GetDirectories(Path.Combine(Source(), "Level")).Select(folder => Path.GetFileName(folder)).Concat(Rooms);
        Assert.Equal(folders.Order(), Row().Matches(guide).SelectMany(row => Word().Matches(row.Value)).Select(word => word.Value).Order());
    }

    private static string Source([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../src/Game");

    [GeneratedRegex("""//[^\n]*|"(?:\\.|[^"\\])*"(?!")""")]
    private static partial Regex NoCode();

    [GeneratedRegex(@"^(?:\w+ )*(?:class|struct|interface|enum|record(?: struct| class)?) ([A-Z]\w+)", RegexOptions.Multiline)]
    private static partial Regex Declared();

    /// <summary>Its name says nothing of a class that is called the same, unless it is of that class.</summary>
    [GeneratedRegex(@"\b(\w+)[\]>?]* (?!\1\b)([A-Z]\w+) (?:\{ (?:get|set|init|private)|=>)")]
    private static partial Regex Property();

    [GeneratedRegex("^\\| `[^|]*", RegexOptions.Multiline)]
    private static partial Regex Row();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    [GeneratedRegex(@"(?<!\.)\b[A-Z]\w+\b")]
    private static partial Regex Name();
}
