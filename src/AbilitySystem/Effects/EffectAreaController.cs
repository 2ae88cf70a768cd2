using System.Numerics;
using Brevane.Engine.Physics;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Tells who comes into an area, stays there and leaves it.</summary>
public interface IEffectAreaController
{
    event Action<ICastEntity>? TargetEntered;

    event Action<ICastEntity>? TargetStay;

    event Action<ICastEntity>? TargetExit;

    SceneObject SceneObject { get; }

    /// <summary>From now on it notices others, also those that are there already.</summary>
    void Activate();
}

/// <param name="degrees">The width of a sector that opens to where the object is turned; 360 for a circle.</param>
public sealed class EffectAreaController(float radius, float degrees, BattleTeam teams) : SceneComponent, IEffectAreaController
{
    /// <summary>Colliders with this tag only set off traps.</summary>
    public const string TrapTriggerTag = "TrapTriggerTag";

    private readonly HashSet<ICastEntity> _inside = [];
    private Body _body = null!;

    public event Action<ICastEntity>? TargetEntered;

    public event Action<ICastEntity>? TargetStay;

    public event Action<ICastEntity>? TargetExit;

    public void Activate() => _body.Collider.Enabled = true;

    protected override void OnCreated()
    {
        _body = SceneObject.Add(new Body(new() { HalfSize = new(radius), IsTrigger = true, Listens = true, Enabled = false }));
        _body.Touched += OnTouched;
    }

    private void OnTouched(Contact contact)
    {
        if (contact.Other.Owner is not SceneObject other || other.Tag == TrapTriggerTag || FindTarget(other) is not { } target) return;
        if ((teams & target.BattleTeam) != target.BattleTeam) return;
        var isInside = contact.Phase != ContactPhase.Exit && IsInSector(contact.Other);
        if (isInside && _inside.Add(target)) TargetEntered?.Invoke(target);
        else if (isInside) TargetStay?.Invoke(target);
        else if (_inside.Remove(target)) TargetExit?.Invoke(target);
    }

    private static ICastEntity? FindTarget(SceneObject other) => other.FindAbove<ICastEntity>() ?? other.FindBelow<ICastEntity>();

    /// <summary>Whether any of the other's width lies in the sector.</summary>
    private bool IsInSector(Collider other)
    {
        var way = other.Position - SceneObject.Position;
        var (distance, width) = (way.Length(), other.HalfSize.X);
        if (degrees >= 360 || distance <= width) return true;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(SceneObject.Rotation));
        var aside = MathF.Acos(Math.Clamp(Vector2.Dot(way / distance, new(cos, sin)), -1, 1));
        return aside <= float.DegreesToRadians(degrees / 2) + MathF.Asin(width / distance);
    }
}
