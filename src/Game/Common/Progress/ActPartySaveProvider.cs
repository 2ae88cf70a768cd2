namespace Brevane.Tarnwick.Progress;

/// <summary>Is told whom the player has met on the way through an act, and where he fell.</summary>
internal interface IActPartySaveProvider
{
    void StartAct(int actIndex);

    void StartMission(int actIndex, int missionIndex, string missionId);

    void EnterInRoom(int roomInstanceId);

    void StartParty(string partyId, int roomInstanceId);

    void StartWave(string partyId, int roomInstanceId, int index, string waveId, IReadOnlyList<string> enemies);

    void PlayerDeath();
}

/// <summary>Keeps nothing of it: nobody reads it, and saves would grow with every room.</summary>
internal sealed class ActPartySaveProvider : IActPartySaveProvider
{
    public void StartAct(int actIndex)
    {
    }

    public void StartMission(int actIndex, int missionIndex, string missionId)
    {
    }

    public void EnterInRoom(int roomInstanceId)
    {
    }

    public void StartParty(string partyId, int roomInstanceId)
    {
    }

    public void StartWave(string partyId, int roomInstanceId, int index, string waveId, IReadOnlyList<string> enemies)
    {
    }

    public void PlayerDeath()
    {
    }
}
