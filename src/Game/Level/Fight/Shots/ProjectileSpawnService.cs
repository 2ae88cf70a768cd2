using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Shots;

internal interface IProjectileSpawnService
{
    /// <summary>Sends a projectile out, which casts its ability at once.</summary>
    void SpawnProjectile(ProjectileModel projectile, string abilityId, Vector2 startPoint, Vector2 direction);
}

internal sealed class ProjectileSpawnService(ILevelContainer level, ISetupActionsProvider setups) : IProjectileSpawnService
{
    private const string PlayerAmmoBaseSetupActionId = "player.crossbowman.power.ammo";

    public void SpawnProjectile(ProjectileModel projectile, string abilityId, Vector2 startPoint, Vector2 direction)
    {
        SetupAction[] actions =
        [
            .. setups.TryGetSetupActions(PlayerAmmoBaseSetupActionId) ?? [],
            new MoveDirection(direction).ToAddComponentAction(), new MoveSpeed(projectile.Speed).ToAddComponentAction(),
        ];
        var made = level.AmmoObjectsContainer.CreateAt(startPoint, "Prefabs/Projectiles/" + projectile.ProjectileId);
        made.Rotation = MathHelper.Vector2ToDegrees(direction);
        made.Get<AmmoToEntityConverter>().Begin(new(actions, []));
        made.Get<ProjectilesController>().Setup(abilityId);
    }
}
