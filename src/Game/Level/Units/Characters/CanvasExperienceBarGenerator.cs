namespace Brevane.Tarnwick.Entities;

/// <summary>Makes a bar on the screen an entity of its kind. There is none in a fight yet: heroes grow between the runs.</summary>
internal sealed class CanvasExperienceBarGenerator : SceneComponent, IEntityConverter
{
    [Inject] private readonly IEntitySetupManager _manager = null!;

    public required string Archetype { get; init; }

    public void Convert(Entity entity) => _manager.Setup(entity, SceneObject, Archetype, []);
}
