using Brevane.Engine.Physics;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Props;

/// <summary>Lets a dashing hero run through what breaks.</summary>
internal sealed class HeroPropsCollisionHandler : BaseCollisionHandler<HeroController, PropsController>
{
    private const string Aura = "effect.destroy-props-aura";

    protected override void OnCollisionEnter(HeroController source, PropsController entry, Contact contact) => Break(source, entry);

    protected override void OnCollisionStay(HeroController source, PropsController entry, Contact contact) => Break(source, entry);

    private static void Break(HeroController hero, PropsController props)
    {
        if (props.DestroyHandler is { } handler && hero.EntityEffectManager.CheckActiveEffect(Aura)) handler.OnDamage();
    }
}
