using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Signals;

internal enum EndLevelType { None = 0, NextLevel = 1 }

/// <summary>The hero leaves a floor for the next one.</summary>
internal sealed record EndLevelSignal(EndLevelType EndLevelType)
{
    public static readonly EndLevelSignal NextLevel = new(EndLevelType.NextLevel);
}

/// <summary>The run is won.</summary>
internal sealed record EndSegmentSignal;

/// <param name="IsEnter">False when the hero leaves the room.</param>
internal sealed record EnterInRoomSignal(int RoomInstanceId, bool IsEnter);

internal sealed record TakeQuestItemSignal(string ItemId);

internal sealed record InteractQuestObjectSignal(string ObjectId, bool IsDestroyed);

internal sealed record EnemyDieSignal(int EnemyInstanceId, IEnemyTestBalanceModel EnemyModel, IEnemyVisualModel EnemyVisualModel) : ILevelTriggerSignal
{
    private static readonly SimpleTriggerParameters Trigger = new("EnemyDie");

    public ITriggerParameters TriggerParameters => Trigger;
}

internal sealed record BattleRoomClearedSignal(int RoomInstanceId);

internal sealed record HeroStatesUpdatedSignal(bool IsBattleStatesActive);
