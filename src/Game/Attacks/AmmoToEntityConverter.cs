using Brevane.Engine.Composition;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Entities;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Attacks;

/// <summary>What the new shots of an attack need to know.</summary>
/// <param name="Template">Its picture has the same name.</param>
/// <param name="Extensions">Archetypes that add to its own.</param>
internal sealed record AmmoSetup(string Template, IReadOnlyList<SetupAction> Actions, IReadOnlyCollection<string> Extensions);

/// <summary>Makes a shot an entity that flies and hits.</summary>
internal sealed class AmmoToEntityConverter : SceneComponent, IEntityConverter
{
    [Inject] private readonly IEntitySetupManager _manager = null!;

    private AmmoSetup _setup = null!;

    public required string Archetype { get; init; }

    /// <summary>Who has shot it, and how it begins. Null for what is not part of an attack.</summary>
    public (Entity Parent, Shot Shot)? Origin { get; set; }

    [Template(AmmoKind.Folder + "{0}", Rows = nameof(Kinds))]
    private static void Build(SceneObject shot, AmmoKind kind)
    {
        if (kind.Blow is { } blow) shot.Add(new CastCircle { Blow = blow });
        else if (kind.IsVisible) ShotFigure.Build(shot, kind);
        shot.Add(new ShotImpact { Effect = kind.Impact });
        shot.Add(new AmmoToEntityConverter { Archetype = kind.Archetype });
    }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, Archetype, _setup.Actions, _setup.Extensions);
        if (Origin is not var (parent, shot)) return;
        if (entity.Has<AmmoParentEntity>()) entity.Set(new AmmoParentEntity(parent));
        if (entity.Has<MoveDirection>()) entity.Set(new MoveDirection(shot.Direction));
        entity.Set(new AmmoSpawnPosition(shot.Place));
    }

    private static IReadOnlyDictionary<string, AmmoKind> Kinds => AmmoKind.All;

    [Inject]
    private void Construct(AmmoSetup setup) => _setup = setup;
}
