/*
 * Walks through the hub, its pages, the item, chest and question windows and those of a run, and
 * checks at each stop that controls and lists can be reached without a mouse. OnEveryPage makes
 * the trip and calls the look that a test hands it. Looks do not assert but add to _faults, which
 * is checked once at the end, so one run names all that is out of reach. The trip has a fixed
 * order: it starts in the hub, closes what it opened before going on, and ends in a run that it
 * does not leave.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Ui;

/// <summary>Whoever has no mouse can do all that the hub, its pages and the windows of a run offer.</summary>
public sealed class ReachTests : IDisposable
{
    private const string Hub = "hub";

    private readonly GameHost _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle) });
    private readonly List<string> _faults = [];

    public ReachTests() => _game.Run(seconds: 1);

    private Canvas Canvas => _game.Scene.Get<Canvas>();

    /// <summary>
    /// The last window is taken as the one on top; with none open, the search covers the whole
    /// canvas.
    /// </summary>
    private Element Window => Canvas.Windows.Count > 0 ? Canvas.Windows[^1] : Canvas;

    /// <summary>All that can be pressed now, also what is scrolled out of sight.</summary>
    private List<Control> Controls => Window.SceneObject.FindAllBelow<Control>().FindAll(control => control.IsInteractable && control.Element.Frame.IsVisible);

    /// <summary>
    /// A list whose Rest is zero has nothing to scroll and is left out.
    /// </summary>
    private List<ScrollArea> Lists => Window.SceneObject.FindAllBelow<ScrollArea>().FindAll(list => list.Rest != Vector2.Zero);

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Arrows_reach_every_control_and_the_end_of_every_list(bool hasPad)
    {
        (Action Press, Action Release)[] ways = hasPad
            ? [.. new[] { PadButton.Down, PadButton.Right, PadButton.Up, PadButton.Left }.Select(way => ((Action)(() => _game.Input.Pad.Press(way)), (Action)(() => _game.Input.Pad.Release(way))))]
            : [.. new[] { Key.Down, Key.Right, Key.Up, Key.Left }.Select(way => ((Action)(() => _game.Press(way)), (Action)(() => _game.Release(way))))];
        OnEveryPage(screen =>
        {
            Tap(ways[0]);   // shows where the focus is
            var reached = new HashSet<Control>();
            var seen = new HashSet<ScrollArea>();
            // Searches depth first from the first choice. It ends because a control already in
            // reached is not visited again, and what was never added is a miss.
            Visit(Canvas.Chosen);
            Miss(screen, Controls.Except(reached));
            Miss(screen, Lists.Except(seen));

            void Visit(Control? from)
            {
                if (from is null || !reached.Add(from)) return;
                foreach (var way in ways)
                {
                    // The visits in between have moved the focus away, so it is set back before
                    // each of the four ways.
                    Canvas.MoveFocus(from);
                    // An arrow may scroll a list and leave the focus where it is, so the same way
                    // is tapped until the focus moves, at most 40 times.
                    for (var taps = 0; taps < 40 && Canvas.Chosen == from; taps++) Tap(way);
                    // A list counts as seen to its end once it is within 40 of it; it need not
                    // arrive exactly.
                    seen.UnionWith(Lists.Where(list => Vector2.Distance(list.Scrolled, list.Rest) < 40));
                    Visit(Canvas.Chosen);
                }
            }
        });
    }

    [Fact]
    public void A_finger_reaches_every_control_and_pulls_every_list()
    {
        OnEveryPage(screen =>
        {
            foreach (var list in Lists)
            {
                var clicks = 0;
                foreach (var button in list.SceneObject.FindAllBelow<Button>()) button.Clicked += () => clicks++;
                // The finger goes 12 a frame against the direction of scrolling. With a Rest of
                // (0, 300), way is (0, 12), and ten steps pull 120 upwards.
                var (middle, way) = (list.Frame.OnCanvas.Centre, Vector2.Normalize(list.Rest) * 12);
                // Back to the start, so that the pull has somewhere to go.
                list.ScrollTo(default, atOnce: true);
                _game.Input.Touch.Press(0, middle);
                for (var step = 0; step < 10; step++)
                {
                    _game.Step();
                    _game.Input.Touch.Move(0, middle -= way);
                }
                _game.Input.Touch.Release(0);
                _game.Run(seconds: .3);
                // The pull has to move the list and must not press a button in it.
                if (list.Scrolled == Vector2.Zero || clicks > 0) _faults.Add($"{screen}: a finger pulls {list.SceneObject.Name} by {list.Scrolled} and presses {clicks}");
            }
            foreach (var control in Controls.Where(control => control is not Caption))
            {
                if (control.SceneObject.FindAbove<ScrollArea>() is { } list)
                {
                    // Scrolls by the distance between the two centres: at 50, with the control at
                    // 500 and the list's middle at 300, it goes to 250. The step after it lets the
                    // control take its new place.
                    list.ScrollTo(list.Scrolled + control.Element.Frame.OnCanvas.Centre - list.Frame.OnCanvas.Centre, atOnce: true);
                    _game.Step();
                }
                // Something else lying over the middle of the control would take the touch, so the
                // control counts as missed.
                if (Canvas.ControlAt(control.Element.Frame.OnCanvas.Centre) != control) Miss(screen, [control]);
            }
        });
    }

    private void OnEveryPage(Action<string> look)
    {
        look(Hub);
        var pages = _game.Get<Pages>();
        // Takes the screens whose places include the hub, except the advert page. The enhance page
        // needs an item to open with.
        foreach (var (screen, page) in PageClasses.All.Where(page => page.Value != typeof(AdvertPage) && PageTests.PlacesOf(page.Key).Contains(Hub)))
        {
            pages.Open(page, page == typeof(EnhancePage) ? [_game.Get<IUserInventory>().AllGachaItems[0]] : []);
            _game.Run(seconds: .7);
            look(screen);
            // The page just opened is the last one found; it is closed so that the next stop does
            // not start below it.
            pages.Close(_game.Scene.Root.FindAllBelow<Page>()[^1]);
            _game.Run(seconds: .2);
        }
        // Both buttons lead to item lists, and the first slot of each opens what is looked at. The
        // back button below leaves them before the chest is shown.
        foreach (var (button, what) in (ReadOnlySpan<(string, string)>)[("InventoryButton", "an item"), ("SelectItemTypeButton.Breakdown", "an item to take apart")])
        {
            _game.Click(button, seconds: .7);
            _game.Click(_game.Scene.Get<ItemList>().Slots[0].Button);
            look(what);
        }
        _game.Click("backButton");
        _game.Get<IOpenChestPopupPresenter>().PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox);
        _game.Run(seconds: .7);
        look("a chest");
        var popups = _game.Get<IPopupSystem>();
        popups.Close(popups.GetLastPopup()!);
        _game.Get<IRestoreLevelPopupPresenter>().Show();
        _game.Run(seconds: .7);
        look("a question");
        popups.Close(popups.GetLastPopup()!);

        // Leaves the hub for the level, and two seconds give the new scene time to start. The
        // presenter for the victory is therefore fetched only afterwards.
        _game.Scene.Get<Button>("_startSmMissionButton").Click();
        _game.Run(seconds: 2);
        Tap((() => _game.Press(Key.Escape), () => _game.Release(Key.Escape)));
        _game.Run(seconds: .7);
        look("the pause");
        // The second Esc closes the pause, so that the victory does not come up over it.
        Tap((() => _game.Press(Key.Escape), () => _game.Release(Key.Escape)));
        _game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        _game.Run(seconds: 1);
        look("the victory");
        Assert.Empty(_faults);
    }

    private void Miss(string screen, IEnumerable<SceneComponent> missed) =>
        _faults.AddRange(missed.Select(one => $"{screen}: {one.SceneObject.Parent?.Name}/{one.SceneObject.Name}"));

    private void Tap((Action Press, Action Release) way)
    {
        // Press and release get a frame each; without the step between them the game would have no
        // frame in which the key is down.
        way.Press();
        _game.Step();
        way.Release();
        _game.Step();
    }
}
