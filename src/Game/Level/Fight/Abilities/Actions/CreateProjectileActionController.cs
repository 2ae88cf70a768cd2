using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Sends projectiles out side by side.</summary>
internal sealed class CreateProjectileActionController(IProjectileSpawnService projectiles)
    : BaseEffectLogicActionController<CreateProjectileActionModel>
{
    private const float Offset = .3f;

    protected override void Do()
    {
        var (way, models) = (CastContext.AttackDirection, LogicModel.ProjectileModels);
        var across = new Vector2(-way.Y, way.X);
        for (var index = 0; index < models.Count; index++)
            projectiles.SpawnProjectile(models[index], LogicModel.AbilityId, Target.Center + across * Aside(index), way);
    }

    /// <summary>A pair around the middle, then one outside of the other: .15, -.15, .6, -.6, .9, -.9 ...</summary>
    private static float Aside(int index)
    {
        var pair = index / 2;
        return (pair == 0 ? Offset / 2 : Offset * (pair + 1)) * (index % 2 == 0 ? 1 : -1);
    }
}
