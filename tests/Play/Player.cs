using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Play;

/// <summary>Plays with keys and mouse, and knows no more than a careful player sees.</summary>
internal sealed class Player(GameHost game)
{
    private const float Keep = 3.5f, Danger = 1.6f, Patience = 25;

    private static readonly (Key Key, Vector2 Way)[] Keys =
        [(Key.D, Vector2.UnitX), (Key.A, -Vector2.UnitX), (Key.W, Vector2.UnitY), (Key.S, -Vector2.UnitY)];

    /// <summary>What is pressed when a run is over.</summary>
    private static readonly (string Button, string End)[] Ends = [("home", "fell"), ("_closeButton", "fell"), ("collectGoldButton", "won"), ("collectButton", "won")];

    private static readonly Vector2[] Ways =
        [default, .. Enumerable.Range(0, 8).Select(way => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(way * MathF.PI / 4)))];

    private (int Rooms, int Floor, float Health) _progress;
    private double _lastProgress;
    private FloorMap? _map;
    private object? _mapOf;

    public float DamageTaken { get; private set; }

    public int Floors { get; private set; }

    private double Now => game.Scene.Loop.RealTime.Seconds;   // which passes in a pause, too

    /// <summary>Plays one run to its end in the hub.</summary>
    /// <returns>Why it ended.</returns>
    public string PlayRun(Action everyStep)
    {
        _lastProgress = Now;
        while (game.Scene.Name == GameScenes.Level)
        {
            foreach (var (button, end) in Ends)
                if (game.Scene.Root.FindChild(button) is { IsActiveInScene: true } shown)
                {
                    Release();
                    Wait();
                    shown.Get<Button>().Click();
                    Wait();
                    return end;
                }
            Act();
            for (var step = 0; step < 6; step++)
            {
                game.Step();
                everyStep();
            }
            if (Now - _lastProgress > Patience) return "stuck at " + Get<ICharactersContainer>().HeroRx.CurrentValue?.Position;
        }
        Release();
        return "won";
    }

    /// <summary>Presses what lies in the way between two runs.</summary>
    public void Click(string button)
    {
        game.Scene.Root.FindChild(button)?.Get<Button>().Click();
        Wait();
    }

    public void Wait() => game.Run(seconds: 1.5);

    private void Act()
    {
        if (Get<IPauseService>().IsPaused.Value)
        {
            Tap(Key.Enter);   // the first one shows what would be chosen, the next one chooses it
            return;
        }
        if (Get<ICharactersContainer>().HeroRx.CurrentValue is not { Entity.Exists: true } hero) return;
        var floor = Get<IFloorSpawnContainer>();
        if (floor.Rooms.Count == 0) return;
        if (_mapOf != floor.Rooms) (_map, _mapOf, Floors) = (new(game.Scene), floor.Rooms, Floors + 1);
        var enemies = Enemies().ToArray();
        Note(hero, floor, enemies);
        if (enemies.Length > 0) Fight(hero.Position, enemies);
        else Walk(hero.Position, floor);
    }

    private void Note(IHeroController hero, IFloorSpawnContainer floor, IEnemy[] enemies)
    {
        var health = hero.Entity.Read<Health>().Value;
        if (health < _progress.Health) DamageTaken += _progress.Health - health;
        var cleared = floor.Rooms.Count(room => Get<ILevelProgressProvider>().IsClearedRoom(room.InstanceId));
        var wounds = (int)enemies.Sum(enemy => enemy.Entity.Exists ? enemy.Entity.Read<Health>().Value : 0);
        var progress = (cleared * 100_000 - wounds, Floors, health);
        if (progress.Item1 != _progress.Rooms || progress.Floors != _progress.Floor || hero.CurrentRoomInstanceId != _room)
            (_lastProgress, _room) = (Now, hero.CurrentRoomInstanceId);
        _progress = progress;
    }

    private int _room;

    private void Fight(Vector2 place, IEnemy[] enemies)
    {
        game.Press(MouseButton.Left);
        var best = Ways.MinBy(way => Threat(place + way * 1.2f, enemies));
        Steer(best);
        if (enemies.Any(enemy => Vector2.Distance(enemy.Position, place) < Danger)) Tap(Key.Space);
    }

    /// <summary>Near enemies and walls are bad, being far from all of them is no use either.</summary>
    private float Threat(Vector2 place, IEnemy[] enemies)
    {
        if (!_map!.IsFree(place)) return 1000;
        var threat = 0f;
        foreach (var enemy in enemies)
        {
            var distance = Vector2.Distance(enemy.Position, place);
            threat += distance < Keep ? (Keep - distance) * 4 : 0;
        }
        return threat + MathF.Max(0, enemies.Min(enemy => Vector2.Distance(enemy.Position, place)) - Keep);
    }

    private void Walk(Vector2 place, IFloorSpawnContainer floor)
    {
        game.Release(MouseButton.Left);
        var next = floor.Rooms.FirstOrDefault(room => room.IsBattle && !Get<ILevelProgressProvider>().IsClearedRoom(room.InstanceId));
        var goal = next is not null ? next.SpawnPosition + next.RoomSize / 2 : game.Scene.Get<ExitGate>().SceneObject.Position - new Vector2(0, .5f);
        if (_map!.NextStep(place, goal) is { } step) Steer(step - place);
    }

    private IEnumerable<IEnemy> Enemies()
    {
        foreach (var (_, room) in Get<ICharactersContainer>().EnemiesRx)
            foreach (var enemy in room) yield return enemy;
    }

    private void Steer(Vector2 way)
    {
        foreach (var (key, side) in Keys)
            if (way != default && Vector2.Dot(Vector2.Normalize(way), side) > .35f) game.Press(key);
            else game.Release(key);
    }

    private void Tap(Key key)
    {
        game.Press(key);
        game.Step();
        game.Release(key);
    }

    private void Release()
    {
        Steer(default);
        game.Release(MouseButton.Left);
    }

    private T Get<T>() => game.Scene.Services.Resolve<T>();
}
