using Brevane.Tarnwick.Attacks;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Entities;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Hovers beside the knight and throws fire when it asks her to, once she has rested. Nobody can hurt her.</summary>
internal sealed class KnightGirl : SceneComponent
{
    private const double Rest = 3.5;

    private static readonly Vector2 Beside = new(-.9f, .35f);

    [Inject] private readonly IAttackService _attacks = null!;

    private Enemy _knight = null!;
    private UnitFigure _figure = null!;
    private double _restedAt;
    private bool _isAsked;

    /// <summary>Its entity goes before it has faded away.</summary>
    private bool IsKnightAlive => _knight.Entity is { Exists: true } knight && !knight.Has<DeadTag>();

    public static void AddTo(SceneObject knight)
    {
        var girl = knight.AddChild("KnightGirl");
        girl.LocalPosition = Beside;
        UnitFigure.AddTo(girl, "Prefabs/Enemies/KnightGirl/KnightGirl", EnemyClips.StatesWith(AttackClip.Cast)).Height = .25f;
        knight.Add(new KnightGirl());
    }

    public void Attack() => _isAsked = true;

    protected override void OnStarted()
    {
        _knight = SceneObject.Get<Enemy>();
        _figure = SceneObject.FindChild("KnightGirl")!.Get<UnitFigure>();
        _figure.Animator.Reached += Hear;
    }

    protected override void Update()
    {
        if (!_isAsked || Time.Elapsed < _restedAt || !IsKnightAlive) return;
        (_isAsked, _restedAt) = (false, Time.Elapsed + Rest);
        _figure.Animator.SetTrigger("IsAttack");
    }

    private void Hear(string clipEvent)
    {
        if (clipEvent == "OnAttackEvent" && IsKnightAlive && _knight.EnemyServiceModel?.ChildModel is { } model)
            _attacks.AttackOfCompanion(_knight.Entity, model, _figure.SceneObject.Position);
    }
}
