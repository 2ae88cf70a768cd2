namespace Brevane.Tarnwick.IngameTexts;

[SuspendableSystem]
internal sealed class HealPopupSystem(IngameTextService texts) : EntitySystem
{
    private readonly Query _healed = Query.All<InstanceId, Health, HealPercentage, Position>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var unit in _healed)
        {
            var heal = 0f;
            foreach (var share in unit.Buffer<HealPercentage>()) heal += share.Value;
            if (heal != 0)
                texts.ShowHealText(heal * unit.Read<Health>().BaseMaxValue, unit.Read<InstanceId>(), unit.WorldPosition() + DamagePopupSystem.Height);
        }
    }
}
