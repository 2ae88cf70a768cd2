/*
 * Opens the item slot's template on a screen of its own and reads what its piece has bound, so the
 * tests check the look that results from an item and not the slot's inner state.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Tests.Ui;

namespace Brevane.Tarnwick.Tests.Inventory;

public sealed class GachaSlotTests : IDisposable
{
    private readonly OpenScreen _screen = new(GachaSlot.Template);

    private GachaSlot Slot => _screen.Root.Get<GachaSlot>();

    private Piece Look => _screen.Root.Get<Piece>();

    public void Dispose() => _screen.Dispose();

    /// <summary>
    /// Rank 3 has two small stars, and the first turns to gold at level 11, not at 10. Rank 5 has
    /// none of them and shows a number instead, 2 at level 24.
    /// </summary>
    [Theory]
    [InlineData(1, 10, "", null)]
    [InlineData(3, 10, "pale pale", null)]
    [InlineData(3, 11, "gold pale", null)]
    [InlineData(4, 39, "gold gold gold", null)]
    [InlineData(4, 40, "gold gold gold", null)]
    [InlineData(5, 24, "", "2")]   // the highest rank has a big star that counts
    [InlineData(5, 50, "", "5")]
    public void Stars_tell_the_rank_and_turn_to_gold_every_ten_levels(int rank, int level, string small, string? big)
    {
        Slot.Fill(Crossbow(rank, level));
        // Stars that are not shown have no string bound and drop out here, so rank 1 gives an
        // empty text.
        var stars = Enumerable.Range(0, 3).Select(star => Look["star" + star]).OfType<string>().Select(star => star == "ui/star" ? "gold" : "pale");
        Assert.Equal((small, big), (string.Join(' ', stars), Look["big"]));
    }

    [Fact]
    public void A_slot_follows_the_item_in_it_and_no_other()
    {
        var (old, next) = (Crossbow(1, 1), Crossbow(1, 2));
        Slot.Fill(old);
        old.UsedByHero = "player.crossbowman";
        Assert.Equal(true, Look["equipped"]);
        Slot.Fill(next);
        // The old item is still worn at this point, so null shows that Fill took over the state of
        // the new one.
        Assert.Null(Look["equipped"]);
        old.UsedByHero = null;
        next.UsedByHero = "player.crossbowman";
        Assert.Equal(true, Look["equipped"]);
    }

    private static GachaItemInfo Crossbow(int rank, int level) => new()
    {
        Rank = rank, Level = level, EquipmentBalancedModel = new EquipmentBalanceModel { Icon = "crossbow_1", OnlyForHeroId = "player.crossbowman" },
    };
}
