namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;

/// <summary>Stays where it is.</summary>
public sealed record SimplePostAttackLogic : IBehaviorStateLogic;

/// <summary>Does nothing, in whatever state.</summary>
public sealed record TemplateLogic : IBehaviorStateLogic;
