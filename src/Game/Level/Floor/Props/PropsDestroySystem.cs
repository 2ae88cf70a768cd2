namespace Brevane.Tarnwick.Props;

/// <summary>Breaks what can be broken with the first hit, however weak.</summary>
internal sealed class PropsDestroySystem : EntitySystem
{
    private readonly Query _props =
        Query.All<DestroyableProps, PlayerTargetTag, CanReceiveDamage, Damage, PropsDestroyHandler>().None<DisposeTag, InActiveTag>();

    protected override void Update()
    {
        foreach (var prop in _props)
        {
            if (prop.Buffer<Damage>().IsEmpty || prop.Object<PropsDestroyHandler>() is not { } handler) continue;
            prop.Buffer<Damage>().Clear();
            handler.OnDamage();
        }
    }
}
