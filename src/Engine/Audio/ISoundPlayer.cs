using System.Numerics;

namespace Brevane.Engine.Audio;

/// <summary>
/// Plays sounds by the names of their events. A bank that is not loaded, an event that nobody knows and a machine without sound
/// are silent, never a fault.
/// </summary>
public interface ISoundPlayer
{
    /// <summary>The loudness of everything, from 0 to 1.</summary>
    float Volume { get; set; }

    /// <summary>By which music and sounds that play on and on are chosen, such as "Garden" or "Boss". Empty for the usual ones.</summary>
    string Surroundings { get; set; }

    /// <summary>The loudness of music and air beside all else, from 0 to 1.</summary>
    float LoopVolume { get; set; }

    /// <summary>Whether there is danger, which the music may tell.</summary>
    bool IsTense { get; set; }

    void LoadBank(string bank);

    void UnloadBank(string bank);

    /// <param name="place">Where it sounds in the world; without one it is as near as the listener.</param>
    void Play(string sound, Vector2? place = null);

    /// <summary>Where the world is heard from.</summary>
    void ListenAt(Vector2 place);

    void StopAll();
}
