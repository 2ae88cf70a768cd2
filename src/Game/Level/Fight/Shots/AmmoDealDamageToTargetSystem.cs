using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>Gives those who were hit what the shots carry. Some shots can give it again and again.</summary>
internal sealed class AmmoDealDamageToTargetSystem : EntitySystem
{
    /// <summary>From the middle of a body to where it is seen to be hit.</summary>
    public const float Skin = .3f;

    private readonly Query _shots = Query.All<Ammo, Damage, AmmoDamageParameters, NearestTarget>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            var (target, hits) = (shot.Read<NearestTarget>().Value, shot.Buffer<Damage>());
            if (!target.Exists || hits.IsEmpty) continue;
            hits.CopyTo(target);
            ShowHit(shot, target);
            if (shot.Read<AmmoDamageParameters>().IsSingleApplyDamageAmmo) hits.Clear();
        }
    }

    private static void ShowHit(Entity shot, Entity target)
    {
        if (shot.Object<SceneObject>() is not { } seen) return;
        seen.FindBelow<IAmmoSoundEventHandler>()?.TryPlaySoundForEvent(AmmoFxEvent.OnHit);
        seen.Find<ShotImpact>()?.Show(shot.Has<EnemyTargetTag>() ? OnBody(target.WorldPosition(), shot.WorldPosition()) : shot.WorldPosition());
    }

    /// <summary>Enemies strike farther than their shots are seen to reach.</summary>
    private static Vector2 OnBody(Vector2 body, Vector2 shot)
    {
        var way = shot - body;
        return way.Length() <= Skin ? shot : body + Vector2.Normalize(way) * Skin;
    }
}
