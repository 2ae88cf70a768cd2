namespace Brevane.Tarnwick.Entities;

/// <summary>Makes a mark at a unit's feet an entity that leads it. The ring under the hero's target needs none: it follows by itself.</summary>
internal sealed class TargetVfxEntityGenerator : SceneComponent, IEntityConverter
{
    public void Convert(Entity entity) =>
        entity.Add<TargetVfxTag>().Add<CopyToObject>().Set(new InstanceId(SceneObject.InstanceId)).Set(new Position(SceneObject.Position));
}
