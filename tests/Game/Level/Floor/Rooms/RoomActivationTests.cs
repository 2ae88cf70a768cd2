/*
 * Checks that command entities wake and put to sleep the enemies of a room by its id, and that the
 * hero's automatic attack pauses accordingly.
 */
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Activation;

public class RoomActivationTests
{
    [Fact]
    public void Only_the_room_of_the_hero_is_awake()
    {
        var fight = new Fight();
        var (here, there) = (Rat(1).Add<InActiveTag>(), Rat(2));
        // Both commands fall into one run. The hero's attack is paused after it although room 1
        // woke up; only the later waking of room 2 lifts the pause.
        fight.Entities.Create().Set(new ActivateByRoomId(1));
        fight.Entities.Create().Set(new DeactivationByRoomId(2));
        fight.Run();
        Assert.Equal((false, true, true), (here.Has<InActiveTag>(), there.Has<InActiveTag>(), fight.Hero.Has<AutoAttackPauseTag>()));
        fight.Entities.Create().Set(new ActivateByRoomId(2));
        fight.Run();
        Assert.Equal((false, false), (there.Has<InActiveTag>(), fight.Hero.Has<AutoAttackPauseTag>()));

        Brevane.Engine.Ecs.Entity Rat(int room) => fight.Make("archetype.enemy.rat", "enemy.rat").Set(new RoomInstanceId(room));
    }
}
