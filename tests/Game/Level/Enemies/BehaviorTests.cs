using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Tests.Enemies;

/// <summary>What enemies without a mind of their own do when the hero comes and goes.</summary>
public sealed class BehaviorTests : IDisposable
{
    private static readonly Vector2 Home = new(-7, -7);

    private readonly Arena _arena = new();

    [Theory]
    [InlineData("enemy.golem", true)]
    [InlineData("enemy.cultist.assassin", true)]
    [InlineData("enemy.dog", false)]
    public void Who_has_lost_the_hero_goes_home_but_hounds_never_give_up(string kind, bool goesHome)
    {
        _arena.PutHero(Home + new Vector2(4.5f, 0));
        var enemy = _arena.Spawn(kind, Home);
        _arena.Game.Run(seconds: 4);
        Assert.True(Vector2.Distance(Home, enemy.Position) > .5f);
        _arena.PutHero(new(8, 8));
        _arena.Game.Run(seconds: 14);
        Assert.True(Vector2.Distance(goesHome ? Home : new(8, 8), enemy.Position) < 3.5f);
    }

    [Theory]
    [InlineData("enemy.golem")]
    [InlineData("enemy.golem.red")]
    [InlineData("enemy.dog")]
    [InlineData("enemy.slime.small.red")]
    [InlineData("enemy.imp.up.miniboss")]
    [InlineData("enemy.cultist.assassin")]
    [InlineData("enemy.skeleton.stormtrooper.miniboss")]
    public void Who_is_shot_from_afar_comes(string kind)
    {
        _arena.PutHero(Home + new Vector2(11, 0));
        _arena.Hero.Set(new AttackDistance(20));
        var enemy = _arena.Spawn(kind, Home);
        _arena.Game.Step();
        enemy.Entity.Set(new Health(10_000));
        _arena.Game.Press(Key.J);
        _arena.Game.Run(seconds: 8);
        Assert.True(Vector2.Distance(Home, enemy.Position) > 4);
    }

    [Fact]
    public void Who_has_a_mind_comes_after_a_single_hit_from_across_the_room()
    {
        var far = -Home;
        _arena.PutHero(far);
        var skeleton = _arena.Spawn("enemy.skeleton", Home);
        _arena.Game.Run(seconds: 2);
        skeleton.Entity.Append(new Damage(1, DamageType.Base));
        _arena.Game.Run(seconds: 10);
        Assert.True(Vector2.Distance(far, skeleton.Position) < 4);
    }

    [Theory]
    [InlineData("enemy.skeleton")]
    [InlineData("enemy.golem")]
    [InlineData("enemy.cultist.mage")]
    public void Who_is_pushed_into_a_pit_climbs_out(string kind)
    {
        var grid = _arena.Get<ILevelGridsContainer>().LevelGrids[Arena.Room];
        grid.Mark(new Rect(-5, -1, 3, 3), GridNodeType.Trap);
        var enemy = _arena.Spawn(kind, Home);
        _arena.Game.Step();
        enemy.Entity.Set(new Position(new(-3.6f, .5f)));
        _arena.Game.Run(seconds: 6);
        Assert.True(grid.GetNode(enemy.Position)?.IsWalkable);
    }

    /// <summary>No kind has this behaviour, so one of the same needs gets it here.</summary>
    [Fact]
    public void Who_keeps_its_distance_takes_another_place_after_each_blow_and_never_comes_near()
    {
        var golem = _arena.Spawn("enemy.golem", new(-7, 0));
        _arena.Game.Step();
        golem.Entity.Remove<SimpleEnemyBehaviorTag>().Add<OptimalDistanceBehaviorTag>();
        var blows = new List<Vector2>();
        golem.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent =>
        {
            if (clipEvent == "OnAttackEvent") blows.Add(golem.Position);
        };
        for (var seconds = 0f; seconds < 20; seconds += .1f)
        {
            _arena.Game.Run(seconds: .1);
            Assert.True(golem.Position.Length() > golem.Entity.Read<BehaviorParameters>().AttackDistance - .5f);
        }
        Assert.True(blows.Count > 2);
        Assert.Equal(blows.Distinct(), blows);
    }

    [Fact]
    public void Who_is_held_where_it_stands_strikes_from_there()
    {
        var golem = _arena.Spawn("enemy.golem", new(-3, 0));
        _arena.Game.Step();
        golem.Entity.Set(new OptimalAttackQuantity(3));   // from each place, after the first blow
        var blows = 0;
        golem.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent => blows += clipEvent == "OnAttackEvent" ? 1 : 0;
        _arena.Game.Await(() => blows == 2);
        golem.Entity.Append(new InteractionBlocker(InteractionBlockType.MovementBlock));
        _arena.Game.Run(seconds: 12);
        Assert.Equal(4, blows);
    }

    /// <summary>No kind has this attack either. Who is stunned while it prepares loses its request, but not yet its state.</summary>
    [Fact]
    public void Who_attacks_without_aiming_asks_for_it_once()
    {
        var enemy = _arena.Spawn("enemy.golem", new(-1, 0));
        _arena.Game.Step();
        var golem = enemy.Entity;
        golem.Add<SimpleAttackParameters>().Add<AttackPrepareGlobalStateTag>().Add<SimpleAttackPrepareStateTag>();
        _arena.Game.Step();
        Assert.True(golem.Has<AttackTag>());
        golem.Remove<AttackTag>();
        _arena.Game.Step();
        Assert.False(golem.Has<AttackTag>());
    }

    [Fact]
    public void Who_is_held_up_in_a_charge_fights_on()
    {
        _arena.PutHero(Home + new Vector2(4, 0));
        var assassin = _arena.Spawn("enemy.cultist.assassin", Home);
        _arena.Game.Await(() => assassin.Entity.Has<EnemyStopPosition>());
        assassin.Entity.Append(new InteractionBlocker(InteractionBlockType.MovementBlock));
        _arena.Game.Run(seconds: 2);
        assassin.Entity.Buffer<InteractionBlocker>().Clear();
        _arena.Game.Run(seconds: 1);
        var health = _arena.Hero.Read<Health>().Value;
        _arena.Game.Run(seconds: 3);
        Assert.True(_arena.Hero.Read<Health>().Value < health - 10);
    }

    public void Dispose() => _arena.Dispose();
}
