using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Attacks;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Asks for a special attack after every few steps of the duel.</summary>
public sealed class BossKnightStepsCooldownSystem : EntitySystem
{
    private readonly Query _stepping =
        Query.All<EnemyTag, KnightBossBehaviorTag, OptimalDistanceSearchingStateTag, StepsCooldown, BossKnightBehaviorParameters, NearestTarget>()
            .Written<PathfinderHelper>().None<AttackTag, StartAttackTag, DeadTag>();

    protected override void Update()
    {
        foreach (var knight in _stepping)
        {
            if (knight.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            ref var steps = ref knight.Write<StepsCooldown>();
            if (knight.Read<PathfinderHelper>().PathIndex != -1) steps.Decrease();
            var distance = Vector2.Distance(target.CurrentPosition, knight.WorldPosition());
            if (steps.IsActive || distance < knight.Read<BossKnightBehaviorParameters>().CloseAttackDistance) continue;
            steps.ResetCooldown();
            knight.Add<SelectKnightBossAttackTag>();
        }
    }
}

/// <summary>Chooses one of the knight's special attacks, for which it stands still.</summary>
public sealed class SelectKnightBossRandomAttackSystem(IRandomProvider chance) : EntitySystem
{
    private readonly Query _asking = Query.All<EnemyTag, KnightBossBehaviorTag, SelectKnightBossAttackTag, KnightBossRandomAttackCooldown>();

    private readonly Query _standing = Query.All<EnemyTag, KnightBossBehaviorTag, MovementBlockTag, KnightBossRandomAttackCooldown>();

    private RandomState _random = chance.GetEcsRandom();

    protected override void Update()
    {
        foreach (var knight in _asking)
        {
            knight.Write<KnightBossRandomAttackCooldown>().LastAttackTimeStamp = Time.Now;
            knight.Add<MovementBlockTag>().Remove<SelectKnightBossAttackTag>().RaiseArms();
            switch (_random.NextInt(0, 3))
            {
                case 0: knight.Add<KnightBossCastAreasDamageTag>(); break;
                case 1: knight.Add<KnightBossGirlAttackTag>(); break;
                default: knight.Add<KnightBossAroundDamageTag>(); break;
            }
        }
        foreach (var knight in _standing)
            if (knight.Read<KnightBossRandomAttackCooldown>().IsEnded(Time.Elapsed)) knight.Remove<MovementBlockTag>();
    }
}

/// <summary>A ring of shots that fly outwards, once the knight has stood still for as long as their announcement takes.</summary>
public sealed class KnightBossAroundDamageSystem(IAttackService attacks) : EntitySystem
{
    private const float StartMargin = 2;

    private readonly Query _knights =
        Query.All<EnemyTag, KnightBossBehaviorTag, KnightBossAroundDamageTag, Position, KnightBossCastAmmoAroundParameters>()
            .None<MovementBlockTag, DeadTag>();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            var (row, prefab, step) = knight.Read<KnightBossCastAmmoAroundParameters>();
            for (var angle = 0; angle < 360; angle += Math.Max(step, 1))
            {
                var direction = ((float)angle).GetVector2FromDegreesAngle();
                attacks.SpawnAmmoOnPosition(knight, prefab, knight.WorldPosition() + direction * StartMargin, direction, row, NoSounds.All);
            }
            knight.Remove<KnightBossAroundDamageTag>();
        }
    }
}

/// <summary>Shots on places of the room that lie apart from each other.</summary>
public sealed class KnightBossCastAreaSystem(IAttackService attacks, ILevelGridsContainer grids, IRandomProvider chance) : EntitySystem
{
    private const int Margin = 5, Apart = 3;

    private readonly Query _knights =
        Query.All<EnemyTag, KnightBossBehaviorTag, KnightBossCastAreasDamageTag, KnightBossCastAreaAmmoParameters, RoomInstanceId>();

    private RandomState _random = chance.GetEcsRandom();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            var (row, prefab, quantity) = knight.Read<KnightBossCastAreaAmmoParameters>();
            if (grids.TryGetGrid(knight, out var grid))
                foreach (var place in RandomPlaces(grid, quantity))
                    attacks.SpawnAmmoOnPosition(knight, prefab, place, default, row, NoSounds.All);
            knight.Remove<KnightBossCastAreasDamageTag>();
        }
    }

    private List<Vector2> RandomPlaces(ILevelGrid grid, int quantity)
    {
        var (places, columns) = (new List<Vector2>(), new List<int>());
        for (; quantity > 0; quantity--)
        {
            var x = _random.NextInt(Margin, grid.Width - Margin);
            if (columns.Exists(column => Math.Abs(column - x) < Apart)) continue;
            columns.Add(x);
            places.Add(grid.GetWorldPosition(x, _random.NextInt(Margin, grid.Height - Margin)));
        }
        return places;
    }
}

/// <summary>Lets the knight's companion attack.</summary>
public sealed class KnightGirlAttackSystem : EntitySystem
{
    private readonly Query _knights = Query.All<EnemyTag, KnightBossBehaviorTag, KnightBossGirlAttackTag>();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            knight.Remove<KnightBossGirlAttackTag>();
            knight.Object<KnightGirl>()?.Attack();
        }
    }
}
