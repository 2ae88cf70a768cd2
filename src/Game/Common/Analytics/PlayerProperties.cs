using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Settings;
using Brevane.Tarnwick.Wallet;
using R3;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Keeps the engines up to date about what the player owns and has set.</summary>
internal sealed class PlayerProperties : IDisposable
{
    private readonly CompositeDisposable _life = [];

    public PlayerProperties(AnalyticsLogger events, ISoftMoneyProvider gold, IHardMoneyProvider crystals, ISoundSettingsProvider sounds,
        IHeroEquipService equipment)
    {
        // What they say before the save is read is true of nobody.
        gold.QuantityRx.Skip(1).Subscribe(events.SetSoftAmountProperty).AddTo(_life);
        crystals.QuantityRx.Skip(1).Subscribe(events.SetHardAmountProperty).AddTo(_life);
        equipment.EquipmentChanged += heroId =>
        {
            events.SetAverageEquipLvlProperty(equipment.GetAverageEquipmentLvl(heroId));
            events.SetAverageEquipQualityProperty(equipment.GetAverageEquipmentQuality(heroId));
        };
        sounds.IsSoundsOffRx.Skip(1).Subscribe(isOff => events.SetSoundOnProperty(!isOff)).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();
}
