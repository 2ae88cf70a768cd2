/*
 * Keeps the player's sound switch in two places that must agree: the save record, which is stored,
 * and a reactive property, which others read and follow. Both are written together when the player
 * changes it, and a successful load copies the record into the property.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Settings;

internal interface ISoundSettingsProvider
{
    ReadOnlyReactiveProperty<bool> IsSoundsOffRx { get; }

    bool IsSoundOff { get; }

    /// <summary>To be saved by the caller.</summary>
    void SetSettings(bool isOff);
}

internal sealed class SoundSettingsProvider(SoundSettingsSave save) : ISoundSettingsProvider, ISaveProvider, ISavePostLoadHandler
{
    private readonly Rx<bool> _isSoundsOff = new(false);

    public ReadOnlyReactiveProperty<bool> IsSoundsOffRx => _isSoundsOff;

    public bool IsSoundOff => _isSoundsOff.Value;

    public void SetSettings(bool isOff) => _isSoundsOff.OnNext(save.IsSoundsOff = isOff);

    public void OnSaveLoaded(bool success)
    {
        // After a failed load nothing is published, and the property stays at false, with sounds
        // on, unless it was set before.
        if (success) _isSoundsOff.OnNext(save.IsSoundsOff);
    }
}
