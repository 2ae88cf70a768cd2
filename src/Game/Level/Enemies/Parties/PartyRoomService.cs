using System.Collections;
using Brevane.Engine.Loop;
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using R3;

namespace Brevane.Tarnwick.Enemies.Parties;

/// <summary>Fights in a room: the next wave comes once the one before is beaten.</summary>
internal interface IPartyRoomService
{
    /// <summary>True as soon as the last wave is beaten, until the next party starts.</summary>
    ReadOnlyReactiveProperty<bool> IsPartyEnd { get; }

    /// <summary>
    /// Lets the first wave in, unless this room's party fights already. Afterwards either enemies stand in the room, or the party is over, or the
    /// room has none.
    /// </summary>
    void StartParty(IRoomSpawnHelper room, int roomInstanceId);
}

internal sealed class PartyRoomService(
    GameLoop loop, IInteractiveCharactersSpawnService spawner, ICharactersContainer characters, IEnemyPartySaveService parties,
    IActPartySaveProvider record, IExceptionHandler faults) : IPartyRoomService, IDisposable
{
    private const double PauseBetweenWaves = 1;

    private readonly Rx<bool> _isPartyEnd = new(false);
    private Routine? _fight;
    private int _roomInstanceId;

    public ReadOnlyReactiveProperty<bool> IsPartyEnd => _isPartyEnd;

    public void StartParty(IRoomSpawnHelper room, int roomInstanceId)
    {
        var isFighting = _fight is { IsDone: false };
        if (isFighting && _roomInstanceId == roomInstanceId) return;
        if (room.PartyModel is not { } party || room.CurrentRoom.RoomType is not (RoomType.Battle or RoomType.MiniBoss)) return;
        _fight?.Stop();
        _roomInstanceId = roomInstanceId;
        _isPartyEnd.Value = false;
        record.StartParty(party.Id, roomInstanceId);
        parties.StartParty(party);
        _fight = loop.Routines.Start(Fight(party, room, roomInstanceId));
    }

    public void Dispose() => _fight?.Stop();

    private IEnumerator Fight(IPartyModel party, IRoomSpawnHelper room, int roomInstanceId)
    {
        var hasFought = false;
        foreach (var (index, wave) in party.WavesParameters.Index())
        {
            if (hasFought) yield return Wait.Seconds(PauseBetweenWaves);
            Place(wave, room, roomInstanceId);
            record.StartWave(party.Id, roomInstanceId, index, wave.Id, [.. EnemiesIn(roomInstanceId).Select(enemy => enemy.EnemyId)]);
            hasFought = IsAnybodyLeft(roomInstanceId);
            while (IsAnybodyLeft(roomInstanceId)) yield return null;
        }
        _isPartyEnd.Value = true;
    }

    /// <summary>A wave that cannot be placed is beaten as soon as those are who did come: the doors must open again.</summary>
    private void Place(IWaveModel wave, IRoomSpawnHelper room, int roomInstanceId)
    {
        try
        {
            spawner.SpawnEnemies(wave, room, roomInstanceId);
        }
        catch (Exception fault)
        {
            faults.Handle(fault, suppress: true);
        }
    }

    private bool IsAnybodyLeft(int roomInstanceId) => EnemiesIn(roomInstanceId).Count > 0;

    private IReadOnlyCollection<IEnemy> EnemiesIn(int roomInstanceId) => characters.EnemiesRx.TryGetValue(roomInstanceId, out var enemies) ? enemies : [];
}
