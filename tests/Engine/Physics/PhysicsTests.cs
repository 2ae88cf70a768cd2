/*
 * Checks PhysicsWorld with walls given by IsSolid for cells of one unit, and with colliders as
 * boxes or circles. The tests set velocities or positions, advance the world in steps of a
 * sixtieth of a second, and look at where bodies end up or which contacts were reported. Contacted
 * writes the phases to a shared log, with "area" added for triggers. World and log are new for
 * each test.
 */
using System.Numerics;
using Brevane.Engine.Tests;

namespace Brevane.Engine.Physics.Tests;

public class PhysicsTests
{
    private const float Step = 1 / 60f;

    private readonly PhysicsWorld _world = new();
    private readonly List<string> _log = [];

    public PhysicsTests() => _world.Contacted = contact => _log.Add(contact.Phase + (contact.IsTrigger ? " area" : ""));

    [Theory]
    [InlineData(true, 3)]
    [InlineData(true, 60)]
    [InlineData(false, 3)]
    [InlineData(false, 60)]
    public void Who_walks_along_a_wall_slides_without_catching_on_its_cells(bool circle, float speed)
    {
        // Row 0 fills y from 0 to 1, so a body with a half size of .4 rests at 1.4.
        _world.IsSolid = (_, row) => row == 0;
        var body = Body(new(3, 1.5f), circle);
        for (var i = 0; i < 30; i++)
        {
            var before = body.Position.X;
            // Pressed into the wall at each step as hard as along it; at speed 60 that is a whole
            // cell a step.
            body.Velocity = new(speed, -speed);
            _world.Step(Step);
            // The full way sideways must be kept, or the body has caught on a seam between two
            // cells.
            Assert.Equal(speed * Step, body.Position.X - before, .001f);
            Assert.True(body.Position.Y > 1.39f);
        }
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(3.8f, true)]
    [InlineData(7.1f, true)]
    [InlineData(3, false)]   // too far from the door
    public void Who_catches_on_the_post_of_a_door_goes_round_it(float x, bool passes)
    {
        // Columns 4 to 6 are open, so the centre of a body of .3 must lie between 4.3 and 6.7.
        // From 3.8 it has to shift by .5, within the .6 it may yield; from 3 it would be 1.3.
        _world.IsSolid = (column, row) => row == 0 && column is < 4 or > 6;
        var body = _world.Add(new() { Position = new(x, 1.6f), HalfSize = new(.3f), Moves = true, Yielding = .6f, Velocity = new(0, -5) });
        Steps(60);
        Assert.Equal(passes, body.Position.Y < 0);
        if (!passes) Assert.Equal(x, body.Position.X);
    }

    [Theory]
    [InlineData(.38f, true)]
    [InlineData(1, false)]
    public void Who_walks_aslant_along_a_wall_goes_round_what_juts_out_a_little(float height, bool passes)
    {
        _world.IsSolid = (_, row) => row == 0;
        // The box rises above the wall's top at 1 by exactly its half height. Going over it takes
        // .38 in the one case and 1 in the other, against a Yielding of .75.
        _world.Add(new() { Position = new(5, 1), HalfSize = new(.5f, height), IsCircle = false });
        var body = _world.Add(new() { Position = new(3, 1.3f), HalfSize = new(.3f), Moves = true, Yielding = .75f, Velocity = new(3, -3) });
        Steps(90);
        Assert.Equal(passes, body.Position.X > 6);
        Assert.Equal(1.3f, body.Position.Y, .001f);   // at the wall again, or still
    }

    [Theory]
    [InlineData(0)]
    [InlineData(.05f)]
    public void Who_presses_into_a_gap_that_is_too_narrow_stands_still(float y)
    {
        // The boxes end at -.12 and .12, which leaves a gap of .24 for a body .6 wide. Yielding to
        // one side pushes it against the other, so it could tremble for ever.
        foreach (var side in new[] { -1.5f, 1.5f }) _world.Add(new() { Position = new(5, side), HalfSize = new(.38f, 1.38f), IsCircle = false });
        var body = _world.Add(new() { Position = new(3, y), HalfSize = new(.3f), Moves = true, Yielding = .75f, Velocity = new(4.9f, 0) });
        AssertStill(body, after: 60);
    }

    [Fact]
    public void Who_presses_into_a_corner_with_something_round_stands_still()
    {
        _world.Add(new() { Position = new(6, 9), HalfSize = new(.38f, 1.38f), IsCircle = false });
        _world.Add(new() { Position = new(7, 10), HalfSize = new(.38f) });
        var body = _world.Add(new() { Position = new(8, 8), HalfSize = new(.3f), Moves = true, Yielding = .75f, Velocity = new(-4.6f, 4.6f) });
        AssertStill(body, after: 60);
    }

    [Fact]
    public void Who_is_pushed_to_and_fro_between_three_things_stands_still()
    {
        // The two circles are .24 apart and the box begins at x 1.62, just beside the body's path,
        // so three things can push at once.
        foreach (var x in new[] { 1, 2 }) _world.Add(new() { Position = new(x, 1), HalfSize = new(.38f) });
        _world.Add(new() { Position = new(2.5f, 2.5f), HalfSize = new(.88f), IsCircle = false });
        var body = _world.Add(new() { Position = new(1.3f, 3), HalfSize = new(.3f), Moves = true, Yielding = .75f, Velocity = new(3.5f, -3.5f) });
        AssertStill(body, after: 90);
    }

    [Fact]
    public void A_wall_that_vanishes_lets_pass_at_once()
    {
        var open = false;
        _world.IsSolid = (_, row) => row == 0 && !open;
        var body = Body(new(3, 1.4f));
        body.Velocity = new(0, -5);
        Steps(10);
        Assert.Equal(1.4f, body.Position.Y, .001f);
        open = true;
        // Ten steps at speed 5 cover .83, which takes the body from 1.4 to about .57, provided the
        // old contact does not hold it back.
        Steps(10);
        Assert.True(body.Position.Y < 1);
    }

    [Fact]
    public void A_contact_that_turns_into_an_area_ends_and_begins_anew()
    {
        var hero = Body(new(0, 0));
        // The radii add up to .9 and the distance is .85, so the two touch from the first step.
        var enemy = _world.Add(new() { Position = new(.85f, 0), HalfSize = new(.5f) });
        hero.Velocity = new(4, 0);
        Steps(2);
        enemy.IsTrigger = true;
        Steps(2);
        _world.Remove(enemy);
        Steps(2);
        // The change gives Exit and Enter area in one step, as a solid contact and an area are
        // different contacts. Removal is told of once.
        Assert.Equal(["Enter", "Stay", "Exit", "Enter area", "Stay area", "Exit area"], _log);
    }

    [Fact]
    public void Off_and_on_within_a_step_is_a_new_contact()
    {
        var area = _world.Add(new() { HalfSize = new(2), IsTrigger = true, Listens = true });
        var enemy = _world.Add(new() { Position = new(1, 0), HalfSize = new(.5f) });
        Steps(1);
        (enemy.Enabled, enemy.Enabled) = (false, true);
        // Tuple assignment goes from left to right, so the enemy was off and on again between two
        // steps. That counts as leaving and coming back, although it is enabled at both looks.
        Steps(1);
        area.Enabled = false;
        Steps(2);
        Assert.Equal(["Enter area", "Exit area", "Enter area", "Exit area"], _log);
    }

    [Fact]
    public void Stepping_from_one_area_into_the_next_tells_of_the_exit_first()
    {
        var hero = Body(new(0, 0));
        // The area at 3 is added first, so going through the areas in that order would report the
        // entrance before the exit.
        foreach (var x in new[] { 1, 0 }) _world.Add(new() { Position = new(x * 3, 0), HalfSize = new(1), IsTrigger = true });
        Steps(1);
        hero.Position = new(3, 0);
        Steps(1);
        Assert.Equal(["Enter area", "Exit area", "Enter area"], _log);
    }

    [Theory]
    [InlineData(Freeze.None, 1.0f, 1.0f)]
    [InlineData(Freeze.X, 0, 1.0f)]
    [InlineData(Freeze.All, 0, 0)]
    public void A_frozen_direction_stands_still(Freeze freeze, float x, float y)
    {
        var body = Body(new(0, 0));
        (body.Freeze, body.Velocity) = (freeze, new(60, 60));
        Steps(1);
        Assert.Equal((x, y), (body.Position.X, body.Position.Y));
    }

    [Fact]
    public void Those_who_are_told_to_ignore_each_other_pass()
    {
        var hero = Body(new(0, 0));
        var friend = _world.Add(new() { Position = new(.5f, 0), HalfSize = new(.5f), Layer = 1 });
        _world.Rules.Ignore(hero, friend);
        Steps(1);
        // The rule for the pair is lifted before the one for the layers is set, so this step
        // depends on the layers alone.
        _world.Rules.Ignore(hero, friend, false);
        _world.Rules.Ignore(0, 1);
        Steps(1);
        Assert.Empty(_log);
        _world.Rules.Ignore(0, 1, false);
        Steps(1);
        Assert.Equal(["Enter"], _log);
    }

    [Fact]
    public void A_crowd_in_contact_allocates_nothing()
    {
        // The log's handler builds strings, which would count as allocations.
        _world.Contacted = null;
        // Bodies .8 wide stand .5 apart and move at -1, 0 or 1, so neighbours overlap and contacts
        // keep the solver busy.
        for (var i = 0; i < 20; i++) Body(new(i * .5f, 0)).Velocity = new(i % 3 - 1, 0);
        Assert.Equal(0, Frames.Allocate(_ => _world.Step(Step)));
    }

    private Collider Body(Vector2 position, bool circle = true) =>
        _world.Add(new() { Position = position, HalfSize = new(.4f), IsCircle = circle, Moves = true, Listens = true });

    private void AssertStill(Collider body, int after)
    {
        Steps(after);
        // Later positions are compared with this one place and not with the step before, so that a
        // slow drift is noticed as well.
        var place = body.Position;
        for (var i = 0; i < 10; i++)
        {
            Steps(1);
            Assert.True(Vector2.Distance(place, body.Position) < .002f, $"{body.Position - place}");
        }
    }

    private void Steps(int count)
    {
        for (var i = 0; i < count; i++) _world.Step(Step);
    }
}
