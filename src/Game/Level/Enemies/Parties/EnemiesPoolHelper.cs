using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;

namespace Brevane.Tarnwick.Enemies.Parties;

internal interface IEnemiesPoolHelper
{
    /// <summary>Who of a pool lives there. Nobody, without a pool or in an unknown place.</summary>
    IReadOnlyList<string> GetEnemiesForEnvironment(IEnemiesPool? enemiesPool, string environmentName);
}

internal sealed class EnemiesPoolHelper : IEnemiesPoolHelper
{
    public IReadOnlyList<string> GetEnemiesForEnvironment(IEnemiesPool? enemiesPool, string environmentName) => environmentName switch
    {
        LevelEnvironment.Castle => enemiesPool?.EnemiesCastle ?? [],
        LevelEnvironment.Garden => enemiesPool?.EnemiesGarden ?? [],
        _ => [],
    };
}
