/*
 * Checks that the pictures, templates, sounds and texts asked for by tables, screens and code
 * exist, and that the two languages match. Most finders take the same path: they collect the
 * wanted names from the tables, drop repeats, and yield those that the matching store in
 * GameContent lacks. AmmoNames, SearchTargets and CursedThings each gather rows for two rules, so
 * a change in one of them moves both. The finders return lazy queries and keep nothing between
 * calls.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Data.Models.Tutorials;
using static Brevane.ContentCheck.Rows;

namespace Brevane.ContentCheck;

/// <summary>What the player sees, hears and reads.</summary>
internal static class LookRules
{
    /// <summary>
    /// Only for names that need the long form of the path. Other entries are looked up by a path
    /// that begins with "Sprites/" or "Prefabs/".
    /// </summary>
    private const string Sprites = "Assets/AddressedResources/Sprites";

    /// <summary>Shots without a picture: what hits is the enemy itself.</summary>
    private static readonly string[] UnseenAmmo = ["InvisibleAmmo", "BossSimpleAttack"];

    /// <summary>
    /// Two rules need no method: the samples in lists are faults as they come, and a colour is
    /// named by its key when its Hex cannot be parsed.
    /// </summary>
    public static IEnumerable<ContentRule> All { get; } =
    [
        new("Every picture is there", Pictures),
        new("Everything that is placed has a template", Templates),
        new("Every sound is there", Sounds),
        new("Both languages say the same", Languages),
        new("Every text that a table needs is there", Texts),
        new("Every text that a screen or the code names is there", NamedTexts),
        new("Lines of a list say only what their page gives them", content => content.SamplesInLists),
        new("Colours are colours", content => content.Colours.Colors.Where(colour => !Colour.TryParse(colour.Hex, out _)).Select(colour => colour.Key)),
    ];

    /// <summary>
    /// Yields the paths that are known neither as a sprite nor as a rig.
    /// </summary>
    private static IEnumerable<string> Pictures(GameContent content)
    {
        var (hub, level) = (content.Hub, content.Level);
        // Each link of this chain turns rows into the very string that the art is asked for. Some
        // rows give a bare icon name, which needs a folder and ".png" around it, while the
        // screenshots of tutorials are used just as the table has them. A new link must build its
        // path in the form the art library knows, or a picture that exists is reported as missing.
        var wanted = level.LootModels.Select(kind => $"{Sprites}/{kind.Icon}.png")
            .Concat(level.ConsumableItemModels.Select(item => $"{Sprites}/{item.Icon}.png"))
            .Concat(level.DroppedLootPrefabMapperModels.Select(drop => $"{Sprites}/{drop.IconPath}.png"))
            .Concat(level.LootEntities.SelectMany(table => table.LootRewards).Select(line => line.LootRewardModel).OfType<IConsumableRewardModel>()
                .Select(reward => $"{Sprites}/{reward.ConsumableItemModel.Icon}.png"))
            .Concat(level.EquipmentBalanceModels.Select(item => $"{Sprites}/Items/ItemsNew/{FolderOf(item.OnlyForHeroId)}/{item.Icon}.png"))
            .Concat(hub.ProgressModeBackgroundModels.Select(act => $"{Sprites}/Hub/ProgressMode/{Wide(act.StorySpriteName)}"))
            .Concat(hub.ProgressModeBackgroundModels.Select(act => $"{Sprites}/Hub/Assignments/{Wide(act.AssignmentSpriteName)}"))
            .Concat(Runs(content).Select(run => $"Sprites/DungeonMissions/Types/DungeonMissionsIcons/{run.IconName}"))
            .Concat(level.EnvironmentsModels.Select(place => $"Sprites/Environment/SegmentArt/{place.PreviewArt}"))
            .Concat(level.ArtifactModels.Select(artifact => $"Sprites/Items/Artifacts/{artifact.IconName}"))
            .Concat(level.ShopItemModels.Select(item => $"Sprites/Items/LevelShopItems/{item.SaleItem.IconName}"))
            .Concat(level.AbilityEntities.Select(ability => $"Sprites/Abilities/AbilitiesIcons/{ability.IconName}"))
            .Concat(level.LanguageItemModels.Select(language => $"Sprites/Items/Flags/{language.IconName}"))
            .Concat(SearchTargets(content).Select(target => $"Sprites/Items/QuestSearchTargets/{target.IconName}"))
            .Concat(hub.HubShops.Select(offer => $"Assets/AddressedResources/Prefabs/UI/HubShopItems/Items/{offer.PrefabName}.prefab"))
            .Concat(level.TutorialModels.SelectMany(tutorial => tutorial.Steps).SelectMany(step => step.TutorialScreenshots))
            .Concat(level.EnemyVisualModels.Select(enemy => $"Prefabs/Enemies/{enemy.Prefab}/{enemy.Prefab}"))
            .Concat(AmmoNames(content).Except(UnseenAmmo).Select(name => $"Prefabs/Ammo/{name}"))
            .Concat(level.SkillModels.SelectMany(skill => skill.EffectModels).Select(effect => effect.EffectBaseModel)
                .Where(effect => effect.ShowIcon).Select(effect => $"{Sprites}/Effects/{effect.Id}"));
        // Either kind of art is enough. Enemies and shots are asked for by the path of their
        // prefab, the others mostly by the path of an image.
        return wanted.Distinct().Where(name => !content.Art.HasSprite(name) && !content.Art.HasRig(name));

        static string FolderOf(string hero) => hero == "" ? "General" : hero;

        // There is one for each shape of window.
        static string Wide(string name) => name.Replace(".png", "_16x9.png");
    }

    /// <summary>
    /// Covers what is put into a level: enemies, shots, items, people and quest objects.
    /// </summary>
    private static IEnumerable<string> Templates(GameContent content)
    {
        var level = content.Level;
        // Shots without a picture are not left out here, unlike in the rule for pictures: they
        // still need a template. Enemies and people have a folder of their own name, so the name
        // stands twice in the path: "orc" gives "Prefabs/Enemies/orc/orc".
        var wanted = level.EnemyVisualModels.Select(enemy => $"Prefabs/Enemies/{enemy.Prefab}/{enemy.Prefab}")
            .Concat(AmmoNames(content).Select(name => $"Prefabs/Ammo/{name}"))
            .Concat(level.InteractiveItemModels.Select(item => "Prefabs/LevelItems/" + item.LevelPrefabName))
            .Concat(level.Npc.Select(npc => $"Prefabs/Interactive/{npc.PrefabName}/{npc.PrefabName}"))
            .Concat(CursedThings(content).Select(thing => $"Prefabs/Interactive/QuestObjects/{thing.PrefabName}"));
        return wanted.Distinct().Where(path => !content.Templates.Has(path));
    }

    /// <summary>
    /// Names are compared without folder and extension, because the set of sounds is cut down to
    /// the part before the first dot.
    /// </summary>
    private static IEnumerable<string> Sounds(GameContent content)
    {
        var level = content.Level;
        // Shots get their sounds from two places, the row of the enemy that fires and the row of
        // the ammo. The cast sounds of skills join them below.
        var shots = level.EnemyVisualModels.SelectMany(enemy => enemy.AmmoSounds.Values).Concat(level.BulletModels.SelectMany(ammo => ammo.Sounds.Values));
        return shots.Concat(level.SkillModels.Select(skill => skill.CastSound)).Distinct().Where(name => name != "" && !content.Sounds.Contains(name));
    }

    /// <summary>
    /// Walks the keys of both languages together, so a key that only one of them has is found from
    /// either side. A missing key counts as an empty text and is reported just like one. Texts with
    /// different placeholders are reported too, since a value would be lost in one language.
    /// </summary>
    private static IEnumerable<string> Languages(GameContent content) =>
        from key in content.English.Keys.Union(content.Russian.Keys)
        let english = content.English.GetValueOrDefault(key, "")
        let russian = content.Russian.GetValueOrDefault(key, "")
        where english == "" || russian == "" || !HolesOf(english).SequenceEqual(HolesOf(russian))
        select key;

    /// <summary>
    /// Builds the keys from the ids of the tables and looks them up in English only. A key that is
    /// there but lacks its Russian text is left to the rule that compares the languages.
    /// </summary>
    private static IEnumerable<string> Texts(GameContent content)
    {
        var (hub, level) = (content.Hub, content.Level);
        // The suffix depends on the kind of row: things have a name, and those that need
        // explaining also a description. Notifications are numbered from 1, so a row with
        // TextCount 3 asks for ".1.description" to ".3.description". Ids of equipment come back
        // for each level and rank, which Distinct evens out at the end.
        var wanted = Ids(level.EquipmentBalanceModels).Concat(Ids(level.ConsumableItemModels)).Concat(Ids(level.EnemyVisualModels))
            .Concat(Ids(level.ArtifactModels)).Concat(level.ShopItemModels.Select(item => item.SaleItem.Id))
            .Select(id => $"{id}.name")
            .Concat(Ids(level.ConsumableItemModels).Concat(Ids(level.ArtifactModels)).Concat(level.ShopItemModels.Select(item => item.SaleItem.Id))
                .Select(id => $"{id}.description"))
            .Concat(Ids(SearchTargets(content)).Concat(Ids(CursedThings(content)))
                .SelectMany(id => new[] { $"{id}.name", $"{id}.wanted", $"{id}.description" }))
            .Concat(Ids(hub.HubShops))
            .Concat(Ids(level.DungeonMissionModels).SelectMany(id => new[] { $"{id}.title", $"{id}.description.short", $"{id}.description.long" }))
            .Concat(Ids(level.DungeonMissionQuestModels).Select(id => $"{id}.1.description"))
            .Concat(hub.PushNotificationParameters.SelectMany(row => Enumerable.Range(1, row.TextCount).Select(text => $"{row.Id}.{text}.description")))
            .Concat(level.TutorialModels.SelectMany(TextsOf));
        return wanted.Distinct().Where(key => !content.English.ContainsKey(key));
    }

    /// <summary>In a fight they name the keys of the device.</summary>
    private static IEnumerable<string> TextsOf(ITutorialModel tutorial) => tutorial.Steps.Select(step => $"{step.Id}.{step.Step}.text")
        .SelectMany(key => tutorial.IsLevelTutor ? Enum.GetNames<DeviceKind>().Select(device => $"{key}.{device}") : [key]);

    /// <summary>
    /// Screens and code often name the same key, so the two lists are joined before repeats are
    /// dropped.
    /// </summary>
    private static IEnumerable<string> NamedTexts(GameContent content) =>
        content.TextsOfScreens.Concat(content.TextsOfCode).Distinct().Where(key => !content.English.ContainsKey(key));

    /// <summary>
    /// An enemy can fire by itself or through its child model, and ammo has a table of its own.
    /// Enemies without a child model drop out in OfType, which passes over null.
    /// </summary>
    private static IEnumerable<string> AmmoNames(GameContent content) =>
        content.Level.BulletModels.Select(ammo => ammo.PrefabName)
            .Concat(content.Level.EnemyVisualModels.Select(enemy => enemy.AmmoPrefab))
            .Concat(content.Level.EnemyEntities.Select(enemy => enemy.ChildModel).OfType<IEnemyChildModel>().Select(child => child.AmmoPrefabName));

    private static IEnumerable<IQuestSearchTarget> SearchTargets(GameContent content) =>
        TasksOf<FindQuestItemsGoalParameters>(content).SelectMany(task => task.QuestSearchTargets);

    private static IEnumerable<IQuestInteractiveObjectModel> CursedThings(GameContent content) =>
        TasksOf<InteractObjectsGoalParameters>(content).SelectMany(task => task.QuestInteractiveObjects);

    /// <summary>
    /// Picks the goals whose parameters are of one kind. OfType passes over other kinds and over
    /// goals without parameters, so callers need no null check.
    /// </summary>
    private static IEnumerable<T> TasksOf<T>(GameContent content) =>
        content.Level.DungeonMissionQuestModels.SelectMany(quest => quest.Goals).Select(goal => goal.GoalParameters).OfType<T>();

    /// <summary>
    /// The result follows the order of the array and not that of the text: "{1} of {0}" and "{0}:
    /// {1}" both give "{0}", "{1}". A translation may thus change the order of words, and a
    /// repeated placeholder counts once. Only these two placeholders are compared.
    /// </summary>
    private static IEnumerable<string> HolesOf(string text) => new[] { "{0}", "{1}" }.Where(text.Contains);
}
