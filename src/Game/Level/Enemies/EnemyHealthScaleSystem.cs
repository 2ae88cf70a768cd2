namespace Brevane.Tarnwick.Enemies;

/// <summary>Makes new enemies hardier the farther the campaign has come. Off: the balance gives them their health already.</summary>
internal sealed class EnemyHealthScaleSystem : EntitySystem
{
    private readonly IEnemyHealthScaleProvider _scale;
    private readonly Query _new = Query.All<EnemyTag, Health>().None<HealthScaleApplied, DisposeTag>();

    public EnemyHealthScaleSystem(IEnemyHealthScaleProvider scale) => (_scale, Enabled) = (scale, false);

    protected override void Update()
    {
        var (multiplier, additional) = (_scale.Multiplier, _scale.Additional);
        foreach (var enemy in _new)
        {
            ref var health = ref enemy.Write<Health>();
            health.BaseMaxValue += additional / multiplier;
            health.PercentageModifier *= multiplier;
            health.Value = health.Max;
            enemy.Set(new HealthScaleApplied(multiplier, additional));
        }
    }
}
