/*
 * Turns an area's target filter into the teams it may catch, as seen from the caster: for a hero,
 * Enemies | EnvironmentObject becomes Mobs | EnvironmentObject.
 */
namespace Brevane.Tarnwick.Abilities;

internal sealed class BattleTeamResolver : IBattleTeamResolver
{
    public BattleTeam GetTargetTeams(IAreaBasedTargetModel area, ICollisionEntity caster)
    {
        // A caster of any other team gets NotDeclared, whatever the filter says.
        if (caster.BattleTeam is not (BattleTeam.Hero or BattleTeam.Mobs)) return BattleTeam.NotDeclared;
        var teams = BattleTeam.NotDeclared;
        if (area.TargetFilter.HasFlag(TargetFilter.Allies)) teams |= caster.BattleTeam;
        if (area.TargetFilter.HasFlag(TargetFilter.Enemies)) teams |= caster.BattleTeam == BattleTeam.Hero ? BattleTeam.Mobs : BattleTeam.Hero;
        if (area.TargetFilter.HasFlag(TargetFilter.EnvironmentObject)) teams |= BattleTeam.EnvironmentObject;
        return teams;
    }
}
