/*
 * Follows an enemy from a deadly blow to its removal, and the harm a red slime does as it dies.
 * Both tests let the arena run briefly after spawning, then append far more damage than the enemy
 * can bear.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Deaths;

public class EnemyDeathTests
{
    [Fact]
    public void An_enemy_dies_once_two_frames_after_the_blow()
    {
        using var arena = new Arena();
        var deaths = 0;
        arena.Game.Scene.Signals.SubscribeRx<EnemyDieSignal>(_ => deaths++);
        var enemy = arena.Spawn("enemy.rat", new(3, 3));
        arena.Game.Run(.1);
        enemy.Entity.Append(new Damage(10_000, DamageType.Base));
        // The signal comes in the third step after the blow, and by then the enemy has left the
        // room's list. The second that follows shows that it is not sent again and that the scene
        // object is destroyed too.
        arena.Game.Step();
        arena.Game.Step();
        Assert.Equal(0, deaths);
        arena.Game.Step();
        Assert.Equal(1, deaths);
        Assert.Empty(arena.Game.Get<ICharactersContainer>().EnemiesRx[Arena.Room]);
        arena.Game.Run(1);
        Assert.Equal((1, true), (deaths, enemy.IsDestroyed));
    }

    [Fact]
    public void A_red_slime_bursts_where_it_dies()
    {
        using var arena = new Arena();
        var slime = arena.Spawn("enemy.slime.red", new(-.5f, 0));
        arena.Game.Run(.1);
        // The loss is compared, not the health itself, so the hero's starting health does not
        // matter.
        var before = arena.Hero.Read<Health>().Value;
        slime.Entity.Append(new Damage(10_000, DamageType.Base));
        arena.Game.Run(.1);
        Assert.InRange(before - arena.Hero.Read<Health>().Value, 4, 7);
    }
}
