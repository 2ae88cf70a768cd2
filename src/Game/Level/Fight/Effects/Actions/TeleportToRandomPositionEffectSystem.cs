/*
 * Uses up the effect's action, draws a random place from the grid of the caster's room and writes
 * it to the caster's Position. Once the grid is known the effect gets DestroyEffectVfx, even if no
 * place was found and the caster stays.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Effects.Actions;

/// <summary>Takes the caster to some other place in its room.</summary>
internal sealed class TeleportToRandomPositionEffectSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const int Tries = 12;

    private readonly Query _effects = Query.All<TeleportEffectTag, EffectActionTag, EffectCaster>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            effect.Remove<EffectActionTag>();
            var caster = effect.Read<EffectCaster>().Caster;
            if (!caster.Has<RoomInstanceId>() || !grids.LevelGrids.TryGetValue(caster.Read<RoomInstanceId>(), out var grid)) continue;
            if (FindPlace(grid, caster) is { } place) caster.Set(new Position(place));
            effect.Add<DestroyEffectVfx>();
        }
    }

    // Who cannot walk has to arrive where it can strike, or it would never do anything again.
    private Vector2? FindPlace(ILevelGrid grid, Entity caster)
    {
        // Zero counts as no place. After twelve draws without a fit the answer is null, which
        // keeps the search from running on where nothing is in reach.
        for (var tries = 0; tries < Tries; tries++)
            if (places.GetRandomPositions(grid) is var place && place != Vector2.Zero && IsInReach(caster, place)) return place;
        return null;
    }

    /// <summary>
    /// A caster without a reach or a target may land anywhere. With a reach of 3, a place 2.5 from
    /// the target fits, and one at exactly 3 does not.
    /// </summary>
    private static bool IsInReach(Entity caster, Vector2 place) =>
        !caster.Has<AttackDistance>() || !caster.Has<NearestTarget>() || caster.Read<AttackDistance>().Distance is not { } reach
        || Vector2.Distance(place, caster.Read<NearestTarget>().CurrentPosition) < reach;
}
