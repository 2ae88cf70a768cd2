/*
 * Checks when the name tag of a thing in the hub is shown, where it lies and when it goes. Tag
 * looks it up anew on each use and is null while the scene has no such object. The tests open a
 * page, move the focus or the pointer, and let the game run briefly before they read it.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Tests.Ui;

public sealed class NameTagTests : IDisposable
{
    private readonly GameHost _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle) });

    public NameTagTests() => _game.Run(seconds: 1);

    private Element? Tag => _game.Scene.Root.FindChild("nameTag")?.Get<Element>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_name_stays_above_its_thing_while_a_list_scrolls_to_it()
    {
        _game.Get<Pages>().Open<ProgressQuestsPage>();
        _game.Run(seconds: .5);
        // Stops at the first thing that shows a tag. If twenty taps find none, Tag is still null
        // and the test fails below.
        for (var taps = 0; taps < 20 && Tag is null; taps++) _game.Tap(Key.Down, seconds: .5);
        var reward = _game.Scene.Get<Canvas>().Chosen!.Element;
        // Y grows downwards, so this is the gap between tag and reward: a tag ending at 190 above
        // a reward starting at 200 gives 10.
        Assert.InRange(reward.Frame.OnCanvas.Y - Tag!.Frame.OnCanvas.Bottom, 0, 20);
        Assert.True(_game.Scene.Get<Listing>("_questPanels").Frame.OnCanvas.Covers(reward.SceneObject.Parent!.Get<Element>().Frame.OnCanvas.Grow(-1)));   // with the milestone that it is for
    }

    [Fact]
    public void Nothing_tells_its_name_through_a_window()
    {
        _game.Get<Pages>().Open<HeroPage>();
        _game.Run(seconds: .5);
        _game.Point(_game.Scene.Get<Listing>("_materialsContainer").SceneObject.Children[0].Get<Element>().Frame.OnCanvas.Centre);
        _game.Run(seconds: .1);
        // Proves that the tag was there, so that its absence below is due to the window; the
        // pointer is not moved in between.
        Assert.NotNull(Tag);
        _game.Get<Pages>().Open<HeroCharacteristicPage>();
        _game.Run(seconds: .1);
        Assert.Null(Tag);
    }

    [Fact]
    public void Nothing_tells_its_name_once_a_list_has_scrolled_it_away()
    {
        _game.Get<Pages>().Open<ProgressQuestsPage>();
        _game.Run(seconds: .5);
        var list = _game.Scene.Get<Listing>("_questPanels");
        list.ScrollTo(new(0, 100), atOnce: true);
        _game.Run(seconds: .1);
        _game.Point(list.SceneObject.GetBelow<Caption>().Element.Frame.OnCanvas.Centre);   // above the list
        _game.Run(seconds: .1);
        Assert.Null(Tag);
    }
}
