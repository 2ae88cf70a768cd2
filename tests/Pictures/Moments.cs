using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Shop;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What a player sees on the way: each from a game of its own, played with its buttons.</summary>
internal static class Moments
{
    private const string NewGame = "new-";

    private static readonly Dictionary<string, Action<GameHost>> All = new()
    {
        ["title"] = game => game.Run(seconds: 1),
        [NewGame + "welcome"] = game => Enter(game, seconds: 2),
        [NewGame + "lesson-walk"] = game => Learn(game),
        [NewGame + "lesson-walk-pad"] = game =>
        {
            Learn(game);
            game.Input.LastUsed.Value = DeviceKind.Pad;
            game.Run(seconds: .5);
        },
        [NewGame + "lesson-map"] = game =>
        {
            Learn(game);
            game.Press(Key.S);
            game.Run(seconds: 1);
        },
        [NewGame + "lesson-shoot"] = game => Meet(game, DeviceKind.MouseAndKeys),
        [NewGame + "lesson-shoot-touch"] = game => Meet(game, DeviceKind.Touch),
        [NewGame + "lesson-move"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnemyInAttackRadiusTrigger()),
        [NewGame + "lesson-dash"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnterInBattleRoomSignal()),
        [NewGame + "lesson-dash-touch"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnterInBattleRoomSignal(), DeviceKind.Touch),
        [NewGame + "lesson-dash-pad"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnterInBattleRoomSignal(), DeviceKind.Pad),
        [NewGame + "lesson-power"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new UseSecondSkillSignal(), new EnemyInAttackRadiusTrigger(), 8, new EnemyInAttackRadiusTrigger()),
        [NewGame + "lesson-artifact"] = GoToArtifact,
        [NewGame + "lesson-artifact-taken"] = game =>
        {
            GoToArtifact(game);
            game.Press(Key.E);
            game.Run(seconds: .1);
            game.Release(Key.E);
            game.Run(seconds: 1.5);
        },
        [NewGame + "defeat"] = game =>
        {
            Learn(game);
            Die(game);
        },
        [NewGame + "save-broken"] = game =>
        {
            game.Scene.Services.Resolve<IPreferences>().Write("Game", "{");
            Enter(game, seconds: 1);
        },
        ["loading"] = game => Enter(game, seconds: .1),
        ["loading-level"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Get<Button>("_startSmMissionButton").Click();
            game.Run(seconds: .2);
        },
        ["hub"] = game => Enter(game, seconds: 1.5),
        ["hub-settings"] = game => Click(game, "SettingsButton"),
        ["hub-hero"] = game => Click(game, "HeroButton"),
        ["hub-act"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IStoryModeProgressProvider>().TrySetNextMission(8);
            game.Run(seconds: 1);
        },
        ["hub-act-done"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IStoryModeProgressProvider>().TrySetNextMission(23);
            game.Run(seconds: 1);
        },
        ["hub-reward"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IStoryModeProgressProvider>().TrySetNextMission(8);
            game.Run(seconds: .5);
            game.Scene.Get<Button>("actReward").Click();
            game.Run(seconds: 1);
        },
        ["hub-chest"] = game => OpenChest(game, taps: 0, seconds: 1),
        ["hub-chest-shakes"] = game => OpenChest(game, taps: 1, seconds: .7),
        ["hub-chest-bursts"] = game => OpenChest(game, taps: 2, seconds: .1),
        ["hub-chest-light"] = game => OpenChest(game, taps: 3, seconds: .15),
        ["hub-chest-thing"] = game => OpenChest(game, taps: 4, seconds: .3),
        ["hub-chest-best"] = game => OpenChest(game, taps: 8, seconds: .6),
        ["hub-chest-hero-shines"] = game => OpenChestWithHero(game, seconds: .05),
        ["hub-chest-hero-light"] = game => OpenChestWithHero(game, seconds: .35),
        ["hub-chest-hero"] = game => OpenChestWithHero(game, seconds: 1.6),
        ["hub-short"] = game =>
        {
            Open(game, typeof(ChestsShopPage));
            game.Scene.Get<Listing>("_content").SceneObject.Children[3].FindChild("_buttonBuy")!.Get<Button>().Click();
            game.Run(seconds: .4);
        },
        ["hub-chests"] = game =>
        {
            OpenChest(game, taps: 0, seconds: .1, quantity: 10);
            game.Scene.Get<Button>("_skip").Click();
            game.Run(seconds: 2);
        },
        ["hub-shop-question"] = game =>
        {
            Open(game, typeof(ChestsShopPage));
            game.Scene.Get<Listing>("_content").SceneObject.Children[2].FindChild("_buttonBuy")!.Get<Button>().Click();
            game.Run(seconds: .5);
        },
        ["hub-advert"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IAdsService>().ShowRewardedVideo(_ => { }, "Picture");
            game.Run(seconds: 1.2);
        },
        ["hub-gifts"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IRewardPopupPresenter>().Present(["loot.daily.day5", "loot.daily.day6", "loot.daily.day7"]);
            game.Run(seconds: 1.5);
        },
        ["hub-language"] = game => Click(game, "SettingsButton", "_LanguageButton"),
        ["hub-language-question"] = game => Click(game, "SettingsButton", "_LanguageButton", "SquareButtonLanguage"),
        ["hub-error"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IExceptionHandler>().Handle(new InvalidOperationException("The rat king has eaten the map"));
            game.Run(seconds: 1);
        },
        ["hub-save-failed"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Signals.Fire(new SaveFailedSignal());
            game.Run(seconds: 1);
        },
        ["hub-rate"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IRateUsPopupPresenter>().Show();
            game.Run(seconds: .5);
            game.Scene.Get<Button>("_rateStars.2").Click();
            game.Run(seconds: .5);
        },
        ["battle"] = game => Click(game, "_startSmMissionButton"),
        ["fight"] = Fight,
        ["fight-touch"] = game =>
        {
            Fight(game);
            game.Input.Touch.Press(0, new(150, 560));
            game.Input.Touch.Move(0, new(190, 540));
            game.Run(seconds: .3);
        },
        ["fight-pad"] = game =>
        {
            Fight(game);
            game.Input.Pad.IsConnected = true;
            game.Input.Pad.Tilt(new(.6f, .2f), default);
            game.Run(seconds: .3);
        },
        ["crowd"] = Crowd,
        ["behind"] = Behind,
        ["effects"] = Effects,
        ["kinds"] = game => Kinds(game, "IsIdle", seconds: 0),
        ["kinds-attack"] = game => Kinds(game, "IsAttack", seconds: .45),
        ["kinds-death"] = game => Kinds(game, "IsDeath", seconds: .4),
        ["shop"] = game =>
        {
            Click(game, "_startSmMissionButton");
            var goods = game.Scene.Root.FindAllBelow<InteractionArea>().Last(area => area.Subject?.StartsWith("item.") == true);
            game.Scene.Services.Resolve<ICharactersContainer>().HeroRx.CurrentValue!.SceneObject.Position = goods.SceneObject.Position - new Vector2(0, .9f);
            game.Run(seconds: 2);
        },
        ["map"] = game =>
        {
            Click(game, "_startSmMissionButton");
            var signals = game.Scene.Services.Resolve<SignalBus>();
            foreach (var room in game.Scene.Services.Resolve<IFloorSpawnContainer>().Rooms.Take(4)) signals.Fire(new EnterInRoomSignal(room.InstanceId, true));
            game.Press(Key.M);
            game.Run(seconds: 2);
        },
        ["pause"] = game =>
        {
            Click(game, "_startSmMissionButton");
            game.Press(Key.Escape);
            game.Run(seconds: .5);
        },
        ["pause-pad"] = game =>
        {
            Click(game, "_startSmMissionButton");
            game.Input.Pad.Press(PadButton.Menu);
            game.Run(seconds: .5);
        },
        ["defeat"] = Fall,
        ["defeat-poor"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IHardMoneyProvider>().Quantity = 60;
            game.Scene.Services.Resolve<AdvertsSave>().NextAt = TimeSpan.FromMinutes(30);
            game.Run(seconds: .5);
            game.Scene.Get<Button>("_startSmMissionButton").Click();
            game.Run(seconds: 2);
            Die(game);
        },
        ["victory"] = game =>
        {
            Click(game, "_startSmMissionButton");
            game.Scene.Services.Resolve<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
            game.Run(seconds: 2);
        },
    };

    public static IEnumerable<(string Name, Action<string> Draw)> Pictures(Order order) =>
        All.Select(moment => ("moment-" + moment.Key, new Action<string>(file => Draw(order, moment.Key.StartsWith(NewGame), moment.Value, file))))
            .Concat(PageClasses.All.Where(page => page.Value != typeof(EnhancePage) && page.Value != typeof(AdvertPage)).Select(page => ("page-" + page.Key, new Action<string>(file => Draw(order, isNew: false, game => Open(game, page.Value), file)))));

    private static void Fall(GameHost game)
    {
        Click(game, "_startSmMissionButton");
        var loot = game.Scene.Services.Resolve<ILevelLootContainer>();
        loot.GiveDroppedLoot(loot.AllLoot);
        Die(game);
    }

    private static void Die(GameHost game)
    {
        game.Scene.Services.Resolve<ICharactersContainer>().HeroRx.CurrentValue!.Entity.Append(new Damage(1_000_000, DamageType.Base));
        game.Run(seconds: 2.5);   // the fall is slow
    }

    private static void OpenChest(GameHost game, int taps, double seconds, int quantity = 1)
    {
        Enter(game, seconds: 1);
        Open(game, game.Scene.Services.Resolve<IOpenChestPopupPresenter>(), quantity, taps, seconds);
    }

    private static void Open(GameHost game, IOpenChestPopupPresenter chests, int quantity, int taps, double seconds)
    {
        chests.PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox, quantity);
        game.Run(seconds: .6);
        for (var tap = 0; tap < taps; tap++)
        {
            game.Scene.Get<Button>("_clickedImage").Click();
            if (tap + 1 < taps) game.Run(seconds: .02);
        }
        game.Run(seconds);
    }

    /// <summary>No pool holds one, so there is one that does.</summary>
    private static void OpenChestWithHero(GameHost game, double seconds)
    {
        Enter(game, seconds: 1);
        var hero = game.Scene.Services.Resolve<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().LootModels.OfType<IHeroLootModel>().First();
        var gold = new RewardModelLootInfo(500, new CurrencyModel("currency.soft", CurrencyType.SoftMoney));
        var pool = new HeroPool([new RewardModelLootInfo(1, new HeroRewardModel(hero)), gold]);
        Open(game, game.Scene.Services.Create<OpenChestPopupPresenter>(pool), quantity: 1, taps: 5, seconds);
    }

    private sealed record HeroPool(IReadOnlyList<IRewardModelLootInfo> Loot) : ILootboxLootProvider
    {
        public IReadOnlyList<IRewardModelLootInfo> GetLoot(LootboxTypes lootboxType, int lootboxQuantity) => Loot;
    }

    private static void Open(GameHost game, Type page)
    {
        Enter(game, seconds: 1);
        game.Scene.Services.Resolve<Pages>().Open(page);
        game.Run(seconds: 1);
    }

    private static void Draw(Order order, bool isNew, Action<GameHost> play, string file)
    {
        using var game = Begin(order, isNew);
        using var window = new GameWindow("Pictures", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        play(game);
        window.Save(file);
        game.Run(seconds: .05);   // what follows the world on the screen has its place now
        window.Save(file);
    }

    /// <param name="save">The prepared save it begins with.</param>
    internal static GameHost Begin(Order order, bool isNew, string save = nameof(PreparedGame.Middle))
    {
        var preferences = isNew ? new MemoryPreferences() : PreparedSaves.Read(save);
        var language = order.Language == "Ru" ? LanguageCode.Russian : LanguageCode.English;
        return new(scene: GameScenes.Start, machine: new() { Preferences = preferences, Language = new(language) }, report: Tell);
    }

    private static void Tell(object source, Exception fault) => Console.Error.WriteLine($"{source}: {fault.Message}");

    /// <returns>The hero, and the room where he stands.</returns>
    internal static (IHeroController Hero, int Room) StartMission(GameHost game)
    {
        Click(game, "_startSmMissionButton");
        var hero = game.Scene.Services.Resolve<ICharactersContainer>().HeroRx.CurrentValue!;
        var (room, _) = game.Scene.Services.Resolve<ILevelGridsContainer>().LevelGrids.First(grid => grid.Value.Contains(hero.Position));
        return (hero, room);
    }

    /// <summary>The hero among enemies of several kinds.</summary>
    private static void Fight(GameHost game)
    {
        var (hero, room) = StartMission(game);
        game.Scene.Services.Resolve<IHeroSafeModeProvider>().SetSafeMode(false);
        game.Scene.Services.Resolve<IPlayerActiveItemProvider>().ChangeActiveItem(ItemInfo.Of(
            game.Scene.Services.Resolve<ILevelGameEntitiesProvider>().GetShopGameEntities().ShopItemModels[0].SaleItem, quantity: 2));
        string[] kinds = ["enemy.rat", "enemy.slime", "enemy.skeleton", "enemy.cultist.mage", "enemy.imp", "enemy.rat", "enemy.dog"];
        for (var index = 0; index < kinds.Length; index++)
        {
            var way = Vector2.Transform(new(3.5f, 0), Matrix3x2.CreateRotation(index * .9f));
            game.Scene.Services.Resolve<IEnemySpawnService>().SpawnEnemy(kinds[index], 1, hero.Position + way, room);
        }
        game.Run(seconds: 1.4);
        game.Press(MouseButton.Left);
        game.Run(seconds: .8);
    }

    /// <summary>The hero and an enemy, each behind a tall thing.</summary>
    private static void Behind(GameHost game)
    {
        var (hero, room) = StartMission(game);
        var tall = game.Scene.Root.FindAllBelow<SeeThrough>().Where(thing => thing.IsEnabled)
            .OrderBy(thing => Vector2.Distance(thing.SceneObject.Position, hero.Position)).Take(2).Select(thing => thing.SceneObject.Position).ToArray();
        hero.SceneObject.Position = tall[0] + new Vector2(.1f, .9f);
        game.Scene.Services.Resolve<IEnemySpawnService>().SpawnEnemy("enemy.skeleton", 1, tall[1] + new Vector2(.1f, .9f), room);
        game.Run(seconds: 1.2);
    }

    /// <summary>More rats and slimes than find a place beside the hero.</summary>
    private static void Crowd(GameHost game)
    {
        var (hero, room) = StartMission(game);
        hero.Entity.Set(new Health(100_000));
        for (var index = 0; index < 12; index++)
        {
            var way = Vector2.Transform(new(3.5f, 0), Matrix3x2.CreateRotation(index * .5f));
            game.Scene.Services.Resolve<IEnemySpawnService>().SpawnEnemy(index % 2 == 0 ? "enemy.rat" : "enemy.slime", 1, hero.Position + way, room);
        }
        game.Run(seconds: 6);
    }

    /// <summary>Enemies of all sizes, each with other effects on it.</summary>
    private static void Effects(GameHost game)
    {
        var (hero, room) = StartMission(game);
        (string Kind, string[] Skills)[] all =
        [
            ("rat", ["firebreath"]), ("slime", ["poisoning"]), ("skeleton", ["frostbite"]), ("dog", ["bleeding"]), ("imp", ["stun"]),
            ("golem", ["bleeding", "poisoning", "bleeding"]), ("golem.boss", ["firebreath", "bleeding"]),
        ];
        for (var index = 0; index < all.Length; index++)
        {
            var place = hero.Position + new Vector2(index % 4 * 2.2f - 3.3f, index < 4 ? 1.3f : -1.9f);
            var enemy = game.Scene.Services.Resolve<IEnemySpawnService>().SpawnEnemy("enemy." + all[index].Kind, 1, place, room)!;
            game.Run(seconds: .05);
            enemy.Entity.Set(new Health(100_000)).Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
            foreach (var skill in all[index].Skills)
            {
                var shot = game.Scene.World.Entities.Create().Set(new NearestTarget { Value = enemy.Entity });
                game.Scene.Services.Resolve<ISkillCastSystem>().CastSkill("skill." + skill, skill == "stun" ? enemy.Entity : shot.Set(new InstanceId(-shot.Index)));
            }
        }
        game.Run(seconds: .3);
    }

    /// <summary>All kinds of enemies, each with the last words of its id.</summary>
    private static void Kinds(GameHost game, string trigger, double seconds)
    {
        const int Columns = 12, NoRoom = -1;
        var distance = new Vector2(2.1f, -3.1f);
        Click(game, "_startSmMissionButton");
        var names = game.Scene.Services.Resolve<ArtLibrary>().Typeface("Black");
        var kinds = game.Scene.Services.Resolve<ILevelGameEntitiesProvider>().GetLevelGameEntities().EnemyVisualModels.OrderBy(kind => kind.Id).ToArray();
        for (var index = 0; index < kinds.Length; index++)
        {
            var place = new Vector2(index % Columns, index / Columns) * distance;
            var id = kinds[index].Id;
            game.Scene.Services.Resolve<IEnemySpawnService>().SpawnEnemy(id, 1, place, NoRoom);
            game.Scene.Root.AddChild("Name", place - new Vector2(0, .35f)).Add(
                new TextRenderer { Text = id["enemy.".Length..], Style = new(names, .2f, Colour.White, .03f, Align.Centre), Order = int.MaxValue });
        }
        var camera = game.Scene.Get<WorldCamera>();
        camera.SceneObject.Get<TargetFollower>().Target = null;
        camera.SceneObject.Position = new Vector2(Columns - 1, kinds.Length / Columns) * distance / 2 + new Vector2(0, .7f);
        camera.Size = 7.2f;
        game.Scene.Root.ScreenLayer().IsActive = false;
        game.Run(seconds: 2);
        foreach (var figure in game.Scene.Root.FindAllBelow<UnitFigure>()) figure.Animator.SetTrigger(trigger);
        game.Run(seconds);
    }

    internal static void Enter(GameHost game, double seconds)
    {
        game.Press(Key.Space);
        game.Step();
        game.Release(Key.Space);
        game.Run(seconds);
    }

    private static void Click(GameHost game, params ReadOnlySpan<string> buttons)
    {
        Enter(game, seconds: 1);
        foreach (var button in buttons)
        {
            game.Scene.Get<Button>(button).Click();
            game.Run(seconds: 1);
        }
    }

    /// <summary>Stands before the first enemy.</summary>
    private static void Meet(GameHost game, DeviceKind device)
    {
        Learn(game, device);
        var hero = game.Scene.Services.Resolve<ICharactersContainer>().HeroRx.CurrentValue!;
        game.Scene.Services.Resolve<IHeroSafeModeProvider>().SetSafeMode(false);
        game.Scene.Services.Resolve<IEnemySpawnService>().SpawnEnemy("enemy.rat.tutorial", 1, hero.Position + new Vector2(2.5f, -1), hero.CurrentRoomInstanceId);
        game.Run(seconds: 1.5);
    }

    /// <summary>Presses what goes on from a chest or a reward, if one is open.</summary>
    internal static bool PutAway(GameHost game)
    {
        var onward = new[] { "_skip", "_clickedImage", "_dim" }.Select(game.Scene.Root.FindChild).FirstOrDefault(button => button?.IsActiveInScene == true);
        onward?.Get<Button>().Click();
        return onward is not null;
    }

    private static void GoToArtifact(GameHost game)
    {
        Learn(game, ManualAttackSignal.Default);
        var hero = game.Scene.Services.Resolve<ICharactersContainer>().HeroRx.CurrentValue!;
        var stand = game.Scene.Root.CreateAt<ArtifactStand>(hero.Position + new Vector2(0, 1), ArtifactStand.Template);
        stand.Artifact = game.Scene.Services.Resolve<ILevelGameEntitiesProvider>().GetLevelGameEntities().ArtifactModels[6];
        stand.Used += artifact => (stand.Artifact, _) = (null, game.Scene.Services.Resolve<IArtifactManager>().TakeArtifact(artifact));
        game.Run(seconds: 1);
    }

    /// <summary>Accepts the welcome, and walks unless the lesson about that is wanted.</summary>
    private static void Learn(GameHost game, params object[] signals)
    {
        Enter(game, seconds: 2);
        game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<ButtonPopupComponent>()[^1].SceneObject.Get<Button>().Click();
        game.Run(seconds: 1);
        if (signals.Length > 0) game.Press(Key.W);
        game.Run(seconds: .1);
        game.Release(Key.W);
        foreach (var signal in signals.Length > 0 ? signals.Prepend(new EnterInBattleRoomSignal()) : [])
            if (signal is int seconds) game.Run(seconds);
            else if (signal is DeviceKind device) game.Input.LastUsed.Value = device;
            else game.Scene.Signals.Fire(signal);
        game.Run(seconds: 1);
    }
}
