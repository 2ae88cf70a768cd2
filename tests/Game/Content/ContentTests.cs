/*
 * Checks the game's content against its rules and checks how tables are read, when they are there
 * and when they are not. The rules run on content loaded once for the class, while the other tests
 * make their own ContentTables and look at the faults it collected.
 */
using Brevane.ContentCheck;
using Brevane.Tarnwick.Data.Content;

namespace Brevane.Tarnwick.Tests.Content;

public sealed class ContentTests(ContentTests.Loaded content) : IClassFixture<ContentTests.Loaded>
{
    /// <summary>
    /// Gives one test case per rule, known by its name. Names must be unique, as the lookup by
    /// Single throws on a second match.
    /// </summary>
    public static TheoryData<string> Rules => [.. ContentRules.All.Select(rule => rule.Name)];

    [Theory]
    [MemberData(nameof(Rules))]
    public void The_content_keeps_its_rules(string rule) =>
        Assert.Empty(ContentRules.All.Single(one => one.Name == rule).FindFaults(content.Game));

    [Fact]
    public void A_scene_reads_its_tables_once_and_only_a_level_has_merchants()
    {
        var tables = new ContentTables();
        var builtIn = new GameEntitiesProvider(new Random(1));
        var level = new LevelGameEntitiesProvider(builtIn, tables.Reader);
        var hub = new HubEntitiesProvider(builtIn, tables.Reader);

        Assert.Same(level.GetLevelGameEntities(), level.GetGeneralsGameEntities());
        Assert.Equal(builtIn.ShopItems, level.GetShopGameEntities().ShopItemModels);
        Assert.Empty(hub.GetShopGameEntities().ShopItemModels);
        Assert.Empty(tables.Faults);
    }

    [Fact]
    public void Without_its_tables_a_level_is_empty_but_there_and_each_one_is_reported()
    {
        var folder = Directory.CreateTempSubdirectory();
        Directory.CreateDirectory(Path.Combine(folder.FullName, "Json"));
        // The only table in the folder, and its second line has a word where a number belongs. The
        // other tables are missing altogether.
        File.WriteAllText(Path.Combine(folder.FullName, "Json", "Level.json"), "[\n  { \"Id\": \"dungeon.level.1\", \"Lvl\": \"one\" }\n]");
        var tables = new ContentTables(folder.FullName);

        var level = new LevelGameEntities(new GameEntitiesProvider(new Random(1)), tables.Reader);

        Assert.Empty(level.LevelProgressionModels);
        // Enemies are there although no table could be read, so they do not depend on one.
        Assert.NotEmpty(level.EnemyEntities);
        // Counts the broken table together with the missing ones, so it changes when a level reads
        // more or fewer tables.
        Assert.Equal(25, tables.Faults.Count);
        Assert.Contains(tables.Faults, fault => fault.Message == "Resource not found: Json/SegmentModels");
        Assert.Contains(tables.Faults, fault => fault.Message.StartsWith("Json/Level: ") && fault.Message.Contains("'[0].Lvl', line 2"));
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// The test framework makes one instance for the whole class, so a rule must not change the
    /// content it is given.
    /// </summary>
    public sealed class Loaded
    {
        public GameContent Game { get; } = new();
    }
}
