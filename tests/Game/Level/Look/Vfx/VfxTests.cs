using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Tests.Vfx;

public sealed class VfxTests : IDisposable
{
    private const string Burst = "hit.fire", Loop = "torch.fire";

    private readonly GameHost _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(Burst, false)]
    [InlineData(Loop, true)]
    public void Particles_tell_whether_they_were_stopped_and_can_take_their_object_along(string effect, bool stop)
    {
        var place = _game.Scene.Root.AddChild("Effect");
        place.Add(new ParticleRenderer { EffectName = effect });
        var vfx = place.Add(new ParticlesVfxController { DestroyOnCompleted = true });
        var told = new List<bool>();
        vfx.AllParticleSystemsStopped += (_, stopped) => told.Add(stopped);
        _game.Run(seconds: .1);
        if (stop) vfx.Stop();
        _game.Run(seconds: 3);
        Assert.Equal([stop], told);
        Assert.True(place.IsDestroyed);
    }

    [Fact]
    public void An_effect_can_be_stopped_that_nobody_has_seen_yet()
    {
        var place = _game.Scene.Root.AddChild("Effect");
        place.IsActive = false;
        place.Add(new ParticleRenderer { EffectName = Loop });
        var vfx = place.Add<ParticlesVfxController>();
        vfx.Stop();
        Assert.True(vfx.IsLooping);
    }

    [Fact]
    public void A_group_of_effects_loops_only_if_all_do_and_goes_as_a_whole()
    {
        var group = _game.Scene.Root.AddChild("Group");
        var tail = group.AddChild("Tail");
        var trail = tail.Add<TrailRenderer>();
        tail.Add<TrailVfxController>();
        var burst = group.AddChild("Burst");
        burst.Add(new ParticleRenderer { EffectName = Burst });
        burst.Add<ParticlesVfxController>();
        IVfxController vfx = group.Add<CompositeVfxController>();
        Assert.False(vfx.IsLooping);
        vfx.Destroy();
        Assert.False(trail.IsEnabled);
        _game.Step();
        Assert.True(group.IsDestroyed);
    }
}
