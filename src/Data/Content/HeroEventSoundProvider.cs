using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>What heroes do that can be heard.</summary>
public static class SoundEventNameProvider
{
    public const string AutoAttack = "AutoAttack", PowerAttack = "PowerAttack", Shift = "Shift";
}

public sealed class HeroEventSoundProvider
{
    /// <returns>The name of the sound, or nothing for a silent hero.</returns>
    public string GetHeroSoundForEvent(string heroId, string eventName) => (heroId, eventName) switch
    {
        (HeroIdProvider.CrossbowmanBram, SoundEventNameProvider.AutoAttack) => "ArrowOut",
        (HeroIdProvider.CrossbowmanBram, SoundEventNameProvider.Shift) => "BramShiftAbility",
        (HeroIdProvider.Selma, SoundEventNameProvider.AutoAttack) => "SelmaFireballOut",
        (HeroIdProvider.Selma, SoundEventNameProvider.PowerAttack) => "SelmaFlameWave",
        (HeroIdProvider.Selma, SoundEventNameProvider.Shift) => "SelmaShiftAbility",
        _ => "",
    };
}
