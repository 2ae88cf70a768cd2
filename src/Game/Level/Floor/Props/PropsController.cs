using Brevane.Engine.Drawing;
using Brevane.Engine.Physics;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Entities;

namespace Brevane.Tarnwick.Props;

/// <summary>A piece of furniture: it stands in the way, and some of them break, also by abilities.</summary>
internal sealed class PropsController : SceneComponent, IEntityConverter, ICastEntity
{
    [Inject] private readonly IEntitySetupManager _manager = null!;
    [Inject] private readonly IEntityEffectManagerFactory _effectManagers = null!;

    private Collider _foot = null!;

    public required PropsSize Size { get; init; }

    public int Id => SceneObject.InstanceId;

    public Entity Entity => SceneObject.Entity;

    public BattleTeam BattleTeam => BattleTeam.EnvironmentObject;

    public Vector2 Center => _foot.Position;

    public IEntityVfxManager EntityVfxManager => SceneObject.Get<EntityVfxController>();

    public IEntityEffectManager EntityEffectManager => field ??= _effectManagers.Create(this);

    public int RoomInstanceId { get; set; }

    public PropsDestroyHandler? DestroyHandler { get; private set; }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, "archetype.props", []);
        if (DestroyHandler is null) entity.Remove<CanReceiveDamage>();
        else entity.Add<DestroyableProps>().Set(new PropsBounds(_foot.Position, _foot.HalfSize));
    }

    /// <summary>Lets nobody between it and a wall beside it, where a small enemy would be caught and the hero out of reach.</summary>
    /// <returns>The half cells that lie there.</returns>
    public Rect CloseGap(Cell side)
    {
        const float Depth = .25f;
        var (half, isAcross) = ((Vector2)Size.Cells / 2, side.X == 0);
        var gap = SceneObject.GetBelow<Body>().SceneObject.AddChild("Gap", (half + new Vector2(Depth)) * side);
        // No wider than the foot, so that nobody sticks at it either.
        var halfSize = isAcross ? new Vector2(_foot.HalfSize.X, Depth) : new(Depth, _foot.HalfSize.Y);
        gap.Add(new Body(new() { HalfSize = halfSize, IsCircle = false, Owner = SceneObject }));
        return isAcross ? Rect.Around(gap.Position, half.X * 2, Depth * 2) : Rect.Around(gap.Position, Depth * 2, half.Y * 2);
    }

    protected override void OnCreated()
    {
        DestroyHandler = SceneObject.Find<PropsDestroyHandler>();
        _foot = SceneObject.GetBelow<Body>().Collider;
        SceneObject.ConvertToEntity();
    }
}
