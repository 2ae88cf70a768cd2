using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Enemies;

/// <summary>What an enemy is made from.</summary>
/// <param name="Balance">What it can do at its level.</param>
/// <param name="Service">What it has at every level.</param>
/// <param name="RoomInstanceId">The room that it belongs to, wherever it stands.</param>
internal sealed record EnemyOrder(IEnemyTestBalanceModel Balance, IEnemyVisualModel Look, IEnemyServiceModel? Service, int RoomInstanceId);
