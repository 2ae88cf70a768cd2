using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Tests.Heroes;

public class ResurrectionTests
{
    [Fact]
    public void The_hero_returns_whole_and_is_safe_for_a_moment()
    {
        using var room = new HeroInRoom();
        var hero = room.Hero.Entity;
        hero.Append(new Damage(1_000_000, DamageType.Base));
        room.Game.Run(.1);
        Assert.True(hero.Has<DeadTag>());
        room.Get<IPlayerEntityService>().Resurrect();
        Hit();
        Assert.Equal(hero.Read<Health>().Max, hero.Read<Health>().Value);
        room.Game.Run(3.3);   // as he falls, time runs slowly
        Hit();
        Assert.True(hero.Read<Health>().Value < hero.Read<Health>().Max);
        Assert.False(hero.Has<DeadTag>());

        void Hit()
        {
            hero.Append(new Damage(10, DamageType.Base));
            room.Game.Step();
        }
    }
}
