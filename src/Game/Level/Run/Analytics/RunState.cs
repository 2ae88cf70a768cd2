/*
 * Gathers the values that FloorAnalyticsLogger sends, from the providers and saves of the run. It
 * keeps none of them: each property reads its source anew, so two events sent at different moments
 * can differ. Where a source has nothing to tell, a fixed value stands in, such as 0 for a share
 * whose total is 0, or 1 for the health of a hero who is not there. HeroLevel alone is null then,
 * and the logger leaves out events that need it.
 */
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Analytics;

/// <summary>How the run stands, as the records tell of it.</summary>
internal sealed class RunState(
    ILevelParametersSaveProvider run, ILevelProgressProvider progress, IPlayerActiveItemProvider items, IHeroArtifactProvider artifacts,
    IUserHeroesProvider heroes, IHeroProgressesBank levels, IHeroEquipService equipment, ICharactersContainer characters, ISoftMoneyProvider gold,
    IUserSessionsProvider sessions, PlayerStatisticSave statistics, ILvlPowerContainer power)
{
    /// <summary>
    /// Sent as the item's name when the active slot is empty, so the event always has a text.
    /// </summary>
    private const string NullValue = "<none>";

    /// <summary>From 1 on.</summary>
    public int Floor => run.CurrentLevelIndex + 1;

    /// <summary>
    /// An index past the end of the list gives an empty text and no exception.
    /// </summary>
    public string EnemiesPool => run.SelectedEnemiesPools.ElementAtOrDefault(run.CurrentLevelIndex) ?? "";

    /// <summary>The share of the run's rooms that the hero has seen.</summary>
    public float RoomsCleared => progress.TotalSegmentRoomsQuantity == 0 ? 0 : progress.OpenedSegmentRooms / (float)progress.TotalSegmentRoomsQuantity;

    public double Seconds => progress.TimeInSegment.TotalSeconds;

    public string ActiveItem => items.ActiveSlotItemRx.CurrentValue?.Id ?? NullValue;

    /// <summary>
    /// The quantity in the active slot, or 0 when it is empty.
    /// </summary>
    public uint ItemCharge => items.ActiveSlotItemRx.CurrentValue?.Quantity ?? 0;

    /// <summary>
    /// A new array on each read, so an event keeps the ids as they were when it was sent.
    /// </summary>
    public string[] Artifacts => [.. artifacts.HeroArtifactsRx.Select(artifact => artifact.Id)];

    /// <summary>
    /// The level and equipment values below are looked up by this id, so they follow a change of
    /// the active hero.
    /// </summary>
    public string HeroId => heroes.ActiveHeroId.CurrentValue;

    /// <summary>None for a hero whom the player does not have.</summary>
    public uint? HeroLevel => levels.GetHeroProgress(HeroId)?.LevelRx.CurrentValue;

    public uint ItemLevel => equipment.GetAverageEquipmentLvl(HeroId);

    public uint ItemQuality => equipment.GetAverageEquipmentQuality(HeroId);

    /// <summary>As a share.</summary>
    public float HealthLeft => characters.HeroRx.CurrentValue is { Entity.Exists: true } hero && hero.Entity.Read<Health>() is var health
        ? Math.Max(0, health.Value) / health.Max
        : 1;

    public uint Gold => gold.Quantity;

    public uint SessionId => sessions.UserSessionsInfo.SessionId;

    /// <summary>The share of the experience that leads to harder rooms.</summary>
    public float Progress => power.LevelProgressionModel is { Exp: > 0 } level ? statistics.CurrentDungeonExp / level.Exp : 0;
}
