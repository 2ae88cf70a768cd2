using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Shots;

/// <summary>A projectile that hurts by an ability of its own, which goes with it.</summary>
internal sealed class ProjectilesController : SceneComponent, ICastEntity
{
    private const string PowerArrow = "Prefabs/Projectiles/PowerArrow";

    [Inject] private readonly IAbilityCastService _casting = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly AbilityModelProvider _abilities = null!;
    [Inject] private readonly IEntityEffectManagerFactory _effectManagers = null!;

    public BattleTeam BattleTeam => BattleTeam.Hero;

    public int Id => SceneObject.InstanceId;

    public Entity Entity => SceneObject.Entity;

    public Vector2 Center => SceneObject.Position;

    public IEntityVfxManager EntityVfxManager => SceneObject.Get<EntityVfxController>();

    public IEntityEffectManager EntityEffectManager => field ??= _effectManagers.Create(this);

    public void Setup(string abilityId)
    {
        _sounds.PlayEvent("PowerArrowOut", SceneObject);
        if (_abilities.Find(abilityId) is { } ability) _casting.CastAbility(ability, new(this));
    }

    [Template(PowerArrow)]
    private static void Build(SceneObject arrow)
    {
        ShotFigure.Build(arrow, AmmoKind.All["Heroes/Crossbowman/PowerAmmo"], PowerArrow);
        arrow.Add(new EntityVfxController());
        arrow.Add(new ProjectilesController());
        arrow.Add(new AmmoToEntityConverter { Archetype = "archetype.projectile.power.arrow" });
    }
}
