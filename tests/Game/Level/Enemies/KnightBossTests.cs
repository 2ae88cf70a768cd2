/*
 * Checks the knight boss and the companion who hovers near him: the ring of shots, the sword,
 * where she stays and what she does as he dies. The constructor waits out his entrance with the
 * hero far off, then puts the hero at the origin, two units from him. Tests force an attack by
 * adding tags or calling it, or let the knight choose, and listen to the events of the animator to
 * learn when a blow falls.
 */
using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Enemies.Bosses;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Tests.Enemies;

public sealed class KnightBossTests : IDisposable
{
    private readonly Arena _arena = new();
    private readonly IEnemy _knight;

    public KnightBossTests()
    {
        _knight = _arena.Spawn("enemy.knight.boss", new(-2, 0), lvl: 5);
        _arena.PutHero(new(9, 9));   // or it would begin its duel
        // The extra .05 seconds carry the game just past the entrance, so the knight is ready when
        // the hero comes back.
        _arena.Game.Run(BossEntrance.Seconds + .05);
        _arena.PutHero(default);
    }

    [Fact]
    public void Its_ring_is_announced_and_does_its_damage()
    {
        _arena.PutHero(new(9, 9));
        // The tag calls for the ring at once. The time stamp of the last random attack is set to
        // now, so its cooldown counts from here.
        _knight.Entity.Add<KnightBossAroundDamageTag>().Add<MovementBlockTag>().Write<KnightBossRandomAttackCooldown>().LastAttackTimeStamp =
            (float)_arena.Game.Scene.Loop.GameTime.Seconds;
        var ring = Query.All<Ammo, Damage, AmmoSpawnPosition>().In(_arena.Game.Scene.World.Entities);
        _arena.Game.Run(seconds: .4);
        // No shot may exist at .4 seconds, and all twelve must at .6, which leaves the hero time
        // to see the ring coming.
        Assert.True(ring.IsEmpty);
        _arena.Game.Run(seconds: .2);
        var shots = ring.ToArray();
        Assert.Equal(12, shots.Length);
        Assert.All(shots, shot => Assert.True(shot.Buffer<Damage>()[0].Value >= _knight.BaseDamage));
    }

    [Fact]
    public void It_steps_beside_whoever_stands_above_it_before_it_strikes()
    {
        _arena.PutHero(_knight.Position + new Vector2(0, 1.8f));
        var heights = new List<float>();
        _knight.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent =>
        {
            // Notes the height between knight and target at the very moment of the blow. It starts
            // at 1.8, so a knight who struck without moving would break the limit of 1.05.
            if (clipEvent == "OnAttackEvent") heights.Add(MathF.Abs(_knight.Entity.Read<NearestTarget>().CurrentPosition.Y - _knight.Position.Y));
        };
        _arena.Game.Run(seconds: 12);
        // Assert.All passes on an empty list, so a few blows have to be proved first.
        Assert.True(heights.Count > 2);
        Assert.All(heights, height => Assert.InRange(height, 0, 1.05f));
    }

    [Fact]
    public void It_strikes_whoever_keeps_pressing_against_it_from_above()
    {
        var blows = 0;
        _knight.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent => blows += clipEvent == "OnAttackEvent" ? 1 : 0;
        for (var step = 0; step < 600; step++)
        {
            // The hero is put back above the knight before each step, so no step aside can gain
            // the knight a level position. He has to strike from where he is.
            _arena.PutHero(_knight.Position + new Vector2(0, .95f));
            _arena.Game.Step();
        }
        Assert.True(blows > 2);
    }

    [Fact]
    public void Its_sword_reaches_nobody_who_has_got_away()
    {
        var hasStruck = false;
        _knight.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent =>
        {
            // The hero leaves once the swing has begun, ten units away from where the knight
            // stood, so reach must be judged when the blow falls and not when it starts.
            if (clipEvent == "OnAttackStartedEvent") _arena.PutHero(new(8, 0));
            hasStruck |= clipEvent == "OnAttackEvent";
        };
        _knight.Entity.Add<StartAttackTag>();
        _arena.Game.Run(seconds: 1.5);
        // Without this, full health could just mean that no blow was ever finished.
        Assert.True(hasStruck);
        Assert.Equal(1_000_000, _arena.Hero.Read<Health>().Value);
    }

    [Fact]
    public void Its_companion_throws_fire_and_does_not_end_its_own_blow()
    {
        _arena.PutHero(new(9, 9));
        var (hasThrown, hasEnded) = (false, false);
        _knight.SceneObject.FindChild("KnightGirl")!.Get<UnitFigure>().Animator.Reached += clipEvent =>
        {
            hasThrown |= clipEvent == "OnAttackEvent";
            // Her figure raises the same event names as his. At each of her events the knight is
            // checked for the tag that would end his attack.
            hasEnded |= _knight.Entity.Has<AttackEndTag>();
        };
        _knight.SceneObject.Get<KnightGirl>().Attack();
        _arena.Game.Run(seconds: 2);
        Assert.True(hasThrown);
        Assert.False(hasEnded);
        Assert.Contains(_arena.Get<ILevelContainer>().AmmoObjectsContainer.Children, shot => shot.Name.EndsWith("GirlFireAmmo", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(-2, 5)]
    [InlineData(-8.5f, 0)]   // no room behind it
    [InlineData(-8.5f, 8.5f)]
    public void Its_companion_hovers_where_one_could_walk(float x, float y)
    {
        var grid = _arena.Get<ILevelGridsContainer>().LevelGrids[Arena.Room];
        grid.Mark(new Vector2(-5.3f, 5.8f), new(1, 1), GridNodeType.Props);   // where she would be behind the first one
        var knight = _arena.Spawn("enemy.knight.boss", new(x, y), lvl: 5);
        _arena.Game.Run(seconds: .5);   // he stands still as he comes
        var place = knight.SceneObject.FindChild("KnightGirl")!.Position;
        // The pattern fails for a missing node too, so a place outside the grid counts as one
        // where nobody could walk.
        Assert.True(grid.GetNode(place) is { NodeType: GridNodeType.Floor }, $"she is at {place}, the knight at {knight.Position}");
    }

    [Fact]
    public void Its_companion_does_nothing_while_it_fades_away()
    {
        _knight.Entity.Append(new Damage(1_000_000, DamageType.Base));
        // The entity goes before the scene object does. In that gap the companion can still be
        // called, but there is no knight's entity left to act for.
        _arena.Game.Await(() => !_knight.Entity.Exists);
        Assert.False(_knight.IsDestroyed);
        _knight.SceneObject.Get<KnightGirl>().Attack();
        _arena.Game.Run(seconds: .2);
        Assert.NotEqual("Attack", _knight.SceneObject.FindChild("KnightGirl")!.Get<UnitFigure>().Animator.State);
    }

    public void Dispose() => _arena.Dispose();
}
