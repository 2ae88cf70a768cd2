/*
 * Checks how dropped loot falls, where it comes to rest and when it goes to the hero. Drop hands
 * rewards to the drop system, Lying finds the pieces still on the floor, and Numbers finds the
 * texts that show a sum. During a battle the pieces stay where they are; a cleared room, safe mode
 * or the end of the floor makes them come. The other tests drop them next to walls, a corner or
 * water and check where they settle.
 */
using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.IngameTexts;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LevelItems;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Loot;

public sealed class DroppedLootTests : IDisposable
{
    private readonly Arena _arena = new();

    [Fact]
    public void It_bounces_twice_and_lies_until_the_battle_is_won()
    {
        Drop(new(3, 0), "currency.soft", "currency.hard");
        _arena.Game.Run(seconds: 5);
        // Two pieces that bounce twice make four sounds, and after five seconds none has been
        // fetched yet.
        Assert.Equal((2, 4, 0), (Lying.Count, Times("LootItem_Drop"), Times("LootboxOpen")));
        _arena.Get<SignalBus>().Fire(new BattleRoomClearedSignal(1));
        // The pieces do not come at once: 1.4 seconds after the signal both still lie there, and
        // by 2.4 both are gone.
        _arena.Game.Run(seconds: 1.4);
        Assert.Equal(2, Lying.Count);
        _arena.Game.Run(seconds: 1);
        Assert.Equal((0, 2), (Lying.Count, Times("LootboxOpen")));
        Assert.Empty(_arena.Faults);
    }

    [Fact]
    public void The_sum_is_shown_once_after_the_last_piece_has_come()
    {
        // Set before the drop, so the pieces come without any signal for a cleared room.
        _arena.Get<IHeroSafeModeProvider>().SetSafeMode(true);
        Drop(new(3, 0), Enumerable.Repeat("currency.soft", 8).ToArray());
        // Goes step by step, so that a number shown too early is caught at any moment. It has to
        // be there one step after the last piece is gone.
        while (Lying.Count > 0)
        {
            Assert.Empty(Numbers);
            _arena.Game.Step();
        }
        _arena.Game.Step();
        Assert.Single(Numbers);
    }

    [Fact]
    public void It_comes_at_once_when_the_floor_ends()
    {
        Drop(new(3, 0), "currency.soft", "currency.hard");
        _arena.Game.Run(seconds: .2);
        _arena.Get<SignalBus>().Fire(EndLevelSignal.NextLevel);
        // Only .8 seconds after the signal, whereas after a cleared room the pieces still lie
        // there at 1.4.
        _arena.Game.Run(seconds: .8);
        Assert.Empty(Lying);
    }

    [Fact]
    public void It_never_lies_inside_a_wall()
    {
        Drop(new(9.5f, 0), "currency.soft", "currency.soft", "currency.soft");
        _arena.Game.Run(seconds: 3);
        // The pieces may scatter half a unit to either side of 9.5; past 10 they would be in the
        // wall.
        Assert.All(Lying, item => Assert.InRange(item.SceneObject.Position.X, 9, 10));
    }

    [Fact]
    public void No_wall_before_it_hides_it()
    {
        const float TopOfWall = -9.5f;
        // Starts .2 units beyond the top of the wall, and every piece has to come to rest at -9.5
        // or more.
        Drop(new(0, -9.7f), "currency.soft", "currency.soft", "currency.soft");   // away from the hero, so against the wall
        _arena.Game.Run(seconds: 3);
        Assert.All(Lying, item => Assert.InRange(item.SceneObject.Position.Y, TopOfWall, 0));
    }

    [Fact]
    public void It_bounces_past_a_corner_instead_of_staying_behind_it()
    {
        // All is solid where X is under 4 and Y under 0, which makes a corner at (4, 0). The piece
        // starts above the solid part at X 3.5, so a resting place with Y below 0 can only lie
        // beyond the corner, at X 4 or more.
        _arena.Game.Scene.Physics.IsSolid = (x, y) => x < 4 && y < 0;
        _arena.PutHero(new(2, 3.2f));
        Drop(new(3.5f, .75f), "currency.soft");
        _arena.Game.Run(seconds: 3);
        Assert.InRange(Assert.Single(Lying).SceneObject.Position.Y, -1, -.2f);
    }

    [Fact]
    public void Nothing_stays_on_water_where_nobody_could_fetch_it()
    {
        var (middle, grid) = (new Vector2(3, 0), _arena.Get<ILevelGridsContainer>().LevelGrids[Arena.Room]);
        // Covers five by five from (1, -2), so the water reaches about two units to each side of
        // the place of the drop.
        grid.Mark(middle - new Vector2(2), new(5, 5), GridNodeType.UnWalkableTrap);
        Drop(middle, "currency.soft", "currency.soft", "currency.hard");
        var heart = new InteractiveItemModel("level.item.heal", "Heal");
        _arena.Get<ILevelLootSpawnService>().SpawnLevelLoot(new LootModel("", 100, [new QuantityRewardLootModel(1, 1, heart)]), middle, 0);
        // Looked at before any time has run, so the heart has to be put on walkable ground from
        // the start. The coins get three seconds to bounce there.
        Assert.True(IsWithinReach(_arena.Game.Scene.Root.FindBelow<LevelLootObject>()!.SceneObject));   // the hero will take it
        _arena.Game.Run(seconds: 3);
        Assert.Equal(3, Lying.Count);
        Assert.All(Lying, item => Assert.True(IsWithinReach(item.SceneObject)));

        bool IsWithinReach(SceneObject thing) => grid.GetNode(thing.Position)!.IsWalkable;
    }

    [Fact]
    public void Without_a_picture_it_is_paid_all_the_same()
    {
        Drop(new(3, 0), "currency.soft.2", "no.such.thing");
        // Both kinds are entered as dropped loot even though only one piece can be seen. The keys
        // are sorted because their own order is not what is checked.
        Assert.Equal(["currency.soft.2", "no.such.thing"], _arena.Get<LevelParametersSave>().DroppedLoot.Keys.Order());
        Assert.Single(Lying);
    }

    public void Dispose() => _arena.Dispose();

    /// <summary>
    /// Searched anew at each access, so the count falls as the pieces are fetched.
    /// </summary>
    private List<DroppedLootItem> Lying => _arena.Game.Scene.Root.FindAllBelow<DroppedLootItem>();

    private List<IngameTextView> Numbers => _arena.Game.Scene.Root.FindAllBelow<IngameTextView>();

    /// <summary>
    /// Every kind becomes a reward of 10 with the type SoftMoney, currency.hard too, so the kinds
    /// differ by id only.
    /// </summary>
    private void Drop(Vector2 place, params string[] kinds) => _arena.Get<IDroppedLootItemDropSystem>()
        .Drop([.. kinds.Select(kind => new RewardModelLootInfo(10, new CurrencyModel(kind, CurrencyType.SoftMoney)))], place);

    private int Times(string sound) => _arena.Sounds.Count(played => played == sound);
}
