using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Carries an enemy along its dash in a third of a second, and hurts the target once when it comes near.</summary>
internal sealed class DashAttackSystem : EntitySystem
{
    private const float Pace = 3;

    private readonly Query _dashing =
        Query.All<AttackGlobalStateTag, DashAttackTag, EnemyTag, DashAttackParameters, Position, NearestTarget>().None<InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _dashing)
        {
            ref var dash = ref enemy.Write<DashAttackParameters>();
            if (dash.AttackTargetPosition != default) Slide(enemy, ref dash);
            Strike(enemy, ref dash);
        }
    }

    private void Slide(Entity enemy, ref DashAttackParameters dash)
    {
        if (dash.CurrentDashTime >= 1)
        {
            dash.Reset();   // who walks into it from now on is not hurt
            return;
        }
        dash.CurrentDashTime = MathF.Min(1, dash.CurrentDashTime + Time.Delta * Pace);
        enemy.Write<Position>().Value = Vector2.Lerp(dash.AttackStartPosition, dash.AttackTargetPosition, dash.CurrentDashTime);
    }

    private static void Strike(Entity enemy, ref DashAttackParameters dash)
    {
        var target = enemy.Read<NearestTarget>();
        if (dash.DashDamage == 0 || !target.Value.Has<Damage>()) return;
        if (Vector2.Distance(target.CurrentPosition, enemy.WorldPosition()) > dash.DashRadius) return;
        target.Value.Buffer<Damage>().Add(new(dash.DashDamage, DamageType.Special));
        dash.DashDamage = 0;
        enemy.Object<Enemy>()?.SceneObject.Get<EnemyVoice>().Hit();
    }
}
