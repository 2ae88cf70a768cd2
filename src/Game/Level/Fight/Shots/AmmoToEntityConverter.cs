using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Entities;
using Brevane.Tarnwick.Sounds;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Shots;

/// <summary>What the new shots of an attack need to know.</summary>
/// <param name="Extensions">Archetypes that add to its own.</param>
internal readonly record struct AmmoSetup(IReadOnlyList<SetupAction> Actions, IReadOnlyCollection<string> Extensions);

/// <summary>Where a shot comes from.</summary>
/// <param name="Strength">What its shooter is good for.</param>
internal readonly record struct AmmoOrigin(Entity Shooter, UnitCharacteristicManager? Strength, Shot Shot);

/// <summary>Makes a shot an entity that flies and hits.</summary>
internal sealed class AmmoToEntityConverter : SceneComponent, IEntityConverter
{
    [Inject] private readonly IEntitySetupManager _manager = null!;

    private AmmoSetup _setup;
    private AmmoOrigin? _origin;

    public required string Archetype { get; init; }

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
    /// <param name="origin">Null for what is not part of an attack.</param>
    public void Begin(AmmoSetup setup, AmmoOrigin? origin = null)
    {
        (_setup, _origin) = (setup, origin);
        SceneObject.ConvertToEntity();
    }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, Archetype, _setup.Actions, _setup.Extensions);
        if (_origin is not var (shooter, strength, shot)) return;
        if (strength is not null) entity.Attach(strength);
        if (entity.Has<AmmoParentEntity>()) entity.Set(new AmmoParentEntity(shooter));
        if (entity.Has<MoveDirection>()) entity.Set(new MoveDirection(shot.Direction));
        if (shot.End is { } end && entity.Has<AmmoStopPosition>()) entity.Set(new AmmoStopPosition(end));
        if (shot.Orbit is { } orbit && entity.Has<RadialMovementParameters>()) entity.Set(orbit);
        entity.Set(new AmmoSpawnPosition(shot.Place));
    }

    private static IReadOnlyDictionary<string, AmmoKind> Kinds => AmmoKind.All;
}
