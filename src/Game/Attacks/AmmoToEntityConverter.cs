using Brevane.Engine.Composition;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Attacks;

/// <summary>What a new shot needs to know.</summary>
/// <param name="Template">Its picture has the same name.</param>
/// <param name="Extensions">Archetypes that add to its own.</param>
internal sealed record AmmoSetup(string Template, IReadOnlyList<SetupAction> Actions, IReadOnlyCollection<string> Extensions);

/// <summary>Makes a shot an entity that flies and hits.</summary>
internal sealed class AmmoToEntityConverter : SceneComponent, IEntityConverter
{
    [Inject] private readonly IArchetypeProvider _archetypes = null!;

    private AmmoSetup _setup = null!;

    public required string Archetype { get; init; }

    [Template("Prefabs/Ammo/{0}", Rows = nameof(Kinds))]
    private static void Build(SceneObject shot, AmmoKind kind)
    {
        if (kind.Blow is { } blow) shot.Add(new CastCircle { Blow = blow });
        else if (kind.IsVisible) shot.Add(new ShotFigure { Glow = kind.Glow });
        shot.Add(new AmmoToEntityConverter { Archetype = "archetype." + kind.Archetype });
    }

    public void Convert(Entity entity)
    {
        entity.Reshape(_archetypes.GetArchetype(Archetype, _setup.Extensions));
        foreach (var action in _setup.Actions) action(entity);
        if (entity.Has<InstanceId>()) entity.Set(new InstanceId(SceneObject.InstanceId));
        if (entity.Has<Position>()) entity.Set(new Position(SceneObject.Position));
        if (entity.Has<Rotation>()) entity.Set(new Rotation(SceneObject.Rotation));
    }

    private static IReadOnlyDictionary<string, AmmoKind> Kinds => AmmoKind.All;

    [Inject]
    private void Construct(AmmoSetup setup) => _setup = setup;
}
