using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>Lets a shot be heard.</summary>
internal interface IAmmoSoundEventHandler
{
    void TryPlaySoundForEvent(AmmoFxEvent ammoFxEvent);
}
