/*
 * Opens the pages listed in PageClasses.All in a running game and checks that they open without a
 * fault, can be left and show no leftover example text; further tests cover how Pages stacks them
 * and reports a missing element. PlacesOf tells from screens.json in which scene a screen belongs,
 * and Subjects supplies the argument for page types that need one. The small page classes at the
 * end exist for these tests but use real screens.
 */
using System.Text.Json;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Ui;

public class PageTests
{
    /// <summary>What those pages are about that no button opens.</summary>
    private static readonly Dictionary<Type, Func<Container, object>> Subjects = new()
    {
        [typeof(EnhancePage)] = services => services.Resolve<IUserInventory>().AllGachaItems[0],
        [typeof(AdvertPage)] = _ => () => { },
    };

    [Theory]
    [InlineData(GameScenes.Hub, "hub", PreparedGame.Hub)]
    [InlineData(GameScenes.Level, "level", PreparedGame.InRun)]
    public void Every_page_opens_without_a_fault_and_is_left_by_Esc_and_by_its_arrow(string scene, string where, PreparedGame save)
    {
        List<string> faults = [];
        // The report callback reads this when a fault comes in, so it has to be set before a page
        // is opened for the fault to carry the right screen.
        var current = "";
        using var game = new GameHost(
            scene: scene, machine: new() { Preferences = PreparedSaves.Of(save) }, report: (_, fault) => faults.Add($"{current}: {fault.Message}"));
        game.Run(seconds: 1);
        // Contains looks for the place within a text such as "hub, level", so a screen with both
        // places is tried in both scenes.
        foreach (var (screen, page) in PageClasses.All.Where(page => PlacesOf(page.Key).Contains(where)))
        {
            current = screen;
            Leave(page, "Esc", () => game.Press(Key.Escape));
            Leave(page, "Esc under a short message", () =>
            {
                game.Get<IPopupSystem>().ForceShow(new ErrorPopupConfig("ui.popup.hero.notEnoughResources"));
                game.Step();
                game.Press(Key.Escape);
            });
            Leave(page, "its arrow", () =>
            {
                // Without a back button the pointer goes to (0, 0), and a page that then stays
                // open is reported below.
                game.Point(game.Scene.Root.FindAllBelow<Button>().LastOrDefault(button => button.Role.HasFlag(ButtonRole.Back))?.Element.Frame.OnCanvas.Centre ?? default);
                game.Press(MouseButton.Left);
            });
        }
        // Faults are collected and checked once, so a single run names all pages that fail.
        Assert.Empty(faults);

        void Leave(Type page, string way, Action press)
        {
            game.Get<Pages>().Open(page, Subjects.TryGetValue(page, out var subject) ? [subject(game.Scene.Services)] : []);
            game.Run(seconds: .3);
            press();
            game.Step();
            // Both are released whichever way was tried, so nothing stays held for the next one.
            game.Release(Key.Escape);
            game.Release(MouseButton.Left);
            game.Run(seconds: .1);
            // The short message may still lie on top after the page has gone. It closes itself
            // within a second, so what is left afterwards is the page or nothing.
            if (game.Get<IPopupSystem>().GetLastPopup() is ErrorPopupConfig) game.Run(seconds: 1);
            if (game.Get<IPopupSystem>().GetLastPopup() is not { } left) return;
            faults.Add($"{current}: {way} does not close it.");
            // Closed by hand, so that one page that stays does not spoil the tries after it.
            game.Get<IPopupSystem>().Close(left);
        }
    }

    [Fact]
    public void Players_never_read_what_a_screen_gives_only_as_an_example()
    {
        const string Example = "¿?";
        var (stage, found) = (new Stage { Camera = new(default, new(1280, 720), 1) }, new SortedSet<string>());
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle) });
        // Marks the example texts before the game runs. A label that still contains the mark when
        // it is read was never given a real text.
        game.Get<ScreenLibrary>().MarkExamples(Example);
        game.Run(seconds: 1);
        game.Tap(Key.Space, seconds: 2);
        LookAt("hub");
        game.Click("_startSmMissionButton", seconds: 2);
        LookAt("level");
        // Damage far beyond need ends the run, so that the defeat screen can be read.
        game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        game.Run(seconds: 2.5);
        Read("39-defeat");
        Assert.True(found.Count == 0, string.Join("\n", found));

        void LookAt(string place)
        {
            // Makes sure that the click or key has led to the expected scene before its pages are
            // opened.
            Assert.StartsWith(place, game.Scene.Name, StringComparison.OrdinalIgnoreCase);
            Read(place);
            foreach (var (screen, page) in PageClasses.All.Where(page => PlacesOf(page.Key).Contains(place)))
            {
                game.Get<Pages>().Open(page, Subjects.TryGetValue(page, out var subject) ? [subject(game.Scene.Services)] : []);
                game.Run(seconds: .3);
                Read(screen);
                game.Get<IPopupSystem>().CloseLast();
            }
        }

        void Read(string screen)
        {
            game.Draw(stage);
            found.UnionWith(game.Scene.Root.FindAllBelow<Label>().Where(label => label.Text.Contains(Example)).Select(label => $"{screen}: {label}"));
        }
    }

    [Fact]
    public void Full_pages_replace_each_other_and_windows_lie_on_them()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        game.Run(seconds: 1);
        var (pages, closed) = (game.Get<Pages>(), 0);
        // Counts closed pages: Esc closes the window (1), and opening Second later closes the
        // window and First together (3).
        using var subscription = game.Scene.Signals.SubscribeRx<HubPopupClosedSignal>(() => closed++);
        pages.Open<First>();
        pages.Open<Window>("settings");
        Assert.Equal(["First", "Window settings"], Shown());
        game.Step();
        game.Tap(Key.Escape);
        Assert.Equal(["First"], Shown());
        Assert.Equal(2, game.Scene.Get<First>().TimesDrawn);

        pages.Open<Window>("settings");
        pages.Open<Second>();
        Assert.Equal(["Second"], Shown());
        Assert.Equal(3, closed);

        // A page's default text is its name, " on " and its screen; only the name is kept, so
        // "First on ..." becomes "First". Window has its own text without that part.
        string[] Shown() => [.. game.Scene.Root.FindAllBelow<Page>().Select(page => page.ToString().Split(" on ")[0])];
    }

    [Fact]
    public void A_page_names_the_element_that_its_screen_lacks()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        // The fault comes out of Open itself and names page, screen and field.
        var fault = Assert.ThrowsAny<Exception>(() => game.Get<Pages>().Open<Misspelt>());
        Assert.Matches("^Misspelt on .*17-settings needs its _verison.$", fault.Message);
    }

    /// <summary>Where a screen can be opened, as "hub, level".</summary>
    internal static string PlacesOf(string screen)
    {
        // Parsed anew on each call. A screen that the file does not list makes GetProperty throw,
        // so a page class without an entry fails the test.
        using var file = JsonDocument.Parse(File.ReadAllText(Path.Combine(GameHost.ContentFolder, "screens", "screens.json")));
        return file.RootElement.GetProperty("screens").GetProperty(screen).GetProperty("where").GetString()!;
    }

    [Screen("08-shop-chests")]
    private sealed class First : Page
    {
        public int TimesDrawn { get; private set; }

        public override void Refresh() => TimesDrawn++;
    }

    [Screen("14-tasks-daily")]
    private sealed class Second : Page;

    [Screen("17-settings")]
    private sealed class Window(string about) : Page
    {
        public override string ToString() => "Window " + about;
    }

    [Screen("17-settings")]
    private sealed class Misspelt : Page
    {
        /// <summary>
        /// The name must match no element of the screen; spelled correctly, it would be found and
        /// the test would have no fault to look for.
        /// </summary>
        [Required] private readonly Label _verison = null!;

        protected override void OnCreated() => _verison.Write("1");
    }
}
