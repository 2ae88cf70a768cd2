namespace Brevane.Tarnwick.Sounds;

internal interface ISoundRuntimeContainer
{
    /// <summary>Whether a scene before this one has begun its music.</summary>
    bool IsAmbientPlay { get; set; }
}

internal sealed class SoundRuntimeContainer : ISoundRuntimeContainer
{
    public bool IsAmbientPlay { get; set; }
}
