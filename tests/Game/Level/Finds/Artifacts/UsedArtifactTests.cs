/*
 * Checks artifacts that fill the hero's active item slot. The artifact manager and the item
 * provider have to stay in step: taking such an artifact puts 100 uses into the slot, and once the
 * slot is used up or given to something else, the artifact is no longer worn.
 */
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Artifacts;

/// <summary>Artifacts that are used, as an item, instead of worn.</summary>
public sealed class UsedArtifactTests : IDisposable
{
    private readonly HeroInRoom _room = new();

    private ItemInfo? Carried => _room.Get<IPlayerActiveItemProvider>().ActiveSlotItemRx.CurrentValue;

    private IEnumerable<string> Worn => _room.Get<IHeroArtifactProvider>().HeroArtifactsRx.Select(artifact => artifact.Id);

    [Fact]
    public void It_can_be_used_a_hundred_times_and_goes_with_its_item()
    {
        var bell = Make("artifact.bell");
        Assert.True(_room.Get<IArtifactManager>().CanTakeArtifact(bell));
        _room.Get<IArtifactManager>().TakeArtifact(bell);
        Assert.Equal(("artifact.bell", 100u), (Carried!.Id, Carried.Quantity));
        // 99 uses leave one of the 100, so the bell must still be worn. The next one brings the
        // quantity to 0, and item and artifact go together.
        for (var use = 0; use < 99; use++) _room.Get<IPlayerActiveItemProvider>().DecreaseItem("artifact.bell");
        Assert.Equal(["artifact.bell"], Worn);
        _room.Get<IPlayerActiveItemProvider>().DecreaseItem("artifact.bell");
        Assert.Empty(Worn);
    }

    [Fact]
    public void One_takes_the_place_of_the_other_and_a_potion_that_of_both()
    {
        var manager = _room.Get<IArtifactManager>();
        manager.TakeArtifact(Make("artifact.bell"));
        // The answer is no while the bell is held, yet TakeArtifact still makes the swap and
        // returns the artifact that had to give way.
        Assert.False(manager.CanTakeArtifact(Make("artifact.drum")));
        Assert.Equal("artifact.bell", manager.TakeArtifact(Make("artifact.drum"))!.Id);
        Assert.Equal(("artifact.drum", 100u), (Carried!.Id, Carried.Quantity));
        // The slot is changed past the manager, and the drum must still come off.
        _room.Get<IPlayerActiveItemProvider>().ChangeActiveItem(new() { Id = "item.heal", Quantity = 1 });
        Assert.Empty(Worn);
    }

    public void Dispose() => _room.Dispose();

    private static ActivatableBaseArtifact Make(string id) =>
        new(id, "reapers_eye", "skill.heal", ArtifactType.Activated, ItemUsingRule.InBattle, Cooldown: 5);
}
