using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Signals;

public enum EndLevelType { None = 0, NextLevel = 1 }

/// <summary>The hero leaves a floor for the next one.</summary>
public sealed record EndLevelSignal(EndLevelType EndLevelType)
{
    public static readonly EndLevelSignal NextLevel = new(EndLevelType.NextLevel);
}

/// <summary>The run is won.</summary>
public sealed record EndSegmentSignal;

/// <param name="IsEnter">False when the hero leaves the room.</param>
public sealed record EnterInRoomSignal(int RoomInstanceId, bool IsEnter);

public sealed record TakeQuestItemSignal(string ItemId);

public sealed record InteractQuestObjectSignal(string ObjectId, bool IsDestroyed);

public sealed record EnemyDieSignal(int EnemyInstanceId, IEnemyTestBalanceModel EnemyModel, IEnemyVisualModel EnemyVisualModel);

public sealed record BattleRoomClearedSignal(int RoomInstanceId);

public sealed record HeroStatesUpdatedSignal(bool IsBattleStatesActive);

/// <summary>There is a hero, and it is an entity.</summary>
public sealed record HeroInstantiatedSignal(IHeroController Hero);
