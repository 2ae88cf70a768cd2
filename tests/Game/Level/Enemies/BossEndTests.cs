using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies.Bosses;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Tests.Enemies;

public sealed class BossEndTests : IDisposable
{
    private readonly Arena _arena = new();

    public void Dispose() => _arena.Dispose();

    /// <summary>Whatever it was about to do: the doors wait for it.</summary>
    [Theory]
    [InlineData("enemy.slime.boss.red")]
    [InlineData("enemy.imp.black.boss")]
    [InlineData("enemy.golem.boss")]
    [InlineData("enemy.cultist.boss.avatar")]
    [InlineData("enemy.knight.boss")]
    [InlineData("enemy.knight.king.boss")]
    public void A_boss_takes_its_company_and_its_shots_along_and_is_gone_once_it_has_fallen(string id)
    {
        var (boss, rat) = (_arena.Spawn(id, new(3, 0), lvl: 5), _arena.Spawn("enemy.rat", new(-8, 8)));
        var enemies = _arena.Get<ICharactersContainer>().EnemiesRx[Arena.Room];
        _arena.Game.Run(BossEntrance.Seconds);
        _arena.Game.Await(() => boss.SceneObject.Get<UnitFigure>().Animator.State is "Attack" or "Attack2");
        _arena.Get<IAttackService>().SpawnAmmoOnPosition(boss.Entity, "KnightCastAreaAmmo", default, default, "enemy.knight.cast.area.ammo", NoSounds.All);
        boss.Entity.Append(new Damage(1_000_000, DamageType.Base));
        _arena.Game.Run(seconds: .2);
        Assert.Empty(_arena.Get<ILevelContainer>().AmmoObjectsContainer.FindAllBelow<CastCircle>());
        Assert.Contains(boss, enemies);
        Assert.DoesNotContain(rat, enemies);
        _arena.Spawn("enemy.rat", new(-8, 8));   // called before the boss fell
        _arena.Game.Run(seconds: 2);
        Assert.Empty(enemies);
        Assert.Empty(_arena.Faults);
    }

    [Fact]
    public void A_falling_boss_warns_of_no_blow_and_calls_nobody()
    {
        var boss = _arena.Spawn("enemy.slime.boss.red", new(9, 9), lvl: 5);
        _arena.PutHero(new(-9, -9));
        _arena.Game.Run(BossEntrance.Seconds);
        boss.Entity.Append(new Damage(1_000_000, DamageType.Base));
        _arena.Game.Await(() => boss.Entity.Has<DeadTag>());
        _arena.PutHero(boss.Position - Vector2.UnitX);
        Query.All<SpawnMobEffectTag>().In(_arena.Game.Scene.World.Entities).ToArray().Single().Add<EffectActionTag>();   // it was about to
        for (var steps = 0; steps < 30; steps++)
        {
            _arena.Game.Step();
            Assert.Equal([boss], _arena.Get<ICharactersContainer>().EnemiesRx[Arena.Room]);   // nor anybody who falls with it at once
        }
        Assert.DoesNotContain("BlowComes", _arena.Sounds);
    }
}
