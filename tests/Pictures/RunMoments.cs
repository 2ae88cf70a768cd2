using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What a player sees in a run.</summary>
internal static class RunMoments
{
    public static readonly Dictionary<string, Action<GameHost>> All = new()
    {
        ["battle"] = game => game.EnterAndClick("_startSmMissionButton"),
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
        ["shop"] = Shop,
        ["shop-touch"] = game =>
        {
            Shop(game);
            game.Input.Touch.Press(0, new(640, 360));
            game.Run(seconds: .1);
            game.Input.Touch.Release(0);
            game.Run(seconds: .3);
        },
        ["sign"] = game =>
        {
            var (hero, _) = game.StartMission();
            hero.SceneObject.Position = game.Scene.Root.FindAllBelow<InfoPlate>().First().SceneObject.Position + new Vector2(-.4f, .5f);
            game.Run(seconds: 2);
        },
        ["map"] = game =>
        {
            game.EnterAndClick("_startSmMissionButton");
            var signals = game.Get<SignalBus>();
            foreach (var room in game.Get<IFloorSpawnContainer>().Rooms.Take(4)) signals.Fire(new EnterInRoomSignal(room.InstanceId, true));
            game.Press(Key.M);
            game.Run(seconds: 2);
        },
        ["gate"] = game =>
        {
            game.StartMission();
            var progress = game.Get<ILevelProgressProvider>();
            foreach (var room in game.Get<IFloorSpawnContainer>().Rooms.Where(room => room.IsBattle)) progress.AddClearedRoomId(room.InstanceId);
            game.Run(seconds: 1);
        },
        ["pause"] = game =>
        {
            game.EnterAndClick("_startSmMissionButton");
            game.Press(Key.Escape);
            game.Run(seconds: .5);
        },
        ["pause-pad"] = game =>
        {
            game.EnterAndClick("_startSmMissionButton");
            game.Input.Pad.Press(PadButton.Menu);
            game.Run(seconds: .5);
        },
        ["give-up"] = game =>
        {
            game.EnterAndClick("_startSmMissionButton");
            game.Tap(Key.Escape, seconds: .5);
            game.Click("_giveUpButton", seconds: .5);
        },
        ["item-change"] = game =>
        {
            game.EnterAndClick("_startSmMissionButton");
            var wares = game.Get<ILevelGameEntitiesProvider>().GetShopGameEntities().ShopItemModels;
            game.Get<IPlayerActiveItemProvider>().ChangeActiveItem(ItemInfo.Of(wares[0].SaleItem));
            game.Get<ItemChangeQuestion>().Ask(ItemInfo.Of(wares[1].SaleItem).Picture(), () => { });
            game.Run(seconds: .5);
        },
        ["defeat"] = Fall,
        ["defeat-poor"] = game =>
        {
            game.Enter(seconds: 1);
            game.Get<IHardMoneyProvider>().Quantity = 60;
            game.Get<AdvertsSave>().NextAt = TimeSpan.FromMinutes(30);
            game.Run(seconds: .5);
            game.Scene.Get<Button>("_startSmMissionButton").Click();
            game.Run(seconds: 2);
            Die(game);
        },
        ["victory"] = game =>
        {
            game.EnterAndClick("_startSmMissionButton");
            game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
            game.Run(seconds: 2);
        },
    };

    private static void Shop(GameHost game)
    {
        InteractionArea? goods = null;
        for (game.Enter(seconds: 1); goods is null; goods = game.Scene.Root.FindAllBelow<InteractionArea>().LastOrDefault(area => area.Subject?.StartsWith("item.") == true))
        {
            // The merchant lives on the second floor of some runs.
            if (game.Scene.Name == GameScenes.Level) game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.GiveUp);
            game.Run(seconds: 3);
            game.Click("_startSmMissionButton", seconds: 1);
            game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
            game.Run(seconds: 3);
        }
        game.Hero.SceneObject.Position = goods.SceneObject.Position - new Vector2(0, .9f);
        game.Run(seconds: 2);
    }

    private static void Fall(GameHost game)
    {
        game.EnterAndClick("_startSmMissionButton");
        var loot = game.Get<ILevelLootContainer>();
        loot.GiveDroppedLoot(loot.AllLoot);
        Die(game);
    }

    public static void Die(GameHost game)
    {
        game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        game.Run(seconds: 2.5);   // the fall is slow
    }

    /// <summary>The hero among enemies of several kinds.</summary>
    private static void Fight(GameHost game)
    {
        var (hero, room) = game.StartMission();
        game.Get<IHeroSafeModeProvider>().SetSafeMode(false);
        game.Get<IPlayerActiveItemProvider>().ChangeActiveItem(ItemInfo.Of(
            game.Get<ILevelGameEntitiesProvider>().GetShopGameEntities().ShopItemModels[0].SaleItem, quantity: 2));
        string[] kinds = ["enemy.rat", "enemy.slime", "enemy.skeleton", "enemy.cultist.mage", "enemy.imp", "enemy.rat", "enemy.dog"];
        for (var index = 0; index < kinds.Length; index++)
        {
            var way = Vector2.Transform(new(3.5f, 0), Matrix3x2.CreateRotation(index * .9f));
            game.Get<IEnemySpawnService>().SpawnEnemy(kinds[index], 1, hero.Position + way, room);
        }
        game.Run(seconds: 1.4);
        game.Press(MouseButton.Left);
        game.Run(seconds: .8);
    }

    /// <summary>The hero and an enemy, each behind a tall thing.</summary>
    private static void Behind(GameHost game)
    {
        var (hero, room) = game.StartMission();
        var tall = game.Scene.Root.FindAllBelow<SeeThrough>().Where(thing => thing.IsEnabled)
            .OrderBy(thing => Vector2.Distance(thing.SceneObject.Position, hero.Position)).Take(2).Select(thing => thing.SceneObject.Position).ToArray();
        hero.SceneObject.Position = tall[0] + new Vector2(.1f, .9f);
        game.Get<IEnemySpawnService>().SpawnEnemy("enemy.skeleton", 1, tall[1] + new Vector2(.1f, .9f), room);
        game.Run(seconds: 1.2);
    }

    /// <summary>More rats and slimes than find a place beside the hero.</summary>
    private static void Crowd(GameHost game)
    {
        var (hero, room) = game.StartMission();
        hero.Entity.Set(new Health(100_000));
        for (var index = 0; index < 12; index++)
        {
            var way = Vector2.Transform(new(3.5f, 0), Matrix3x2.CreateRotation(index * .5f));
            game.Get<IEnemySpawnService>().SpawnEnemy(index % 2 == 0 ? "enemy.rat" : "enemy.slime", 1, hero.Position + way, room);
        }
        game.Run(seconds: 6);
    }

    /// <summary>Enemies of all sizes, each with other effects on it.</summary>
    private static void Effects(GameHost game)
    {
        var (hero, room) = game.StartMission();
        (string Kind, string[] Skills)[] all =
        [
            ("rat", ["firebreath"]), ("slime", ["poisoning"]), ("skeleton", ["frostbite"]), ("dog", ["bleeding"]), ("imp", ["stun"]),
            ("golem", ["bleeding", "poisoning", "bleeding"]), ("golem.boss", ["firebreath", "bleeding"]),
        ];
        var enemies = new List<IEnemy>();
        for (var index = 0; index < all.Length; index++)
        {
            var place = hero.Position + new Vector2(index % 4 * 2.2f - 3.3f, index < 4 ? 1.3f : -1.9f);
            enemies.Add(game.Get<IEnemySpawnService>().SpawnEnemy("enemy." + all[index].Kind, 1, place, room)!);
            game.Run(seconds: .05);
            enemies[^1].Entity.Set(new Health(100_000)).Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
        }
        game.Run(seconds: 1.5);   // until all have come, the boss from above
        foreach (var (enemy, (_, skills)) in enemies.Zip(all))
            foreach (var skill in skills)
            {
                var shot = game.Scene.World.Entities.Create().Set(new NearestTarget { Value = enemy.Entity });
                game.Get<ISkillCastSystem>().CastSkill("skill." + skill, skill == "stun" ? enemy.Entity : shot.Set(new InstanceId(-shot.Index)));
            }
        game.Run(seconds: .3);
    }

    /// <summary>All kinds of enemies, each with the last words of its id.</summary>
    private static void Kinds(GameHost game, string trigger, double seconds)
    {
        const int Columns = 12, NoRoom = -1;
        var distance = new Vector2(2.1f, -3.1f);
        game.EnterAndClick("_startSmMissionButton");
        var names = game.Get<ArtLibrary>().Typeface("Black");
        var kinds = game.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().EnemyVisualModels.OrderBy(kind => kind.Id).ToArray();
        for (var index = 0; index < kinds.Length; index++)
        {
            var place = new Vector2(index % Columns, index / Columns) * distance;
            var id = kinds[index].Id;
            game.Get<IEnemySpawnService>().SpawnEnemy(id, 1, place, NoRoom);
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
}
