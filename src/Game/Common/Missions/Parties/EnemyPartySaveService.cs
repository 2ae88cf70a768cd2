using Brevane.Tarnwick.Data.Models.Levels.Rooms;

namespace Brevane.Tarnwick.Enemies.Parties;

/// <summary>Hears whom the player has met, for a game that wants to remember it. So far only the party that fights is known.</summary>
internal interface IEnemyPartySaveService
{
    void StartParty(IPartyModel party);

    void StartWave(IWaveModel wave, IReadOnlyList<EnemyMap> enemies);

    void ActComplete();
}

internal sealed class EnemyPartySaveService : IEnemyPartySaveService
{
    public IPartyModel? Party { get; private set; }

    public void StartParty(IPartyModel party) => Party = party;

    public void StartWave(IWaveModel wave, IReadOnlyList<EnemyMap> enemies)
    {
    }

    public void ActComplete()
    {
    }
}
