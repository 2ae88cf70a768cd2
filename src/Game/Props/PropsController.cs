using Brevane.Engine.Composition;
using Brevane.Engine.Ecs;
using Brevane.Engine.Physics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.Props;

/// <summary>A piece of furniture: it stands in the way, and some of them break.</summary>
public sealed class PropsController : SceneComponent, IEntityConverter
{
    [Inject] private readonly IArchetypeProvider _archetypes = null!;

    private Collider _foot = null!;

    public required PropsSize Size { get; init; }

    public int RoomInstanceId { get; set; }

    public PropsDestroyHandler? DestroyHandler { get; private set; }

    /// <summary>Lets the hero through what he may break by running into it.</summary>
    public void SetInteractivity(bool isSolid)
    {
        if (DestroyHandler is not null) _foot.IsTrigger = !isSolid;
    }

    public void Convert(Entity entity)
    {
        entity.Reshape(_archetypes.GetArchetype("archetype.props", []));
        entity.Set<InstanceId>(SceneObject.InstanceId);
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
