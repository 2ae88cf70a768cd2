/*
 * Checks shots and the attack service in a full arena: reuse of shot objects, attacks whose owner
 * dies, and attacks that fail halfway. The first test creates shots directly from their templates,
 * while the others go through IAttackService. Local functions keep the repeated call in one place,
 * so that the two calls being compared differ in nothing else.
 */
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Attacks;

public class AttackTests
{
    [Fact]
    public void A_shot_that_lives_again_is_like_a_new_one()
    {
        using var arena = new Arena();
        foreach (var kind in AmmoKind.All.Values)
        {
            var shot = Shoot(kind.Path);
            var look = LookOf(shot);
            arena.Game.Step();
            // A shot may have a stop controller or not, and its entity may already be gone after
            // Stop, so both are checked before it is sent back for reuse.
            shot.Find<AmmoStopController>()?.Stop();
            if (shot.Entity.Exists) shot.Entity.Add<DisposeTag>();
            arena.Game.Run(seconds: .5);
            Assert.False(shot.Exists, kind.Name);
            // Assert.Same demands the very same object, which proves that it was reused; the next
            // line then proves that its first life left no trace.
            Assert.Same(shot, Shoot(kind.Path));
            Assert.Equal(look, LookOf(shot));
        }

        SceneObject Shoot(string template)
        {
            var shot = arena.Game.Scene.Root.CreateAt(new(5, 5), template);
            shot.Get<AmmoToEntityConverter>().Begin(new([], []));
            return shot;
        }

        // Inactive parts are included, as a part left switched off would otherwise go unnoticed.
        // ToArray takes the values now; a lazy query would read the first look after the shot had
        // changed.
        static IEnumerable<object?> LookOf(SceneObject shot) => shot.FindAllBelow<SceneComponent>(inactive: true).Select(part => (object)
            (part.GetType(), part.IsEnabled, part.SceneObject.IsActiveInScene, part.SceneObject.ToWorld, (part as ShotFigure)?.Lift)).ToArray();
    }

    [Theory]
    [InlineData("enemy.cultist", AttackMode.CastToTarget, "FireCastAmmo")]
    [InlineData("enemy.cultist.avatar", AttackMode.ConsecutiveN, "FireAmmo")]
    public void What_the_fallen_have_begun_still_hurts_as_much(string kind, AttackMode mode, string ammo)
    {
        using var arena = new Arena();
        var enemy = arena.Spawn(kind, new(-2, 0), lvl: 5);
        arena.Game.Run(seconds: .1);
        arena.Get<IAttackService>().AttackOfEnemy(enemy.Entity, mode, ammo, kind + ".ammo", [enemy.Position], NoSounds.All, amount: 2, delay: .5f);
        // The blow falls right after the attack is ordered, and .4 seconds later the enemy's
        // entity is gone, before the attack's delay of .5 is over.
        enemy.Entity.Append(new Damage(1_000_000, DamageType.Base));
        arena.Game.Run(seconds: .4);
        Assert.False(enemy.Entity.Exists);
        // Read after the enemy's death, so that what is lost from here on comes from the attack it
        // left behind. The loss has a lower bound alone, since more than one shot may hit.
        var health = arena.Hero.Read<Health>().Value;
        arena.Game.Run(seconds: 1);
        Assert.InRange(health - arena.Hero.Read<Health>().Value, enemy.BaseDamage, float.MaxValue);
    }

    [Fact]
    public void An_attack_that_fails_leaves_no_shots_to_the_next_one()
    {
        using var arena = new Arena();
        var imp = arena.Spawn("enemy.imp.up", new(4, 0));
        arena.Game.Step();
        // The unknown name makes the attack throw. Whatever it had prepared must be dropped, or
        // the good attack after it would bring more than its single shot.
        Assert.Throws<KeyNotFoundException>(() => Attack("NoSuchAmmo"));
        Attack("FireAmmo");
        Assert.Single(arena.Game.Scene.Root.FindAllBelow<AmmoToEntityConverter>());

        void Attack(string ammo) => arena.Get<IAttackService>().AttackOfEnemy(
            imp.Entity, AttackMode.Simple, ammo, "enemy.imp.up.ammo", [default], NoSounds.All);
    }
}
