using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Vfx;

/// <summary>Drives the particles on its object or below it.</summary>
public sealed class ParticlesVfxController : BaseVfxController
{
    private ParticleRenderer _mainParticleSystem = null!;
    private bool _isStoppedManually;

    /// <summary>Told when the last particle is gone, and whether the effect was stopped or ended by itself.</summary>
    public event Action<ParticlesVfxController, bool>? AllParticleSystemsStopped;

    public bool DestroyOnCompleted { get; init; }

    public override bool IsLooping => _mainParticleSystem.IsLooping;

    public override void Play() => _mainParticleSystem.Play();

    public override void Stop()
    {
        _isStoppedManually = true;
        _mainParticleSystem.Stop();
    }

    protected override void OnCreated()
    {
        _mainParticleSystem = SceneObject.GetBelow<ParticleRenderer>(inactive: true);
        _mainParticleSystem.Ended += OnEnded;
        _isStoppedManually = false;
    }

    protected override void OnDestroyed()
    {
        _mainParticleSystem.Ended -= OnEnded;
        AllParticleSystemsStopped = null;
    }

    private void OnEnded()
    {
        AllParticleSystemsStopped?.Invoke(this, _isStoppedManually);
        _isStoppedManually = false;
        if (DestroyOnCompleted) SceneObject.Destroy();
    }
}
