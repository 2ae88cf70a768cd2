using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Play;

/// <summary>What happened in one room.</summary>
/// <param name="Room">Its name among the room files.</param>
/// <param name="Enemies">Who came with the waves.</param>
/// <param name="Lost">The share of his health that it cost the hero.</param>
/// <param name="Seconds">From the first enemy to the last.</param>
/// <param name="BossSeconds">As long as a boss lived.</param>
internal sealed record Fight(int Floor, string Room, string Enemies, bool HasBoss, float Lost, double Seconds, double BossSeconds);

/// <summary>Looks on while a run is played, and notes each of its fights.</summary>
internal sealed class FightWatch(GameHost game)
{
    private readonly List<Fight> _fights = [];
    private readonly HashSet<IEnemy> _seen = [];
    private object? _floor;
    private string _roomName = "";
    private int _floors, _room;
    private float _health, _lost;
    private double _seconds, _bossSeconds;

    public double Seconds { get; private set; }

    /// <summary>With the doors shut.</summary>
    public double SecondsLocked { get; private set; }

    public IReadOnlyList<Fight> Fights
    {
        get
        {
            End();
            return _fights;
        }
    }

    /// <summary>To be called after each step of the game.</summary>
    public void Look()
    {
        if (game.Scene.Name != GameScenes.Level) return;
        Seconds += GameHost.StepLength;
        var characters = game.Get<ICharactersContainer>();
        if (characters.HeroRx.CurrentValue is not { Entity.Exists: true } hero) return;
        var rooms = game.Get<IFloorSpawnContainer>().Rooms;
        if (hero.CurrentRoomInstanceId != _room || rooms != _floor) End();
        if (rooms != _floor) (_floor, _floors) = (rooms, _floors + 1);
        _room = hero.CurrentRoomInstanceId;
        if (game.Get<IFloorSpawnContainer>().FindRoom(_room)?.Exits.Any(exit => exit.IsClosed) == true) SecondsLocked += GameHost.StepLength;
        if (characters.EnemiesRx.TryGetValue(_room, out var enemies))
        {
            foreach (var enemy in enemies)
                if (_seen.Add(enemy) && _seen.Count == 1) _roomName = game.Get<IFloorSpawnContainer>().FindRoom(_room)!.CurrentRoom.PrefabName;
            if (enemies.Count > 0) _seconds += GameHost.StepLength;
            if (enemies.Any(IsBoss)) _bossSeconds += GameHost.StepLength;
        }
        var health = hero.Entity.Read<Health>();
        if (health.Value < _health) _lost += (_health - health.Value) / health.Max;
        _health = health.Value;
    }

    private void End()
    {
        if (_seen.Count > 0)
            _fights.Add(new(_floors, _roomName, string.Join(" ", _seen.Where(enemy => enemy.WaveConf.Length > 0).Select(enemy => enemy.EnemyId).Order()),
                _seen.Any(IsBoss), _lost, _seconds, _bossSeconds));
        _seen.Clear();
        (_lost, _seconds, _bossSeconds) = (0, 0, 0);
    }

    private static bool IsBoss(IEnemy enemy) => enemy is Enemy { IsBoss: true };
}
