using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Hovers behind the knight and throws fire when he asks her to, once she has rested. Nobody can hurt her, but she falls with him.</summary>
internal sealed class KnightGirl : SceneComponent
{
    private const double Rest = 3.5;
    private const float Pace = 8, Step = .25f, Nearest = 1.5f;

    /// <summary>From a knight who looks to the right. He swings his sword far back, and it must not end in her face.</summary>
    private static readonly Vector2 Behind = new(-3.3f, .8f);

    [Inject] private readonly IAttackService _attacks = null!;

    private Enemy _knight = null!;
    private UnitFigure _knightFigure = null!, _figure = null!;
    private double _restedAt;
    private bool _isAsked;

    /// <summary>Its entity goes before it has faded away.</summary>
    private bool IsKnightAlive => _knight.Entity is { Exists: true } knight && !knight.Has<DeadTag>();

    public static void AddTo(SceneObject knight)
    {
        var girl = knight.AddChild("KnightGirl");
        girl.LocalPosition = Behind;
        UnitFigure.AddTo(girl, "Prefabs/Enemies/KnightGirl/KnightGirl", EnemyClips.StatesWith(AttackClip.Cast)).Height = .25f;
        knight.Add(new KnightGirl());
    }

    public void Attack() => _isAsked = true;

    protected override void OnStarted()
    {
        _knight = SceneObject.Get<Enemy>();
        _knightFigure = SceneObject.Get<UnitFigure>();
        _figure = SceneObject.FindChild("KnightGirl")!.Get<UnitFigure>();
        _figure.Animator.Reached += Hear;
        _knightFigure.Animator.Entered += Follow;
    }

    protected override void Update()
    {
        StayBehind();
        if (!_isAsked || Time.Elapsed < _restedAt || !IsKnightAlive) return;
        (_isAsked, _restedAt) = (false, Time.Elapsed + Rest);
        _figure.Animator.SetTrigger("IsAttack");
    }

    private void StayBehind()
    {
        _figure.Mirrored = _knightFigure.Mirrored;
        var place = _figure.SceneObject.LocalPosition;
        var way = PlaceBehind(_figure.Mirrored ? 1 : -1) - place.X;
        _figure.SceneObject.LocalPosition = place with { X = place.X + Math.Clamp(way, -Pace * Time.Delta, Pace * Time.Delta) };
    }

    /// <summary>Nearer to him where a wall is close behind him.</summary>
    private float PlaceBehind(int side)
    {
        var away = -Behind.X;
        while (away > Nearest && IsWall(SceneObject.Position + new Vector2(side * away, Behind.Y))) away -= Step;
        return side * away;
    }

    private bool IsWall(Vector2 place) => Scene.Physics.IsSolid((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));

    private void Follow(string state)
    {
        if (state == "Death") _figure.Animator.SetTrigger("IsDeath");
    }

    private void Hear(string clipEvent)
    {
        if (clipEvent == "OnAttackEvent" && IsKnightAlive && _knight.EnemyServiceModel?.ChildModel is { } model)
            _attacks.AttackOfCompanion(_knight.Entity, model, _figure.SceneObject.Position);
    }
}
