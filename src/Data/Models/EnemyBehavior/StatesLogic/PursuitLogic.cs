/*
 * Names two ways of pursuit, told apart by type alone.
 */
namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;

public sealed record ShortestPathPursuitLogic : IBehaviorStateLogic;

public sealed record ZigzagPursuitLogic : IBehaviorStateLogic;
