using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.HealthBars;

namespace Brevane.Tarnwick.Heroes;

internal static class HeroTemplates
{
    private const string DashSparks = "vfx.charge-trail";

    [Template("prefab." + HeroIdProvider.CrossbowmanBram)]
    private static void Crossbowman(SceneObject hero) => Build(hero, HeroIdProvider.CrossbowmanBram);

    [Template("prefab." + HeroIdProvider.Selma)]
    private static void Sorceress(SceneObject hero) => Build(hero, HeroIdProvider.Selma);

    private static void Build(SceneObject hero, string id)
    {
        hero.Tag = "Player";
        hero.AddChild("Shadow").Add(new SpriteRenderer { Picture = "fx/shadow", Plane = Plane.Ground, Layer = Layers.UnitShadows });
        hero.AddChild("Light", at: new(0, .3f)).Add(new SpriteRenderer { Picture = "fx/glow-fire", Plane = Plane.Lights, Paint = Paint.Light.Fade(.7f) })
            .SceneObject.LocalScale = new(2);
        hero.Add(new Body(new() { HalfSize = new(.3f), Moves = true, Listens = true, Owner = hero }));
        hero.Add(new CharacterFlashController());
        hero.Add(new CharacterColliderService());
        hero.Add(new HeroFigure { Look = id, Layer = Layers.Units });
        hero.Add(new DashTrail { Sparks = hero.AddChild("Trail", at: new(0, .45f)).Add(new ParticleRenderer { EffectName = DashSparks, PlaysAtOnce = false }) });
        hero.Add(new EntityVfxController());
        hero.Add(new HeroController { TargetMark = hero.AddChild("Target").Add(new TargetMark()) });
        hero.AddChild("Reach").Add(new AttackRangeCircleController());
        hero.Add(new HealthBarFillController { IsHero = true, Height = 1.55f });
        hero.Add(new Collision2dDetector());
        hero.Add(new HeroHurtPresenter());
        hero.Add(new HeroSteps { Dust = hero.AddChild("Dust").Add(new ParticleRenderer { EffectName = "step.dust", PlaysAtOnce = false }) });
        hero.Add(new HeroToEcsConverter());
        hero.Add(new HeroAttackEventHandler());
    }
}
