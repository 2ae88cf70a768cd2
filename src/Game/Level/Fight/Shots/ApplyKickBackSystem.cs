using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Skills;

namespace Brevane.Tarnwick.Shots;

/// <summary>Pushes units back, where there is room, and stuns them for a moment.</summary>
internal sealed class ApplyKickBackSystem(ILevelGridsContainer grids, ISkillCastSystem skills) : EntitySystem
{
    private const float ShortestProbe = .5f;

    private readonly Query _pushed = Query.All<Position, KickBackOnAttack, RoomInstanceId>().None<MainPlayerTag>();

    protected override void Update()
    {
        foreach (var unit in _pushed)
        {
            var push = unit.Read<KickBackOnAttack>();
            if (push.Value == 0 || push.Direction == Vector2.Zero) continue;
            unit.Write<KickBackOnAttack>() = push with { Direction = default };
            if (!grids.LevelGrids.TryGetValue(unit.Read<RoomInstanceId>(), out var grid)) continue;
            var place = unit.Read<Position>().Value;
            if (grid.GetNode(place + push.Direction * MathF.Max(push.Value, ShortestProbe)) is { } node && (node.IsWalkable || node.NodeType == GridNodeType.Trap))
                unit.Write<Position>() = new(place + push.Direction * push.Value);
            skills.CastSkill("skill.stun.short", unit);
        }
    }
}
