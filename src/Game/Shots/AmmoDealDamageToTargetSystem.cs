using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Attacks;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>Gives those who were hit what the shots carry. Some shots can give it again and again.</summary>
internal sealed class AmmoDealDamageToTargetSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, Damage, AmmoDamageParameters, NearestTarget>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            var (target, hits) = (shot.Read<NearestTarget>().Value, shot.Buffer<Damage>());
            if (!target.Exists || hits.IsEmpty) continue;
            hits.CopyTo(target);
            ShowHit(shot.Object<SceneObject>());
            if (shot.Read<AmmoDamageParameters>().IsSingleApplyDamageAmmo) hits.Clear();
        }
    }

    private static void ShowHit(SceneObject? shot)
    {
        shot?.FindBelow<IAmmoSoundEventHandler>()?.TryPlaySoundForEvent(AmmoFxEvent.OnHit);
        shot?.Find<ShotImpact>()?.Show();
    }
}
