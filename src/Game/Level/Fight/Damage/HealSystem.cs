/*
 * Hands heal requests over to the hero, then adds the buffered heals to health and empties the
 * buffers, so that each heal counts once. The requests go first so that their points can reach the
 * hero's health in the same update.
 */
namespace Brevane.Tarnwick.Healing;

/// <summary>Gives back health: first shares of the greatest health, then points.</summary>
[SuspendableSystem]
internal sealed class HealSystem : EntitySystem
{
    private readonly Query _requests = Query.All<HealPlayerTag, HealAbsolut>().None<DisposeTag>();
    private readonly Query _byShare = Query.All<Health, HealPercentage>().None<DeadTag, DisposeTag>();
    private readonly Query _byPoints = Query.All<Health, HealAbsolut>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var request in _requests) HandToHero(request);
        foreach (var unit in _byShare)
        {
            var heals = unit.Buffer<HealPercentage>();
            if (heals.IsEmpty) continue;
            ref var health = ref unit.Write<Health>();
            // The share is taken of BaseMaxValue, not of Max: 0.25 with a base of 200 adds 50.
            foreach (var heal in heals) health.Value += health.BaseMaxValue * heal.Value;
            heals.Clear();
        }
        foreach (var unit in _byPoints)
        {
            var heals = unit.Buffer<HealAbsolut>();
            if (heals.IsEmpty) continue;
            ref var health = ref unit.Write<Health>();
            foreach (var heal in heals) health.Value += heal.Value;
            heals.Clear();
        }
    }

    // Without a living hero the request waits.
    private void HandToHero(Entity request)
    {
        var hero = Entities.GetMainPlayerEntityOrDefault();
        if (!hero.Has<HealAbsolut>() || hero.Has<DeadTag>()) return;
        foreach (var heal in request.Buffer<HealAbsolut>()) hero.Buffer<HealAbsolut>().Add(heal);
        // The tag keeps the request out of _requests from now on, or its points would be handed
        // over again on the next update.
        request.Add<DisposeTag>();
    }
}
