/*
 * Hands the normalized health of units to their bars, for entities the query yields: health
 * written, no InActiveTag.
 */
namespace Brevane.Tarnwick.HealthBars;

[SuspendableSystem]
internal sealed class HpBarUpdateSystem : EntitySystem
{
    private readonly Query _units = Query.All<HealthBarFillController>().Written<Health>().None<InActiveTag>();

    protected override void Update()
    {
        foreach (var unit in _units) unit.Object<HealthBarFillController>()?.ChangeHealthBarFill(unit.Read<Health>().Normalized);
    }
}
