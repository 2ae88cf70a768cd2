using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>Shows the hits of this frame, one number for each element.</summary>
internal sealed class DamagePopupSystem(IngameTextService texts) : EntitySystem
{
    /// <summary>From a unit's feet to where its numbers appear.</summary>
    public static readonly Vector2 Height = new(0, 1.15f);

    private readonly Query _targets = Query.All<CanReceiveDamage, InstanceId, Damage, Position>().None<DeadTag, DisposeTag, DestroyableProps>();
    private readonly Damage[] _damageByType = new Damage[Enum.GetValues<DamageType>().Length];

    protected override void Update()
    {
        foreach (var target in _targets)
        {
            var hits = target.Buffer<Damage>();
            if (hits.IsEmpty) continue;
            foreach (var hit in hits)
            {
                ref var sum = ref _damageByType[(int)hit.DamageType];
                sum = sum.Value == 0 ? hit : sum + hit;
            }
            foreach (var sum in _damageByType)
                if (sum.Value != 0) Show(sum, target);
            Array.Clear(_damageByType);
        }
    }

    private void Show(Damage sum, Entity target)
    {
        var sourceId = sum.SourceEntity.Has<InstanceId>() ? sum.SourceEntity.Read<InstanceId>().Value : -1;
        texts.ShowDamageText(
            sum.Value, sourceId, target.Read<InstanceId>(), sum.DamageType, target.WorldPosition() + Height, sum.IsCrit, target.Has<MainPlayerTag>());
    }
}
