using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Entities;
using Brevane.Tarnwick.Sounds;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Attacks;

/// <summary>What the new shots of an attack need to know.</summary>
/// <param name="Extensions">Archetypes that add to its own.</param>
internal readonly record struct AmmoSetup(IReadOnlyList<SetupAction> Actions, IReadOnlyCollection<string> Extensions);

/// <summary>Makes a shot an entity that flies and hits.</summary>
internal sealed class AmmoToEntityConverter : SceneComponent, IEntityConverter
{
    [Inject] private readonly IEntitySetupManager _manager = null!;

    private AmmoSetup _setup;
    private (Entity Parent, Shot Shot)? _origin;

    public required string Archetype { get; init; }

    public Entity Shooter => _origin?.Parent ?? default;

    [Template(AmmoKind.Folder + "{0}", Rows = nameof(Kinds), IsReused = true)]
    private static void Build(SceneObject shot, AmmoKind kind)
    {
        if (kind.Blow is { } blow) shot.Add(new CastCircle { Picture = kind.Path, Blow = blow });
        else if (kind.IsVisible) ShotFigure.Build(shot, kind, kind.Path);
        shot.Add(new ShotImpact { Effect = kind.Impact });
        shot.Add(new AmmoSoundEventHandler());
        shot.Add(new AmmoCreationSoundPlayer { SoundEventName = kind.Sound });
        shot.Add(new AmmoToEntityConverter { Archetype = kind.Archetype });
    }

    /// <summary>Makes it an entity.</summary>
    /// <param name="origin">Who has shot it, and how it begins. Null for what is not part of an attack.</param>
    public void Begin(AmmoSetup setup, (Entity Parent, Shot Shot)? origin = null)
    {
        (_setup, _origin) = (setup, origin);
        SceneObject.ConvertToEntity();
    }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, Archetype, _setup.Actions, _setup.Extensions);
        if (_origin is not var (parent, shot)) return;
        if (entity.Has<AmmoParentEntity>()) entity.Set(new AmmoParentEntity(parent));
        if (entity.Has<MoveDirection>()) entity.Set(new MoveDirection(shot.Direction));
        if (shot.End is { } end && entity.Has<AmmoStopPosition>()) entity.Set(new AmmoStopPosition(end));
        if (shot.Orbit is { } orbit && entity.Has<RadialMovementParameters>()) entity.Set(orbit);
        entity.Set(new AmmoSpawnPosition(shot.Place));
    }

    private static IReadOnlyDictionary<string, AmmoKind> Kinds => AmmoKind.All;
}
