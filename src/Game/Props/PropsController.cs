using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Ecs;
using Brevane.Engine.Physics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Entities;

namespace Brevane.Tarnwick.Props;

/// <summary>A piece of furniture: it stands in the way, and some of them break, also by abilities.</summary>
public sealed class PropsController : SceneComponent, IEntityConverter, ICastEntity
{
    [Inject] private readonly IEntitySetupManager _manager = null!;
    [Inject] private readonly IEntityEffectManagerFactory _effectManagers = null!;

    private Collider _foot = null!;

    public required PropsSize Size { get; init; }

    public int Id => SceneObject.InstanceId;

    public Entity Entity => SceneObject.Entity;

    public BattleTeam BattleTeam => BattleTeam.EnvironmentObject;

    public Vector2 Center => _foot.Position;

    public IEntityVfxManager EntityVfxManager => SceneObject.Get<EntityVfxController>();

    public IEntityEffectManager EntityEffectManager => field ??= _effectManagers.Create(this);

    public int RoomInstanceId { get; set; }

    public PropsDestroyHandler? DestroyHandler { get; private set; }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, "archetype.props", []);
        if (DestroyHandler is null) entity.Remove<CanReceiveDamage>();
        else entity.Add<DestroyableProps>().Set(new PropsBounds(_foot.Position, _foot.HalfSize));
    }

    protected override void OnCreated()
    {
        DestroyHandler = SceneObject.Find<PropsDestroyHandler>();
        _foot = SceneObject.GetBelow<Body>().Collider;
        SceneObject.ConvertToEntity();
    }
}
