/*
 * Loads the tables, texts, art, sounds, room plans and screens from one content folder and holds
 * them for the rules to query. The constructor does the loading in a fixed order, as the hub and
 * level tables build on the built-in entities. It hands itself to the readers as their exception
 * handler, so a fault they report lands in a list and loading goes on. Files that are read
 * directly, such as the screens and the rooms, have no such net and throw. Strings in the compiled
 * assemblies are read as well, to find the text keys that code uses.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Settings;
using Brevane.Toolkit;
using Brevane.Toolkit.Json;
using Brevane.Toolkit.Resources;
using Newtonsoft.Json.Linq;

namespace Brevane.ContentCheck;

/// <summary>Everything that the game knows, read as the game reads it.</summary>
public sealed class GameContent : IExceptionHandler
{
    /// <summary>
    /// Filled through Handle while the constructor is still running, so it has to be set by an
    /// initializer and not in the constructor body.
    /// </summary>
    private readonly List<string> _faults = [];

    /// <param name="folder">By default what has been baked for the game.</param>
    public GameContent(string? folder = null)
    {
        folder ??= GameHost.ContentFolder;
        var helper = new ResourceJsonHelper(new ResourceLoadService(folder), new JsonSerializerWrapper(), DataClasses.MakeBinder(), isStrict: true);
        var tables = new TableReader(helper, new TableCache(), this);
        // The fixed seed gives the same random sequence in each run, so a check can be repeated
        // with the same result.
        BuiltIn = new GameEntitiesProvider(new Random(1));
        Hub = new HubGameEntities(BuiltIn, tables);
        Level = new LevelGameEntities(BuiltIn, tables);
        var parameters = new GameParametersProvider(helper, tables, this);
        Settings = parameters.GetGameSettings();
        Acts = parameters.GetActBalances();
        Colours = Read<ColorEntities>(ColorsProvider.ColorsJsonPath);
        English = Read<LocalizationEntities>(LocalizationJsonFilePathProvider.EnPath).Values;
        Russian = Read<LocalizationEntities>(LocalizationJsonFilePathProvider.RuPath).Values;
        Art = new(Path.Combine(folder, "art"));
        var screens = JObject.Parse(File.ReadAllText(Path.Combine(folder, "screens", "screens.json")));
        // A text with "$" takes its value from a parameter and cannot be looked up as a key.
        TextsOfScreens = TextsIn(screens, "text").Where(key => !key.Contains('$')).ToArray();
        SamplesInLists = SamplesIn(screens).ToArray();
        // Cuts at the first dot, so "hit.ogg" and "hit.2.ogg" both become "hit", and the set keeps
        // one of them.
        Sounds = Directory.EnumerateFiles(Path.Combine(folder, "sound")).Select(file => Path.GetFileName(file).Split('.')[0]).ToHashSet();
        // Subfolders are searched too, but the key is the bare file name. Two plans of the same
        // name in different folders would therefore make ToDictionary throw.
        Rooms = Directory.EnumerateFiles(Path.Combine(folder, "Rooms"), "*.txt", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);

        T Read<T>(string path) where T : new()
        {
            // A fault is recorded and an empty object takes the place of the table, so the
            // properties set from it are not null.
            var table = helper.TryLoadAndDeserialize<T>(path);
            if (table.Exception is { } fault) Handle(fault);
            return table.Value ?? new();
        }
    }

    /// <summary>Tables that could not be read.</summary>
    public IEnumerable<string> Faults => _faults.Distinct();

    public IGameEntitiesProvider BuiltIn { get; }

    public IHubGameEntities Hub { get; }

    public ILevelGameEntities Level { get; }

    public IGameSettings? Settings { get; }

    public IReadOnlyList<IActBalance> Acts { get; }

    public ColorEntities Colours { get; }

    public IReadOnlyDictionary<string, string> English { get; }

    public IReadOnlyDictionary<string, string> Russian { get; }

    public ArtLibrary Art { get; }

    public IReadOnlySet<string> Sounds { get; }

    public TemplateLibrary Templates { get; } = new(typeof(GameHost).Assembly);

    /// <summary>Keys that stand in the screens as they are, not made up of parts.</summary>
    public IEnumerable<string> TextsOfScreens { get; }

    /// <summary>What the lines of lists would say if nobody gave them a text, as "missionEntry length".</summary>
    public IEnumerable<string> SamplesInLists { get; }

    /// <summary>
    /// The query is deferred: the assemblies are opened and searched anew whenever this is
    /// enumerated.
    /// </summary>
    public IEnumerable<string> TextsOfCode { get; } = new[] { typeof(GameHost), typeof(DataClasses) }.SelectMany(type => KeysIn(type.Assembly));

    /// <summary>The plans of the rooms by their names.</summary>
    public IReadOnlyDictionary<string, string> Rooms { get; }

    private static IEnumerable<string> TextsIn(JContainer part, params string[] members) => part.Descendants().OfType<JProperty>()
        .Where(member => members.Contains(member.Name) && member.Value.Type == JTokenType.String).Select(member => (string)member.Value!);

    /// <summary>
    /// A piece whose text is "$length" uses the parameter "length". If its entry in "params" is not
    /// null, it has a default, and "name length" is returned. The piece must stand under "pieces"
    /// and the parameter in its "params", or the lookup fails.
    /// </summary>
    private static IEnumerable<string> SamplesIn(JObject screens) =>
        from name in TextsIn(screens, "piece").Distinct()
        let piece = (JObject)screens["pieces"]![name]!
        from parameter in TextsIn(piece, "text", "value", "amount").Where(text => text.StartsWith('$')).Select(text => text[1..]).Distinct()
        where piece["params"]![parameter]!.Type != JTokenType.Null
        select $"{name} {parameter}";

    /// <summary>All texts that stand in the code and look like keys of the interface. One that ends with a dot is only the beginning of a key.</summary>
    private static string[] KeysIn(Assembly code)
    {
        using var file = new PEReader(File.OpenRead(code.Location));
        var texts = file.GetMetadataReader();
        var keys = new List<string>();
        // Walks the heap in which .NET metadata keeps string literals. Offset 0 holds the empty
        // entry, so the walk starts at 1 and ends at the nil handle.
        for (var next = MetadataTokens.UserStringHandle(1); !next.IsNil; next = texts.GetNextHandle(next)) keys.Add(texts.GetUserString(next));
        return [.. keys.Where(key => key.StartsWith("ui.") && !key.EndsWith('.') && !key.Contains('{'))];
    }

    /// <summary>
    /// Keeps only the message and returns normally whatever the two flags say, which lets loading
    /// continue after a fault.
    /// </summary>
    public void Handle(Exception exception, bool suppress = false, bool fatal = false) => _faults.Add(exception.Message);
}
