using Brevane.Engine.Animation;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets an enemy be seen to leap at whom it bites, and back: its teeth reach further than its figure. In the rules it stands still.</summary>
internal sealed class Pounce : SceneComponent
{
    /// <summary>Of the invisible shots that are bites and stabs.</summary>
    private const string Bite = "InvisibleAmmo";

    private const float Seconds = .36f, Furthest = 1;

    private static readonly Curve There = new(new(0, 0), new(.28f, 1), new(.4f, 1), new(1, 0));

    private UnitFigure _figure = null!;
    private Vector2 _way;
    private float _age = 1;

    protected override void OnStarted()
    {
        _figure = SceneObject.Get<UnitFigure>();
        if (SceneObject.Get<Enemy>().EnemyVisualModel.AmmoPrefab == Bite) _figure.Animator.Reached += Hear;
    }

    protected override void Animate()
    {
        if (_age >= 1) return;
        _age = MathF.Min(1, _age + Time.Delta / Seconds);
        _figure.Shift = _way * There.At(_age);
    }

    private void Hear(string clipEvent)
    {
        if (clipEvent != "OnAttackStartedEvent" || SceneObject.Entity is not { Exists: true } enemy) return;
        if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target) return;
        var way = target.CurrentPosition - SceneObject.Position;
        var length = Math.Clamp(way.Length() - AmmoDealDamageToTargetSystem.Skin - _figure.Girth / 2, 0, Furthest);
        (_way, _age) = (way.Normalized() * length, 0);
    }
}
