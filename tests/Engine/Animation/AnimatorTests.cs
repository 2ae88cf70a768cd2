/*
 * Tests how an Animator moves between states on triggers and which clip events it reports. Make
 * builds an animator on a small rig and sends its events to _heard; Run advances it in steps of .1
 * s. xUnit makes a new instance for each test, so _heard starts empty.
 */
using Brevane.Engine.Animation;

namespace Brevane.Engine.Tests.Animation;

public class AnimatorTests
{
    private const float Step = .1f;

    /// <summary>
    /// Attack names two clips, of which the rigs here have only the second, so its events come from
    /// there. Up to the event Ready its pace is AttackPrepareSpeedMult, after it
    /// AttackSpeedMultiplier.
    /// </summary>
    private static readonly AnimatorState[] States =
    [
        new("Idle", "IsIdle", "idle") { IsPatient = true },
        new("Walk", "IsWalk", "walk") { IsPatient = true, Speed = "SpeedMultiplier" },
        new("Attack", "IsAttack", "lunge", "attack") { Speed = "AttackSpeedMultiplier", Until = ("Ready", "AttackPrepareSpeedMult"), Next = "Idle" },
        new("Death", "IsDeath", "death") { IsLast = true },
    ];

    private readonly List<string> _heard = [];

    [Fact]
    public void An_attack_is_played_out_before_the_figure_stands_again()
    {
        // The attack lasts 1 s. After 9 steps it still runs although IsWalk is set; after 12 it is
        // over and the waiting trigger has led to Walk.
        var animator = Make();
        animator.SetTrigger("IsAttack");
        Run(animator, 1);
        animator.SetTrigger("IsWalk");
        Run(animator, 8);
        Assert.Equal("Attack", animator.State);
        Run(animator, 3);
        Assert.Equal("Walk", animator.State);
        Assert.Equal(["Ready", "Hit"], _heard);
    }

    [Fact]
    public void Death_cuts_everything_short_and_nothing_leads_out_of_it()
    {
        // Death comes at .2 s, before Ready at .4, so a single event heard would mean that the
        // attack had gone on. The 30 steps also outlast the death clip of 1 s.
        var animator = Make();
        animator.SetTrigger("IsAttack");
        Run(animator, 2);
        animator.SetTrigger("IsDeath");
        animator.SetTrigger("IsAttack");
        Run(animator, 30);
        Assert.Equal("Death", animator.State);
        Assert.Empty(_heard);
    }

    [Fact]
    public void The_announcement_has_a_pace_of_its_own()
    {
        var animator = Make();
        // At half pace the .4 s up to Ready take .8 s; at double pace the remaining .6 s take .3
        // s.
        animator["AttackPrepareSpeedMult"] = .5f;
        animator["AttackSpeedMultiplier"] = 2;
        animator.SetTrigger("IsAttack");
        Run(animator, 7);      // .35 of .4 s are announced
        Assert.Empty(_heard);
        Run(animator, 5);      // .1 s more of it, then .8 s of the blow
        Assert.Equal(["Ready", "Hit"], _heard);
    }

    [Fact]
    public void A_trigger_waits_while_the_animator_is_off_and_can_be_taken_back()
    {
        var animator = Make();
        animator.Enabled = false;
        animator.SetTrigger("IsWalk");
        animator.SetTrigger("IsDeath");
        animator.ResetTrigger("IsDeath");
        // A step while it is off shows that an update then does not use up the trigger.
        Run(animator, 1);
        animator.Enabled = true;
        Run(animator, 1);
        Assert.Equal("Walk", animator.State);
    }

    [Fact]
    public void The_same_attack_again_begins_anew()
    {
        // Each .5 s passes Ready at .4 but not Hit at .8. Had the second trigger not begun the
        // clip anew, 1 s in all would have brought Hit.
        var animator = Make();
        animator.SetTrigger("IsAttack");
        Run(animator, 5);
        animator.SetTrigger("IsAttack");
        Run(animator, 5);
        Assert.Equal(["Ready", "Ready"], _heard);
    }

    [Fact]
    public void What_happens_on_the_last_moment_of_a_clip_is_never_lost()
    {
        // The event lies exactly on the end of the clip. Steps of .25 have no rounding error, so
        // the fourth lands right on it, where the change to Idle could swallow the event.
        var clips = new Dictionary<string, Clip> { ["idle"] = new(1, true, [], []), ["attack"] = new(1, false, [new(1, "End")], []) };
        var animator = new Animator(new Rig("rat", 1, [], clips), States);
        animator.Reached += _heard.Add;
        animator.SetTrigger("IsAttack");
        for (var i = 0; i < 6; i++) animator.Update(.25f);
        Assert.Equal(("Idle", 1), (animator.State, _heard.Count));
    }

    private Animator Make()
    {
        var clips = new Dictionary<string, Clip>
        {
            ["idle"] = new(1, true, [], []),
            ["walk"] = new(1, true, [], []),
            ["attack"] = new(1, false, [new(.4f, "Ready"), new(.8f, "Hit")], []),
            ["death"] = new(1, false, [], []),
        };
        var animator = new Animator(new Rig("rat", 1, [], clips), States);
        animator.Reached += _heard.Add;
        return animator;
    }

    private static void Run(Animator animator, int steps)
    {
        for (; steps > 0; steps--) animator.Update(Step);
    }
}
