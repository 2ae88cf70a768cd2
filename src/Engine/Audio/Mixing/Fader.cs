namespace Brevane.Engine.Audio;

/// <summary>A loudness on its way to another one.</summary>
/// <param name="Rise">Seconds from silent to full.</param>
/// <param name="Fall">And back.</param>
internal record struct Fader(float Rise, float Fall, float Now)
{
    /// <summary>What it was when the last step began.</summary>
    public float Before { get; private set; } = Now;

    public void Step(float aim, float seconds)
    {
        Before = Now;
        Now += Math.Clamp(aim - Now, -seconds / Fall, seconds / Rise);
    }
}
