using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick;

/// <summary>
/// Plays a little of all that comes after the title, in a game of its own that nobody sees. Everything takes many times as long when it is done
/// for the first time, since its code has to be compiled and tied together, and a player would feel that.
/// </summary>
internal sealed class Rehearsal : IDisposable
{
    private const int Rooms = 3;

    private readonly GameHost _game;
    private readonly Stage _stage = new();

    private Rehearsal(Action<object, Exception>? report) =>
        _game = new(report: report, scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle) });

    /// <param name="report">As for <see cref="GameHost"/>.</param>
    public static void Play(Action<object, Exception>? report = null)
    {
        using var rehearsal = new Rehearsal(report);
        rehearsal.Run(seconds: 1);
        rehearsal.OpenPages();
        rehearsal.GoToBattle();
        rehearsal.Fight();
        rehearsal.Win();
    }

    public void Dispose() => _game.Dispose();

    private void OpenPages()
    {
        foreach (var way in _game.Scene.Root.FindAllBelow<PageButton>().ToArray())
        {
            way.SceneObject.Get<Button>().Click();
            Run(seconds: .5);
            _game.Press(Key.Escape);
            Run(seconds: .1);
            _game.Release(Key.Escape);
            Run(seconds: .5);
        }
    }

    private void GoToBattle()
    {
        _game.Scene.Root.FindChild("_startSmMissionButton")!.Get<Button>().Click();
        Run(seconds: 1);
    }

    private void Fight()
    {
        var hero = _game.Scene.Services.Resolve<ICharactersContainer>().HeroRx.CurrentValue!;
        hero.Entity.Set(new Health(float.MaxValue));
        _game.Press(MouseButton.Left);
        var spawn = _game.Scene.Services.Resolve<IEnemySpawnService>();
        var rooms = _game.Scene.Services.Resolve<IFloorSpawnContainer>().Rooms.Where(room => room.IsBattle);
        // Each kind of enemy moves and attacks in its own way, and the player may meet any of them next.
        foreach (var (room, guests) in rooms.Zip(EnemyKinds.All.Chunk(EnemyKinds.All.Count / Rooms + 1)))
        {
            hero.SceneObject.Position = room.SpawnPosition + room.RoomSize / 2;
            Run(seconds: 2);
            foreach (var kind in guests) spawn.SpawnEnemy(kind.Id, lvl: 1, hero.SceneObject.Position, room.InstanceId);
            _game.Press(Key.K);
            Run(seconds: .5);
            _game.Release(Key.K);
            Run(seconds: 1.5);
            foreach (var enemy in Query.All<EnemyTag, Health>().None<DeadTag, DisposeTag>().In(_game.Scene.World.Entities)) enemy.Set(new Health(0));
            foreach (var prop in _game.Scene.Root.FindAllBelow<PropsDestroyHandler>().Take(2).ToArray()) prop.OnDamage();
            Run(seconds: 2);
        }
    }

    /// <summary>Does what the gate of the last floor does.</summary>
    private void Win()
    {
        _game.Scene.Services.Resolve<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        _game.Scene.Services.Resolve<SignalBus>().Fire(new EndSegmentSignal());
        Run(seconds: 2);
    }

    private void Run(double seconds)
    {
        for (var steps = (int)(seconds / GameHost.StepLength); steps > 0; steps--)
        {
            _game.Step();
            _stage.Clear();
            _stage.Camera = new(default, new(1280, 720), 1);
            _game.Draw(_stage);
        }
    }
}
