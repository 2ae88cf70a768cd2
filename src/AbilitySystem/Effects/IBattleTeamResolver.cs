namespace Brevane.Tarnwick.Abilities;

public interface IBattleTeamResolver
{
    /// <summary>The sides that an area acts on when this one casts it.</summary>
    BattleTeam GetTargetTeams(IAreaBasedTargetModel area, ICollisionEntity caster);
}
