namespace Brevane.Tarnwick.Vfx;

/// <summary>Drives the particles on its object or below it.</summary>
internal sealed class ParticlesVfxController : BaseVfxController
{
    private bool _isStoppedManually;
    private Action? _onEnded;

    /// <summary>Told when the last particle is gone, and whether the effect was stopped or ended by itself.</summary>
    public event Action<ParticlesVfxController, bool>? AllParticleSystemsStopped;

    public bool DestroyOnCompleted { get; init; }

    /// <summary>Known before the effect has ever been active: on the dead it never is, and ends all the same.</summary>
    private ParticleRenderer MainParticleSystem => field ??= SceneObject.GetBelow<ParticleRenderer>(inactive: true);

    public override bool IsLooping => MainParticleSystem.IsLooping;

    public override void Play() => MainParticleSystem.Play();

    public override void Stop()
    {
        _isStoppedManually = true;
        MainParticleSystem.Stop();
    }

    protected override void OnCreated()
    {
        MainParticleSystem.Ended += _onEnded ??= OnEnded;
        _isStoppedManually = false;
    }

    protected override void OnDestroyed()
    {
        MainParticleSystem.Ended -= _onEnded;
        AllParticleSystemsStopped = null;
    }

    private void OnEnded()
    {
        AllParticleSystemsStopped?.Invoke(this, _isStoppedManually);
        _isStoppedManually = false;
        if (DestroyOnCompleted) SceneObject.Destroy();
    }
}
