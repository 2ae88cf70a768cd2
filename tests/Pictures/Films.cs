using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LevelItems;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Shop;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Traps;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What moves, as frames in a row: numbered files beside each other.</summary>
internal static class Films
{
    private static readonly Dictionary<string, Film> All = new()
    {
        ["hole"] = new(16, .09, game =>
        {
            var hero = game.StartMission().Hero;
            var hall = game.Get<IFloorSpawnContainer>().Rooms[0];
            var corner = Cell.Nearest(hero.Position - hall.SpawnPosition) + new Cell(2, -1);
            DeepTrapType[] looks =
            [
                DeepTrapType.CornerLeftBottom, DeepTrapType.TrapBottom, DeepTrapType.CornerRightBottom,
                DeepTrapType.CornerLeftTop, DeepTrapType.TrapTop, DeepTrapType.CornerRightTop,
            ];
            var cells = looks.Select((look, index) => new TrapSpawnPoint(corner + new Cell(index % 3, index / 3), TrapType.DeepTrap, look)).ToArray();
            var model = game.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().TrapModels.First(trap => trap.TrapType == TrapType.DeepTrap);
            DeepTrapController.Dig(hall, cells, "Sprites/Environment/Castle/Tilemap/Holes", model);
            var grid = game.Get<ILevelGridsContainer>().LevelGrids[hall.InstanceId];
            foreach (var cell in cells) grid.Mark(hall.SpawnPosition + cell.Position, new(1, 1), GridNodeType.UnWalkableTrap);
            game.Run(seconds: 1);
            game.Press(Key.D);
        }),
        ["chest"] = new(20, .12, game =>
        {
            var hero = game.StartMission().Hero;
            hero.SceneObject.Position = game.Scene.Root.FindAllBelow<LevelLootBox>().First().SceneObject.Position - new Vector2(0, 3);
            game.Run(seconds: 2.5);   // the camera glides after him
            game.Press(Key.W);
        }),
        ["loot"] = new(32, .15, game =>
        {
            var hero = game.StartMission().Hero;
            var room = game.Get<IFloorSpawnContainer>().Rooms[1];
            hero.SceneObject.Position = room.SpawnPosition + room.RoomSize / 2;
            var enemies = game.Get<ICharactersContainer>().EnemiesRx;
            while (!game.Get<ILevelProgressProvider>().IsClearedRoom(room.InstanceId))
            {
                game.Run(seconds: 1.5);
                foreach (var enemy in enemies[room.InstanceId].ToArray()) enemy.Entity.Append(new Damage(1_000_000, DamageType.Base));
                game.Run(seconds: .1);
            }
        }),
        ["artifact"] = new(20, .08, game =>
        {
            var hero = game.StartMission().Hero;
            while (!game.Scene.Root.FindAllBelow<ArtifactStand>().Any())   // on a floor that has one
            {
                game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
                game.Run(seconds: 2);
                hero = game.Hero;
            }
            hero.SceneObject.Position = game.Scene.Get<ArtifactStand>().SceneObject.Position - new Vector2(1, .6f);
            game.Run(seconds: 2.5);   // the camera glides after him
            game.Press(Key.E);
        }),
        ["covered"] = new(6, .1, game =>
        {
            var (hero, room) = game.StartMission();
            hero.SceneObject.Position -= new Vector2(4, 2.5f);
            game.Run(seconds: 2);   // the camera glides after him
            foreach (var place in (ReadOnlySpan<Vector2>)[new(-5, 4.4f), new(.5f, 4.2f), new(7.2f, 3.7f), new(4, -3)])   // each behind a panel of the screen
            {
                var enemy = game.Get<IEnemySpawnService>().SpawnEnemy("enemy.skeleton", 1, hero.Position + place, room)!;
                game.Run(seconds: .05);
                enemy.Entity.Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
            }
        }),
        ["heart"] = new(12, .15, game =>
        {
            var hero = game.StartMission().Hero;
            hero.Entity.Write<Health>().Value /= 2;
            game.Get<ILevelLootSpawnService>().SpawnInteractiveItem("level.item.heal", hero.Position + new Vector2(1.6f, 0));
            game.Run(seconds: .5);
            game.Press(Key.D);
        }),
        ["boss-jam"] = Boss(mission: 10),
        ["boss-soot"] = Boss(mission: 16),
        ["boss-gardener"] = Boss(mission: 22),
        ["boss-avatar"] = Boss(mission: 29),
        ["boss-lord"] = Boss(mission: 35),
        ["boss-king"] = Boss(mission: 37),
        ["morning"] = new(60, .25, game =>
        {
            game.StartMission();
            EnterHall(game, aside: 6);
            game.Run(seconds: 3);
            KillBoss(game);
        }, Save: "37", During: (game, frame) =>
        {
            if (frame == 12) game.Hero.SceneObject.Position = game.Scene.Get<ExitGate>().SceneObject.Position - new Vector2(0, 1);
            if (frame == 32) game.Press(Key.W);
            if (frame == 50) game.Click("collectButton");
        }),
        ["fight"] = new(40, .034, game =>
        {
            Face(game, "enemy.rat", "enemy.skeleton");
            game.Press(MouseButton.Left);
        }),
        ["power"] = new(24, .05, game =>
        {
            Face(game, "enemy.skeleton", "enemy.skeleton", "enemy.skeleton");
            game.Press(Key.K);
            game.Press(Key.A);
        }, During: (game, frame) =>
        {
            if (frame == 8) game.Release(Key.K);
        }),
        ["fire"] = new(24, .034, game =>
        {
            game.Enter(seconds: 1);
            game.Get<IUserHeroesProvider>().SetActiveHero(HeroIdProvider.Selma);
            Face(game, "enemy.skeleton", "enemy.skeleton", "enemy.skeleton");
            game.Press(Key.W);
            game.Press(Key.K);
        }, During: (game, frame) =>
        {
            if (frame == 2) game.Release(Key.K);
        }),
        ["start"] = new(48, .1, game =>
        {
            game.Run(seconds: 1);
            game.Press(Key.Space);
        }, During: (game, frame) =>
        {
            if (frame == 1) game.Release(Key.Space);
            if (frame == 22) game.Scene.Get<Button>("_startSmMissionButton").Click();
        }),
        ["dash"] = new(16, .05, game =>
        {
            game.StartMission();
            game.Press(Key.D);
            game.Run(seconds: .3);
            game.Press(Key.Space);
        }),
        ["page"] = new(24, .033, game =>
        {
            game.Enter(seconds: 2);
            game.Scene.Get<Button>("HeroButton").Click();
        }, During: (game, frame) =>
        {
            if (frame == 14) game.Press(Key.Escape);
        }),
        ["window"] = new(24, .033, game =>
        {
            game.Enter(seconds: 2);
            game.Scene.Get<Button>("SettingsButton").Click();
        }, During: (game, frame) =>
        {
            if (frame == 14) game.Press(Key.Escape);
        }),
        ["lesson"] = new(24, .1, game =>
        {
            game.Enter(seconds: .3);
            game.Get<ITutorialsSaveProvider>().ResetActiveTutor();
            game.Get<ITutorialsSaveProvider>().Clear();
            game.Scene.Signals.Fire(new HubStartSignal());
        }, Save: "2"),
        ["growth"] = new(24, .06, game =>
        {
            game.Enter(seconds: 1);
            WearPictures.FillBag(game);
            game.Get<Pages>().Open<HeroPage>();
            game.Run(seconds: 1);
            game.Scene.Get<Button>("_levelUpButton").Click();
        }),
        ["collect"] = new(30, .08, game => ClickOn("15-tasks-progress", "claimButton", game)),
        ["gift"] = new(30, .08, game => ClickOn("13-daily", "_claimRewardButton", game)),
        ["prize"] = new(20, .08, game =>
        {
            game.Enter(seconds: 1);
            game.Get<Pages>().Open<ChestsShopPage>();
            game.Run(seconds: 1);
            game.Scene.Get<Button>("_freeBuyButton").Click();
            game.Run(seconds: .8);
        }, During: (game, frame) =>
        {
            if (frame == 2) game.Scene.Get<Button>("_clickedImage").Click();
        }),
        ["fall"] = new(28, .1, game => game.StartMission().Hero.Entity.Append(new Damage(1_000_000, DamageType.Base))),
        ["rise"] = new(36, .08, game =>   // until he can be hurt again
        {
            game.StartMission().Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
            game.Get<PlayerLevelSave>().ResurrectedByAdCounter = 1;
            game.Run(seconds: 3);
            game.Scene.Get<Button>("_hardButton").Click();
        }),
        ["victory"] = new(28, .1, game =>
        {
            game.StartMission();
            game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        }),
    };

    public static IEnumerable<(string Name, Action<string> Draw)> Pictures(Order order) =>
        All.Select(film => ("film-" + film.Key, new Action<string>(file => Save(order, film.Value, file))));

    /// <summary>Sets enemies before the hero, one above the other, until they are about to reach him.</summary>
    private static void Face(GameHost game, params ReadOnlySpan<string> kinds)
    {
        var (hero, room) = game.StartMission();
        game.Get<IHeroSafeModeProvider>().SetSafeMode(false);
        for (var index = 0; index < kinds.Length; index++)
            game.Get<IEnemySpawnService>().SpawnEnemy(kinds[index], 1, hero.Position + new Vector2(3, index - 1), room);
        game.Run(seconds: 1.2);
    }

    private static void ClickOn(string page, string button, GameHost game)
    {
        game.Enter(seconds: 1);
        game.Get<Pages>().Open(PageClasses.All[page]);
        game.Run(seconds: 1);
        game.Scene.Get<Button>(button).Click();
    }

    /// <summary>A boss from its entrance to its treasure. It fights a hero who stands still and cannot fall.</summary>
    private static Film Boss(int mission) => new(100, .15, game =>
    {
        game.StartMission();
        EnterHall(game, below: 5);
        game.Hero.Entity.Set(new Health(100_000));
        for (; !EnemiesOf(game).Any(enemy => enemy.IsBoss); game.Run(seconds: .05))   // one of them comes after his company
            foreach (var enemy in EnemiesOf(game)) enemy.Entity.Append(new Damage(100_000, DamageType.Base));
    }, Save: mission.ToString(), During: (game, frame) =>
    {
        if (frame == 50) KillBoss(game);
    });

    /// <param name="aside">To the left of its middle.</param>
    private static void EnterHall(GameHost game, float aside = 0, float below = 0)
    {
        ActPictures.GoToLastFloor(game);
        var hall = game.Get<IFloorSpawnContainer>().Rooms[^1];
        var place = hall.SpawnPosition + hall.RoomSize / 2 - new Vector2(aside, below);
        game.Hero.SceneObject.Position = place;
        game.Get<IMainCameraService>().BindTarget(game.Hero.SceneObject, place);
    }

    private static void KillBoss(GameHost game)
    {
        var boss = EnemiesOf(game).Single(enemy => enemy.IsBoss);
        boss.Entity.Append(new Damage(boss.Entity.Read<Health>().Value, DamageType.Base));
    }

    private static Enemy[] EnemiesOf(GameHost game) => [.. game.Get<ICharactersContainer>().EnemiesRx.SelectMany(room => room.Value).OfType<Enemy>()];

    private static void Save(Order order, Film film, string file)
    {
        using var game = Ways.Begin(order, isNew: false, film.Save);
        using var window = new GameWindow("Pictures", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        film.Begin(game);
        for (var frame = 0; frame < film.Frames; frame++)
        {
            film.During?.Invoke(game, frame);
            game.Run(film.Seconds);
            window.Save(Path.ChangeExtension(file, $"{frame:00}.png"));
        }
    }

    /// <param name="Seconds">From one frame to the next.</param>
    /// <param name="Save">The prepared save it begins with.</param>
    /// <param name="During">Called before each frame.</param>
    private sealed record Film(int Frames, double Seconds, Action<GameHost> Begin, string Save = nameof(PreparedGame.Middle), Action<GameHost, int>? During = null);
}
