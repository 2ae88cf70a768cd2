using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;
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
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What a player sees in a new game.</summary>
internal static class NewGameMoments
{
    public static readonly Dictionary<string, Action<GameHost>> All = new()
    {
        ["welcome"] = game => game.Enter(seconds: 2),
        ["lesson-walk"] = game => Learn(game),
        ["lesson-walk-pad"] = game =>
        {
            Learn(game);
            game.Input.LastUsed.Value = DeviceKind.Pad;
            game.Run(seconds: .5);
        },
        ["lesson-map"] = game =>
        {
            Learn(game);
            game.Press(Key.S);
            game.Run(seconds: 1);
        },
        ["lesson-shoot"] = game => Meet(game, DeviceKind.MouseAndKeys),
        ["lesson-shoot-touch"] = game => Meet(game, DeviceKind.Touch),
        ["lesson-move"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnemyInAttackRadiusTrigger()),
        ["lesson-dash"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnterInBattleRoomSignal()),
        ["lesson-dash-touch"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnterInBattleRoomSignal(), DeviceKind.Touch),
        ["lesson-dash-pad"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnterInBattleRoomSignal(), DeviceKind.Pad),
        ["lesson-power"] = game => Learn(game, new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new UseSecondSkillSignal(), new EnemyInAttackRadiusTrigger(), 8, new EnemyInAttackRadiusTrigger()),
        ["lesson-artifact"] = GoToArtifact,
        ["lesson-artifact-taken"] = game =>
        {
            GoToArtifact(game);
            game.Press(Key.E);
            game.Run(seconds: .1);
            game.Release(Key.E);
            game.Run(seconds: 1.5);
        },
        ["defeat"] = game =>
        {
            Learn(game);
            RunMoments.Die(game);
        },
        ["unfinished"] = game =>
        {
            var saves = game.Get<IPreferences>();
            PreparedSaves.Write(PreparedGame.InRun, saves);
            saves.Write(PrefsKeys.Game, saves.Read(PrefsKeys.Game)!.Replace("""CurrentLevelIndex\": 0""", """CurrentLevelIndex\": 1"""));
            game.Enter(seconds: 2);
        },
        ["save-broken"] = game =>
        {
            game.Get<IPreferences>().Write("Game", "{");
            game.Enter(seconds: 1);
        },
    };

    /// <summary>Stands before the first enemy.</summary>
    private static void Meet(GameHost game, DeviceKind device)
    {
        Learn(game, device);
        var hero = game.Hero;
        game.Get<IHeroSafeModeProvider>().SetSafeMode(false);
        game.Get<IEnemySpawnService>().SpawnEnemy("enemy.rat.tutorial", 1, hero.Position + new Vector2(2.5f, -1), hero.CurrentRoomInstanceId);
        game.Run(seconds: 1.5);
    }

    private static void GoToArtifact(GameHost game)
    {
        Learn(game, ManualAttackSignal.Default);
        var hero = game.Hero;
        var stand = game.Scene.Root.CreateAt<ArtifactStand>(hero.Position + new Vector2(0, 1), ArtifactStand.Template);
        stand.Artifact = game.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().ArtifactModels[6];
        stand.Used += artifact => (stand.Artifact, _) = (null, game.Get<IArtifactManager>().TakeArtifact(artifact));
        game.Run(seconds: 1);
    }

    /// <summary>Accepts the welcome, and walks unless the lesson about that is wanted.</summary>
    private static void Learn(GameHost game, params object[] signals)
    {
        game.Enter(seconds: 2);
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
