using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets a large enemy stand in the hero's way. His dash passes it, and so does its own rush or jump, which may end on top of him.</summary>
internal sealed class HeroEnemyCollisionHandler : SceneComponent
{
    /// <summary>So deep the hero may stand in whoever becomes solid: from deeper he would be seen to jump out.</summary>
    private const float Skin = .1f;

    [Inject] private readonly ICharactersContainer _characters = null!;

    private Enemy _enemy = null!;
    private CharacterColliderService _outline = null!;

    protected override void OnCreated()
    {
        _enemy = SceneObject.Get<Enemy>();
        _outline = SceneObject.Get<CharacterColliderService>();
    }

    protected override void Update()
    {
        if (_characters.HeroRx.CurrentValue is not HeroController { IsDestroyed: false } hero || _enemy.Entity is not { Exists: true } enemy) return;
        var reach = _outline.Girth + hero.SceneObject.Get<Body>().Collider.HalfSize.X;
        var distance = Vector2.Distance(hero.Position, _enemy.Position);
        var isPassed = hero.Entity.Has<IgnoreTrapsTag>() && Vector2.Distance(hero.EndShiftPosition, _enemy.Position) > reach;
        _outline.SetAsTrigger(enemy.Has<DeadTag>() || isPassed || IsRushing(enemy) || (_outline.IsTrigger && distance < reach - Skin));
        _outline.IsCollisionWithHero = !_outline.IsTrigger && distance < reach + Skin;
    }

    private static bool IsRushing(Entity enemy) => enemy.Has<DashAttackTag>() || enemy.Has<JumpAttackStateTag>() || enemy.Has<SpurtAttackTag>();
}
