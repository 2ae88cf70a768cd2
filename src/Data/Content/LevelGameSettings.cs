/*
 * Holds the fixed settings of a level; one class is both the provider and the settings, so
 * GetLevelGameSettings returns itself.
 */
using Brevane.Tarnwick.Data.Models.Loot;
using static Brevane.Tarnwick.Data.Models.Loot.TimeLootBoxType;

namespace Brevane.Tarnwick.Data.Content;

public interface ILevelGameSettings
{
    ITimeLootBoxSettingsModel TimeLootBoxSettings { get; }
}

public interface ILevelGameSettingsProvider
{
    ILevelGameSettings GetLevelGameSettings();
}

public sealed class LevelGameSettingsProvider : ILevelGameSettingsProvider, ILevelGameSettings
{
    /// <summary>
    /// The order matters to whoever steps through it: nine boxes, six Common, with Rare third and
    /// sixth and Epic last.
    /// </summary>
    public ITimeLootBoxSettingsModel TimeLootBoxSettings { get; } =
        new TimeLootBoxSettingsModel([Common, Common, Rare, Common, Common, Rare, Common, Common, Epic]);

    public ILevelGameSettings GetLevelGameSettings() => this;
}
