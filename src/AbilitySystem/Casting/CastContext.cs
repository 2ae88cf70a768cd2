using System.Numerics;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Who casts on whom, and where to.</summary>
public sealed record CastContext(ICastEntity Source)
{
    public CastContext(ICastEntity source, params IReadOnlyList<ICastEntity> targets) : this(source) => Targets = targets;

    public IReadOnlyList<ICastEntity> Targets { get; init; } = [];

    public IReadOnlyList<ICastEntity> Projectiles { get; init; } = [];

    public Vector2 AttackDirection { get; init; }

    /// <summary>
    /// Whom the model denotes in this cast. An area catches its targets by itself, so it is meant for whoever casts.
    /// </summary>
    public IReadOnlyList<ICastEntity> ExtractTargets(ITargetModel? model) => model switch
    {
        null => [],
        SelfTargetModel or IAreaBasedTargetModel => [Source],
        CurrentTargetsTargetModel => Targets,
        ProjectileTargetModel => Projectiles,
        _ => throw new NotImplementedException($"Не найдены сущности контекста для фильтра {model.GetType().Name}. Say here whom it denotes."),
    };
}
