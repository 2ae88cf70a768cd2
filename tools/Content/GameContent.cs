using Brevane.Engine.Drawing;
using Brevane.Tarnwick;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Settings;
using Brevane.Toolkit;
using Brevane.Toolkit.Json;
using Brevane.Toolkit.Resources;

namespace Brevane.ContentCheck;

/// <summary>Everything that the game knows, read as the game reads it.</summary>
public sealed class GameContent : IExceptionHandler
{
    private readonly List<string> _faults = [];

    /// <param name="folder">By default what has been baked for the game.</param>
    public GameContent(string? folder = null)
    {
        folder ??= GameHost.ContentFolder;
        var helper = new ResourceJsonHelper(new ResourceLoadService(folder), new JsonSerializerWrapper(), DataClasses.MakeBinder());
        var tables = new TableReader(helper, new TableCache(), this);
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
        Sounds = Directory.EnumerateFiles(Path.Combine(folder, "sound")).Select(file => Path.GetFileName(file).Split('.')[0]).ToHashSet();
        Rooms = Directory.EnumerateFiles(Path.Combine(folder, "Rooms"), "*.txt", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);

        T Read<T>(string path) where T : new()
        {
            var table = helper.TryLoadAndDeserialize<T>(path);
            if (table.Exception is { } fault) Handle(fault);
            return table.Value ?? new();
        }
    }

    /// <summary>Tables that could not be read.</summary>
    public IReadOnlyList<string> Faults => _faults;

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

    /// <summary>The plans of the rooms by their names.</summary>
    public IReadOnlyDictionary<string, string> Rooms { get; }

    public void Handle(Exception exception, bool suppress = false, bool fatal = false) => _faults.Add(exception.Message);
}
