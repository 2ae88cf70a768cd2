/*
 * Turns moments in the clips of the hero's arms into shots and into changes of the tags that steer
 * his attack. OnCreated subscribes to Reached and Left. OnReached sorts the events by name, and
 * OnAttackEvent, which can also be called through the interface, shoots and then clears the
 * request. OnLeft closes a skill attack when its state is left. Shoot gathers the ammo extensions
 * of all modifiers and takes its starting point from Start.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets the hero shoot at the moment at which the arms are seen to.</summary>
internal sealed class HeroAttackEventHandler : BaseAnimationEventHandler, ICharacterAttackEventHandler
{
    private const string PlayerAmmoBaseSetupActionId = "player.crossbowman.ammo";

    [Inject] private readonly IAttackService _attacks = null!;
    [Inject] private readonly IReadOnlyList<IPlayerAmmoModifiersProvider> _modifiers = null!;
    [Inject] private readonly ISpawnVfxService _vfxs = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly HeroEventSoundProvider _soundNames = null!;

    private HeroController _hero = null!;

    public void OnAttackEvent()
    {
        if (!_hero.Entity.Exists) return;
        if (_hero.Figure.IsArmed) Shoot();
        // Also runs while the weapon is lowered, or the request would stay on the entity with no
        // shot to use it up.
        ForgetRequest();
    }

    protected override void OnCreated()
    {
        _hero = SceneObject.Get<HeroController>();
        _hero.Figure.Arms.Reached += OnReached;
        _hero.Figure.Arms.Reached += EventFired;
        _hero.Figure.Arms.Left += OnLeft;
    }

    private void OnReached(string clipEvent)
    {
        if (!_hero.Entity.Exists) return;
        if (clipEvent == "OnAttackEvent") OnAttackEvent();
        // No shot is fired here for the second attack; the event merely clears the request.
        if (clipEvent == "OnAttack2Event") ForgetRequest();
        if (clipEvent == "OnAttack2End") _hero.Entity.Add<PlayerAttackEndTag>();
    }

    private void OnLeft(string state)
    {
        // Covers a clip cut short before OnAttack2End: while PlayerSkillAttackTag is still there,
        // the end is tagged here instead.
        if (state != "Attack2" || !_hero.Entity.Has<PlayerSkillAttackTag>()) return;
        _hero.Entity.Add<PlayerAttackEndTag>();
        _hero.Entity.RemoveInParentAndChildren<AttackTag>();
    }

    private void Shoot()
    {
        var (tip, way) = (_hero.Figure.Muzzle, _hero.Forward);
        _sounds.PlayEvent(_soundNames.GetHeroSoundForEvent(_hero.DbId, SoundEventNameProvider.AutoAttack), SceneObject);
        _vfxs.ShowBurst("shot.flash", tip, MathHelper.Vector2ToDegrees(way));
        var extensions = _modifiers.Select(modifier => modifier.GetAmmoExtensions()).ToArray();
        // Start is read once and repeated, so with an AmmoAmount of 3 the list holds the same
        // point three times. The base setup action stands before those of the modifiers.
        _attacks.AttackOfHero(
            _hero.Entity, [PlayerAmmoBaseSetupActionId, .. extensions.SelectMany(one => one.SetupActionsIds)],
            [.. Enumerable.Repeat(Start, _hero.HeroServiceModel.AmmoAmount)], [.. extensions.SelectMany(one => one.ArchetypeExtensionsIds)]);
    }

    /// <summary>The tip of the weapon, unless the target is nearer.</summary>
    private Vector2 Start
    {
        get
        {
            var (place, tip) = (_hero.Position, _hero.Figure.Muzzle - ShotFigure.Height);
            var target = _hero.Entity.Read<NearestTarget>();
            // Half the way to the target, or endless without one. With the tip 1.5 away, a target
            // at 2 gives 1 and the shot starts midway, so that it does not begin beyond a close
            // enemy; a target at 4 gives 2 and the tip is used.
            var reach = target.Value.IsNull ? float.PositiveInfinity : Vector2.Distance(target.CurrentPosition, place) / 2;
            return reach < Vector2.Distance(tip, place) ? Vector2.Lerp(place, target.CurrentPosition, .5f) : tip;
        }
    }

    private void ForgetRequest()
    {
        _hero.Entity.RemoveInParentAndChildren<ManualAttackTriggerTag>();
        _hero.Entity.RemoveInParentAndChildren<AttackTag>();
    }
}
