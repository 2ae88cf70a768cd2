/*
 * Checks which animation a unit shows for the components it carries. A small world holds just the
 * systems that choose a state and the one that applies it to an animator with made-up clips. Tests
 * change the components of one rat and call Seen, which advances world and animator together and
 * returns the resulting state.
 */
using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Animations;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Animations;

public class AnimationChoiceTests
{
    private readonly World _world = new(FrameOrder.Level);
    private readonly Animator _animator;
    private readonly Entity _rat;

    public AnimationChoiceTests()
    {
        // The fixed seed makes the draw of attacks the same in every run.
        _world.Add(new DetermineWalkOrIdleAnimationSystem()).Add(new DetermineAttackAnimationSystem(new Random(1)))
            .Add(new DetermineDeathAnimationSystem()).Add(new ApplyAnimationStateSystem());
        // Clips last half a second, which is 30 frames of Seen. The flag is true for idle and walk
        // alone, the states that go on until something else is wanted.
        var clips = new[] { "idle", "walk", "attack", "attack2", "death" }
            .ToDictionary(name => name, name => new Clip(.5f, name is "idle" or "walk", [], []));
        _animator = new(new Rig("rat", 1, [], clips),
        [
            new("Idle", "IsIdle", "idle") { IsPatient = true }, new("Walk", "IsWalk", "walk") { IsPatient = true },
            new("Attack", "IsAttack", "attack"), new("Attack2", "IsAttack2", "attack2"), new("Death", "IsDeath", "death"),
        ]);
        _rat = _world.Entities.Create().Add<EnemyTag>().Add<CanAttackTag>().Add<AnimationState>().Add<MoveDirection>();
        // Attack is the one element to draw from, so Attack2 can only be seen if it was asked for
        // by name.
        _rat.Append(new AttackAnimationElement("Attack", 1)).Attach(_animator);
    }

    [Fact]
    public void A_unit_is_seen_doing_what_it_does()
    {
        Assert.Equal("Idle", Seen());
        _rat.Set(new MoveDirection(Vector2.UnitX));
        Assert.Equal("Walk", Seen());
        _rat.Set(new AttackTag(IsReset: true));
        Assert.Equal("Attack", Seen());
        _rat.Remove<AttackTag>();
        Assert.Equal("Attack", Seen());            // until its end, or it would hit nobody
        Assert.Equal("Walk", Seen(frames: 30));
        _rat.Add<AnimatedDeathTag>().Add<DeadTag>();
        Assert.Equal("Death", Seen());
    }

    [Fact]
    public void Each_request_begins_one_attack_anew()
    {
        var attacks = 0;
        // Counts entries, because the state's name stays the same when an attack starts over.
        _animator.Entered += state => attacks += state == "Attack" ? 1 : 0;
        _rat.Set(new AttackTag(IsReset: true));
        // Ten frames are a third of the clip, so the second request arrives in the middle of the
        // first attack.
        Seen(frames: 10);
        Assert.Equal(1, attacks);
        _rat.Set(new AttackTag(IsReset: true));
        Seen(frames: 10);
        Assert.Equal(2, attacks);
    }

    [Fact]
    public void A_wanted_attack_comes_before_a_drawn_one()
    {
        _rat.Set(new AttackTag(IsReset: true)).Set(new AttackTargetAnimation("Attack2"));
        Assert.Equal("Attack2", Seen());
        // The wish is used up by the attack it chose and does not bind the next one.
        Assert.False(_rat.Has<AttackTargetAnimation>());
    }

    [Fact]
    public void A_stunned_unit_stands_still()
    {
        _rat.Set(new MoveDirection(Vector2.UnitX));
        // Lets the rat really walk first, so that Idle below is a change and not the starting
        // state.
        Seen();
        _rat.Add<MovementBlockTag>();
        Assert.Equal("Idle", Seen());
    }

    private string Seen(int frames = 1)
    {
        for (var frame = 0; frame < frames; frame++)
        {
            // The world decides before the animator moves on, so a change of components shows
            // within the same frame.
            _world.Update();
            _animator.Update(1 / 60f);
        }
        return _animator.State;
    }
}
