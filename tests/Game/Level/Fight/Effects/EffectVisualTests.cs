/*
 * Checks what is seen on a unit while effects come and go: particle looks below it and icons in
 * its container. The constructor ties a scene object to a target entity, and Cast then creates
 * effect entities aimed at that entity. Tests add EffectDestroyTag or DeadTag to change the state,
 * and AssertSeen lets the game run before it compares. A change therefore needs a run after it
 * before it can be seen.
 */
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Tests.Effects;

public sealed class EffectVisualTests : IDisposable
{
    private const string Burning = "effect.burning", Frostbite = "effect.frostbite";

    private readonly GameHost _game = new();
    private readonly SceneObject _unit;
    private readonly EffectIconContainer _icons;
    private readonly Entity _target;

    public EffectVisualTests()
    {
        _unit = _game.Scene.Root.AddChild("Unit");
        // The icon container is in place before the controller is added beside it.
        _icons = _unit.AddChild(EntityVfxController.Container).Add(new EffectIconContainer());
        _unit.Add(new EntityVfxController());
        // The entity carries the scene object's InstanceId, and LinkTo joins the two from the
        // other side.
        _target = _game.Scene.World.Entities.Create().Set(new InstanceId(_unit.InstanceId)).Add<Position>();
        _unit.LinkTo(_target);
    }

    [Fact]
    public void Several_effects_of_a_kind_are_seen_as_one_with_their_number()
    {
        Entity[] burning = [Cast(Burning), Cast(Burning)];
        // Two effects share one look and the icon shows "2"; a single one shows no number at all.
        AssertSeen(1, new EffectIcon(Burning, "2"));
        burning[0].Add<EffectDestroyTag>();
        AssertSeen(1, new EffectIcon(Burning, ""));
        burning[1].Add<EffectDestroyTag>();
        AssertSeen(0);
    }

    [Fact]
    public void Fire_and_frost_end_each_other()
    {
        // Both are cast before any frame runs, and neither survives the run inside AssertSeen.
        var (burning, frost) = (Cast(Burning), Cast(Frostbite));
        AssertSeen(0);
        Assert.False(burning.Exists || frost.Exists);
    }

    [Fact]
    public void Nothing_is_seen_on_the_dead_until_they_get_up()
    {
        Cast(Burning);
        AssertSeen(1, new EffectIcon(Burning, ""));
        _target.Add<DeadTag>();
        _game.Run(.1);
        Assert.Empty(_unit.FindAllBelow<Renderer>());
        // The effect outlives the death, so its look and icon return without a new cast.
        _target.Remove<DeadTag>();
        AssertSeen(1, new EffectIcon(Burning, ""));
    }

    [Fact]
    public void What_came_and_went_while_its_victim_lay_dead_is_never_seen()
    {
        _target.Add<DeadTag>();
        _game.Run(.1);
        var effect = Cast(Burning);
        // The runs between the steps matter: the effect must be noticed, and then its end, while
        // the victim is still dead.
        _game.Run(.1);
        effect.Add<EffectDestroyTag>();
        _game.Run(.1);
        _target.Remove<DeadTag>();
        AssertSeen(0);
    }

    [Fact]
    public void What_ends_by_itself_is_seen_to_its_end()
    {
        var effect = Cast(Burning, "Vfx/Enemies/SkeletonSpawn");
        AssertSeen(1, new EffectIcon(Burning, ""));
        effect.Add<EffectDestroyTag>();
        // The icon goes at once but this look is still there, unlike the default one, which
        // vanishes with its effect.
        AssertSeen(1);
    }

    [Fact]
    public void A_blast_at_a_death_stays_when_the_body_is_gone()
    {
        Cast(Burning, "Vfx/Effects/SlimeExplosion").Add<EffectDeathTriggerTag>();
        _game.Run(.1);
        _unit.Destroy();
        _game.Run(.1);
        // The blast is kept by the scene's Bursts and not below the unit, so destroying the unit
        // leaves it alone.
        Assert.True(_game.Scene.Get<Bursts>().IsSeen("Vfx/Effects/SlimeExplosion"));
    }

    public void Dispose() => _game.Dispose();

    private void AssertSeen(int looks, params EffectIcon[] icons)
    {
        // With no icons passed, the container must be empty.
        _game.Run(.1);
        Assert.Equal(looks, _unit.FindAllBelow<ParticleRenderer>().Count);
        Assert.Equal(icons, _icons.ActiveEffects);
    }

    private Entity Cast(string kind, string look = "Vfx/Effects/FireBreath") => _game.Scene.World.Entities
        .Create(typeof(EffectTag), typeof(EffectCaster), typeof(OnImposeVfxTag)).Set(new EffectData(kind, ShowIcon: true))
        .Set(new EffectVfxTarget(false)).Append(new EffectTarget(_target)).Append(new VfxEffectAction(look));
}
