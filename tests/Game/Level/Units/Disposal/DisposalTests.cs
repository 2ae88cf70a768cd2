/*
 * Checks how entities marked with DisposeTag leave the world, with the parts linked to them, and
 * how AutoDispose sets that mark when its time is up. Fight supplies the world, and its Run
 * advances the frames.
 */
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Disposal;

public class DisposalTests
{
    private readonly Fight _fight = new();

    [Fact]
    public void An_owner_takes_its_parts_along()
    {
        var (owner, part) = (_fight.Make("archetype.enemy.rat"), _fight.Make("archetype.character.healthBar"));
        owner.Linked.Add(part);
        owner.Add<DisposeTag>();
        _fight.Run();
        Assert.False(owner.Exists || part.Exists);
    }

    [Fact]
    public void A_part_that_goes_alone_is_forgotten_by_its_owner()
    {
        var (owner, part) = (_fight.Make("archetype.enemy.rat"), _fight.Make("archetype.character.healthBar"));
        owner.Linked.Add(part);
        part.Add<DisposeTag>();
        _fight.Run();
        Assert.False(part.Exists);
        // Linked also lists the owner itself, so one entry remains once the part is gone.
        Assert.Equal(owner, Assert.Single(owner.Linked).Entity);
    }

    [Fact]
    public void A_clock_runs_out_in_game_time_only()
    {
        var timed = _fight.Entities.Create().Set(new AutoDispose(.5));
        _fight.Run(30);
        _fight.World.Suspended = true;
        // A hundred suspended frames with no time in them must not use up the half second; five
        // ordinary ones then finish it.
        _fight.Run(100, delta: 0);
        _fight.World.Suspended = false;
        Assert.True(timed.Exists);
        _fight.Run(5);
        Assert.False(timed.Exists);
    }

    [Fact]
    public void A_clock_of_no_time_leaves_one_whole_frame()
    {
        var timed = _fight.Entities.Create().Set(new AutoDispose(0));
        _fight.Run();
        // The first frame only sets the mark, which gives other systems a frame to see it; the
        // next one removes the entity.
        Assert.True(timed.Has<DisposeTag>());
        _fight.Run();
        Assert.False(timed.Exists);
    }
}
