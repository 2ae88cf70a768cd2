/*
 * Watches a hero who carries ExtraLifeTag and, once health is at zero or below, fills it to Max,
 * uses up tag and artifact, and plays a sound and an effect. It must come before DeadTag is set,
 * for its query leaves out the dead.
 */
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Deaths;

/// <summary>Lets the ring of life save the hero, and break.</summary>
internal sealed class ExtraLifeHandlerSystem(IArtifactManager artifacts, ISpawnVfxService vfx, ISoundEffectPlayer sounds) : EntitySystem
{
    private const string ArtifactName = "artifact.ring.life";

    private readonly Query _hero = Query.All<MainPlayerTag, ExtraLifeTag, Health>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var hero in _hero)
        {
            if (hero.Read<Health>().Value > 0) continue;
            ref var health = ref hero.Write<Health>();
            health.Value = health.Max;
            // Without the tag the query no longer finds the hero, so one tag saves once.
            hero.Remove<ExtraLifeTag>();
            artifacts.RemoveEquipment(ArtifactName);
            sounds.PlayEvent("HeroResurrect");
            vfx.SpawnVfx("Vfx/Effects/HealOnce", hero.Object<EntityVfxController>()?.RootVfxContainer);
        }
    }
}
