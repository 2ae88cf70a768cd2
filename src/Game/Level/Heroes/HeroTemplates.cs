using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Contacts;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.HealthBars;

namespace Brevane.Tarnwick.Heroes;

internal static class HeroTemplates
{
    private const string Charge = "power.ready";

    [Template("prefab." + HeroIdProvider.CrossbowmanBram)]
    private static void Crossbowman(SceneObject hero)
    {
        Build(hero, HeroIdProvider.CrossbowmanBram);
        hero.AddChild("Aim").Add(new AttackDirectionLineRender { Charge = AddEffect(hero, Charge) });
    }

    [Template("prefab." + HeroIdProvider.Selma)]
    private static void Sorceress(SceneObject hero)
    {
        Build(hero, HeroIdProvider.Selma);
        hero.AddChild("Aim").Add(new ConeAttackDirectionRenderer { Charge = AddEffect(hero, Charge) });
    }

    private static void Build(SceneObject hero, string id)
    {
        hero.Tag = HeroContact.HeroTag;
        hero.Add(new Body(new() { HalfSize = new(.3f), Yielding = .75f, Moves = true, Listens = true, Owner = hero }));
        AddLook(hero, id);
        hero.Add(new HeroController { TargetMark = hero.AddChild("Target").Add(new TargetMark()) });
        hero.Add(new HeroOutline());
        hero.Add(new CharacterBattleSettingsHolder());
        hero.Add(new Collision2dDetector());
        hero.Add(new HeroHurtPresenter());
        hero.Add(new HeroHeartbeat());
        hero.Add(new HeroFall());
        hero.Add(new HeroSteps { Dust = AddEffect(hero, "step.dust") });
        hero.Add(new HeroToEcsConverter());
        hero.Add(new HeroAttackEventHandler());
        hero.Add(new CharacterAnimationEventHandler());
        var reach = hero.AddChild("Reach");
        reach.Add(new AttackRangeCircleTutorialPresenter());
        reach.Add(new AttackRangeCircleController());
    }

    private static void AddLook(SceneObject hero, string id)
    {
        hero.AddChild("Shadow").Add(new SpriteRenderer { Picture = "fx/shadow", Plane = Plane.Ground, Layer = Layers.UnitShadows });
        var light = hero.AddChild("Light", at: new(0, .3f));
        light.LocalScale = new(2.8f);
        light.Add(new SpriteRenderer { Picture = "fx/glow-fire", Plane = Plane.Lights, Paint = Paint.Light.Fade(.4f) });
        hero.Add(new CharacterFlashController());
        hero.Add(new HeroFigure { Look = id, Layer = Layers.Units });
        hero.Add(new DashTrail { Sparks = AddEffect(hero, "vfx.charge-trail", height: .45f) });
        hero.AddChild(EntityVfxController.Container).Add(new EffectIconContainer()).SceneObject.LocalScale = new(1.15f);
        hero.Add(new EntityVfxController());
        hero.Add(new HealthBarFillController { IsHero = true, Height = 1.55f });
    }

    /// <summary>An effect that waits until somebody plays it.</summary>
    private static ParticleRenderer AddEffect(SceneObject hero, string name, float height = 0) =>
        hero.AddChild(name, at: new(0, height)).Add(new ParticleRenderer { EffectName = name, PlaysAtOnce = false });
}
