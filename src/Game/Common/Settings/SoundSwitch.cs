using Brevane.Engine.Audio;
using R3;

namespace Brevane.Tarnwick.Settings;

/// <summary>Silences everything while the player wants no sounds.</summary>
internal sealed class SoundSwitch(ISoundSettingsProvider settings, ISoundPlayer sounds) : IDisposable
{
    // Not at once: until the save is read, what the scene before has set still holds.
    private readonly IDisposable _subscription = settings.IsSoundsOffRx.Skip(1).Subscribe(isOff => sounds.Volume = isOff ? 0 : 1);

    public void Dispose() => _subscription.Dispose();
}
