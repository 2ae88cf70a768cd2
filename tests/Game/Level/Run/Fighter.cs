using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Tests.Runs;

/// <summary>Fights with the buttons that a player has: shoots, keeps its distance, dashes out of trouble and lets the power attack go.</summary>
internal sealed class Fighter(GameHost game)
{
    private const float Near = 3, Far = 6, Trouble = 1.2f;
    private const int Short = 15;

    private Vector2 _last;
    private (int Steps, int Side) _around = (0, 1);   // where something stands in its way
    private int _patience = Short;                    // each time it is held again it goes further

    private IHeroController Hero => game.Hero;

    /// <returns>How many seconds the room has taken.</returns>
    public double Beat(IRoomSpawnHelper room)
    {
        game.Enter(room);
        game.Press(MouseButton.Left);
        var steps = 0;
        for (; steps < 1200 && room.Exits.Any(exit => exit.IsClosed); steps++)
        {
            Step(room.SpawnPosition + room.RoomSize / 2, canAim: steps % 32 < 2);
            game.Run(seconds: .1);
        }
        game.Release(MouseButton.Left);
        game.Input.Pad.Tilt(default, default);
        game.Await(() => !Hero.Entity.Has<IgnoreTrapsTag>());   // he may have fallen into a hole at last
        return steps * .1;
    }

    private void Step(Vector2 middle, bool canAim)
    {
        game.Release(Key.Space);
        var enemies = game.Get<ICharactersContainer>().EnemiesRx.SelectMany(room => room.Value).Where(enemy => !enemy.Entity.Has<DeadTag>());
        if (enemies.MinBy(enemy => Vector2.Distance(enemy.Position, Hero.Position)) is not { } enemy) return;
        var (way, distance) = (enemy.Position - Hero.Position, Vector2.Distance(enemy.Position, Hero.Position));
        var aside = new Vector2(-way.Y, way.X);
        if (distance < Far) _patience = Short;
        if (--_around.Steps < 0 && distance > Far && Vector2.Distance(_last, Hero.Position) < .05f) _around = (_patience += 5, -_around.Side);
        _last = Hero.Position;
        var walk = _around.Steps > 0 ? aside * _around.Side : distance < Near ? (middle - Hero.Position) * .3f - way : distance > Far ? way : aside;
        game.Input.Pad.Tilt(Vector2.Normalize(walk), canAim ? Vector2.Normalize(way) : default);
        if (distance < Trouble) game.Press(Key.Space);
    }
}
