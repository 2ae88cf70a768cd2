namespace Brevane.Tarnwick.Abilities;

/// <summary>A visual effect in the world, of whatever kind.</summary>
public interface IVfxController
{
    bool IsLooping { get; }

    void Play();

    void Stop();

    /// <summary>Stops it and takes its object away.</summary>
    void Destroy();
}
