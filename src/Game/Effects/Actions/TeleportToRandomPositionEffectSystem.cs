using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Effects.Actions;

/// <summary>Takes the caster to some other place in its room.</summary>
internal sealed class TeleportToRandomPositionEffectSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _effects = Query.All<TeleportEffectTag, EffectActionTag, EffectCaster>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            var caster = effect.Read<EffectCaster>().Caster;
            if (caster.Has<RoomInstanceId>() && grids.LevelGrids.TryGetValue(caster.Read<RoomInstanceId>(), out var grid))
            {
                // Without a free place it tries again.
                if (places.GetRandomPositions(grid) is var place && place == Vector2.Zero) continue;
                caster.Set(new Position(place));
                effect.Add<DestroyEffectVfx>();
            }
            effect.Remove<EffectActionTag>();
        }
    }
}
