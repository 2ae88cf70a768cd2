/*
 * Checks that large enemies block a walking hero, let a dashing one through and do not fling him
 * about. Keys are pressed as a player would, and the hero's place is compared before and after
 * every single step, because a jump in one frame would not show in the end position. Plant gives
 * an enemy that stands still, while the last test lets it fight freely.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Enemies;

/// <summary>Large enemies stand in the way. The hero walks to the right, and they stand on his way.</summary>
public sealed class SolidEnemyTests : IDisposable
{
    private readonly Arena _arena = new();

    [Theory]
    [InlineData("enemy.rat", false, true)]
    [InlineData("enemy.golem", false, false)]
    [InlineData("enemy.knight.boss", false, false)]
    [InlineData("enemy.dog.miniboss", false, false)]
    [InlineData("enemy.golem", true, true)]
    public void A_large_enemy_stops_who_walks_but_not_who_dashes(string kind, bool dashes, bool passes)
    {
        var enemy = Plant(kind, new(1.6f, 0));
        _arena.Game.Press(Key.D);
        if (dashes) _arena.Game.Press(Key.Space);
        for (var steps = 0; steps < 60; steps++)
        {
            var before = Hero;
            _arena.Game.Step();
            // A dash is faster than this limit, so it is left out. For a walker, anything above
            // two steps in one frame means that he was pushed.
            if (!dashes) Assert.InRange(Vector2.Distance(before, Hero), 0, 2 * HeroInRoom.Step);
            if (!passes) Assert.True(Vector2.Distance(Hero, enemy.Position) > enemy.SceneObject.Get<CharacterColliderService>().Girth + .2f);
        }
        // The enemy stands at 1.6, so beyond 3 and still near the middle line means that he went
        // through it and not around.
        Assert.Equal(passes, Hero.X > 3 && MathF.Abs(Hero.Y) < .3f);
    }

    [Theory]
    [InlineData("enemy.knight")]
    [InlineData("enemy.slime.boss.red")]
    [InlineData("enemy.skeleton.stormtrooper.miniboss")]
    [InlineData("enemy.golem.boss")]
    [InlineData("enemy.imp.black.boss")]
    public void Whatever_a_large_enemy_does_the_hero_is_never_thrown_about(string kind)
    {
        _arena.Spawn(kind, new(-3, 0));
        foreach (var key in new[] { Key.A, Key.D, Key.W, Key.A, Key.S, Key.D })
        {
            _arena.Game.Press(key);
            for (var steps = 0; steps < 120; steps++)
            {
                var before = Hero;
                _arena.Game.Step();
                // The limit is three steps here, one more than above, since this enemy moves and
                // attacks as well.
                Assert.InRange(Vector2.Distance(before, Hero), 0, 3 * HeroInRoom.Step);
            }
            _arena.Game.Release(key);
        }
    }

    public void Dispose() => _arena.Dispose();

    private Vector2 Hero => _arena.Hero.WorldPosition();

    /// <summary>
    /// Spawns an enemy that neither walks nor attacks. The blockers need a step to work, and the
    /// position is set last because the enemy may have moved in the steps before.
    /// </summary>
    private IEnemy Plant(string kind, Vector2 place)
    {
        var enemy = _arena.Spawn(kind, place);
        _arena.Game.Step();
        enemy.Entity.Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
        _arena.Game.Step();
        enemy.Entity.Set(new Position(place));
        return enemy;
    }
}
