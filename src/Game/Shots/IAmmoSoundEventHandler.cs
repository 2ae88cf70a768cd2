using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>Lets a shot be heard.</summary>
public interface IAmmoSoundEventHandler
{
    void TryPlaySoundForEvent(AmmoFxEvent ammoFxEvent);
}
