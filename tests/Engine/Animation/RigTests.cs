/*
 * Tests how a RigPlayer poses the parts of a figure, reports events and blends clips, and how
 * Aiming turns an angle into a pose. Play runs a clip in small steps, and Where tells to which
 * place a point of a part has come. The last test checks that moving and drawing a figure
 * allocates nothing.
 */
using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Tests;

namespace Brevane.Engine.Animation.Tests;

public class RigTests
{
    /// <summary>
    /// The arm turns evenly by 90 degrees in 1 s; the clip does not repeat.
    /// </summary>
    private static readonly Clip Wave = new(1, false, [new(.5f, "Hit")], new()
    {
        ["arm"] = [new(0), new(1, R: 90, E: "linear")],
        ["tail"] = [new(0, R: 10)],   // which this figure lacks
    });

    private static readonly Clip Walk = new(.5f, true, [new(.1f, "Step")], new() { ["root"] = [new(0, Y: -10)] });

    // The hand comes first, as parts are listed in the order of drawing.
    private readonly Rig _rig = new("doll", 2,
        [new("hand", new(20, 0), 1, null), new("arm", new(10, 0), Rig.Root, null)],
        new Dictionary<string, Clip> { ["wave"] = Wave, ["walk"] = Walk });

    private readonly RigPlayer _player;

    public RigTests() => _player = new(_rig);

    [Fact]
    public void A_hand_goes_with_its_arm_and_the_joint_stays()
    {
        // The hand lies 10 to the right of the arm's joint at (10, 0). A quarter turn puts it 10
        // below, at (10, 10), and the figure's scale of 2 makes that (20, 20).
        Play("wave", 1);
        Assert.Equal(new(20, 20), Where("hand", new(20, 0)), Near);   // clockwise, where y points down
        Assert.Equal(new(20, 0), Where("arm", new(10, 0)), Near);
    }

    [Fact]
    public void An_event_comes_once_each_time_its_moment_passes()
    {
        var events = new List<string>();
        _player.Reached = events.Add;
        Play("wave", 2);
        Assert.Equal(["Hit"], events);
        // A walk of .5 s has its step at .1, .6 and 1.1 s; the next would come at 1.6.
        Play("walk", 1.55f);
        Assert.Equal(["Hit", "Step", "Step", "Step"], events);
    }

    [Fact]
    public void A_new_clip_takes_over_softly()
    {
        Play("wave", 1);
        _player.Play("walk");
        _player.Update(.04f);
        // Walk says nothing of the arm, so it goes back from 90 to 0: half is done after .04 s,
        // everything by .09. Pose[1] is the arm, second in the list of parts.
        Assert.Equal(45, _player.Pose[1].Turn, 1f);
        _player.Update(.05f);
        Assert.Equal(0, _player.Pose[1].Turn);
    }

    /// <summary>
    /// To the right the turn is the negated angle. To the left the figure is mirrored and the turn
    /// is the angle less 180, brought back into range: 120 gives -60, and -135 gives -315, which is
    /// 45.
    /// </summary>
    [Theory]
    [InlineData(0, false, false, 0)]
    [InlineData(30, false, false, -30)]
    [InlineData(80, false, true, -80)]
    [InlineData(120, true, true, -60)]
    [InlineData(180, true, false, 0)]
    [InlineData(-90, false, false, 90)]
    [InlineData(-135, true, false, 45)]
    public void A_hero_turns_the_arms_to_the_aim_and_mirrors_for_the_left(float angle, bool mirrored, bool behind, float turn) =>
        Assert.Equal(new(mirrored, behind, turn), Aiming.At(angle));

    [Fact]
    public void A_figure_that_moves_and_bears_its_name_allocates_nothing()
    {
        var (quads, face) = (new QuadList(), new Typeface(new() { ['?'] = new(1, new(0, 0, 1, 1), default) }, []));
        var name = new RichText("<color=#FF0000>Bram</color> the archer", _ => default);
        Assert.Equal(0, Frames.Allocate(frame =>
        {
            // Changes clips every 30 frames, so that the blending is covered too.
            _player.Play(frame % 60 < 30 ? "walk" : "wave");
            _player.Update(1 / 60f);
            quads.Clear();
            _rig.Draw(quads, _player.Pose, Matrix3x2.Identity, Paint.Plain);
            quads.Write(name, Vector2.Zero, new(face, 20, Colour.White, 2, Align.Centre));
            quads.Sort();
        }));
    }

    private void Play(string clip, float seconds)
    {
        _player.Play(clip);
        // Makes one step more than the seconds need, 101 for 1 s, so that rounding cannot leave a
        // clip just short of its end.
        for (var i = 0; i < seconds * 100 + .5f; i++) _player.Update(.01f);
    }

    /// <summary>
    /// Draws into a list that is thrown away before it asks the pose for the part's place. The part
    /// must exist in the rig.
    /// </summary>
    private Vector2 Where(string part, Vector2 point)
    {
        _rig.Draw(new(), _player.Pose, Matrix3x2.Identity, Paint.Plain);
        return Vector2.Transform(point, _player.Pose.PlaceOf(_rig.Find(part)!.Value));
    }

    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < .01f;
}
