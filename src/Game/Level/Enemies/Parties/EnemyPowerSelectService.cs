/*
 * Picks enemies for a room that is filled in one go. GetEnemiesByPower draws, for one spawn point
 * after another, a random enemy of the point's type from CandidatesAt, and holds the growing sum
 * of their power against a row of the level progression. It is a lazy iterator: the draws happen
 * while the caller loops and spawns.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Enemies.Parties;

internal sealed class EnemyPowerSelectService(
    ILevelGameEntitiesProvider content, ILvlPowerContainer mission, ISegmentManager segments, ILevelParametersSaveProvider run, IDungeonMissionsProvider missions,
    IEnemiesPoolHelper pools, Random chance, IExceptionHandler faults)
{
    /// <summary>Who stands where in a room that is filled at once: enemies of the floor's pool, in the order of the points, until they are too strong together.</summary>
    public IEnumerable<(IEnemyTestBalanceModel Enemy, EnemySpawnPoint Point)> GetEnemiesByPower(IReadOnlyList<EnemySpawnPoint> points)
    {
        var tables = content.GetLevelGameEntities();
        if (mission.LevelProgressionModel is not { } level) yield break;
        var candidates = CandidatesAt(level.Lvl);
        // The row wanted lies PowAdd environment levels further on per level of the run: from 3
        // with PowAdd 2, index 4 looks for 3 + 2 * 4 = 11. Without such a row the mission's own
        // one sets the limit.
        var room = tables.LevelProgressionModels.FirstOrDefault(
            row => row.EnvironmentLevel == level.EnvironmentLevel + level.PowAdd * run.CurrentLevelIndex) ?? level;
        var power = 0f;
        foreach (var point in points)
        {
            var fitting = candidates.Where(enemy => TypeOf(enemy) == point.EnemyType).ToArray();
            if (fitting.Length == 0) continue;
            var enemy = fitting.RandomElement(chance);
            // The first enemy too many ends the room, and no weaker one is tried. With a limit of
            // 10 and 8 used, a power of 2 still fits and 3 does not. A boss comes regardless, but
            // his power counts against those after him.
            if (power + enemy.Power > room.Power && point.EnemyType != EnemyType.Boss) yield break;
            power += enemy.Power;
            yield return (enemy, point);
        }
    }

    private IEnemyTestBalanceModel[] CandidatesAt(int lvl)
    {
        // Noted as the floor began.
        var pool = segments.GetCurrentLevelSpawnModel()?.EnemiesPool.FirstOrDefault(
            pool => pool.Id == run.SelectedEnemiesPools.ElementAtOrDefault(run.CurrentLevelIndex));
        var ids = pools.GetEnemiesForEnvironment(pool, missions.CurrentMission?.EnvironmentModel?.EnvironmentName ?? LevelEnvironment.Castle);
        IEnemyTestBalanceModel[] candidates =
            [.. ids.Select(id => content.GetLevelGameEntities().EnemiesModels.FirstOrDefault(row => row.Id == id && row.Lvl == lvl)).OfType<IEnemyTestBalanceModel>()];
        // Ids without a row at this level were dropped above. They are reported once, and the rest
        // can still be drawn.
        if (candidates.Length != ids.Count) faults.Handle(new InvalidDataException("Mistake in enemies ids"), suppress: true);
        return candidates;
    }

    /// <summary>
    /// An enemy without a visual model counts as None and so fits only points of that type.
    /// </summary>
    private EnemyType TypeOf(IEnemyTestBalanceModel enemy) =>
        content.GetLevelGameEntities().EnemyVisualModels.FirstOrDefault(look => look.Id == enemy.Id)?.EnemyType ?? EnemyType.None;
}
