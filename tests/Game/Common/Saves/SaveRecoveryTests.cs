using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Saves;

/// <summary>What a player meets whose save is not as it should be. Of the newest one and the one before it, the money tells which is played.</summary>
public sealed class SaveRecoveryTests : IDisposable
{
    private const uint Newest = 600, Earlier = 500;

    private readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;
    private readonly List<Exception> _faults = [];
    private readonly FilePreferences _preferences;
    private readonly string _good;
    private bool _hasQuit;
    private GameHost? _game;

    public SaveRecoveryTests()
    {
        _preferences = new(_folder, _ => { });
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        _good = _preferences.Read("Game")!;
        _preferences.Write("Game", _good.Replace($"{Newest}", $"{Earlier}"));
    }

    private GameHost Game => _game ??=
        new(scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Quit = () => _hasQuit = true }, report: (_, fault) => _faults.Add(fault));

    private string GameFile => Path.Combine(_folder, "Game.save");

    public void Dispose()
    {
        _game?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData("MaxOpenedSegmentIndex\\\": 3", "MaxOpenedSegmentIndex\\\": \\\"three\\\"")]
    [InlineData("Quantity\\\": 12", "Quantity\\\": -12")]
    [InlineData("{", "[")]
    public void One_that_cannot_be_read_gives_way_to_the_one_before_it_and_stays_in_reach(string right, string wrong)
    {
        Assert.Contains(right, _good);
        _preferences.Write("Game", _good.Replace(right, wrong));
        Read("Your last save was damaged");
        Assert.Equal(Earlier, Money);
        Assert.Contains(wrong, _preferences.Read("Game.set-aside"));
    }

    [Fact]
    public void A_file_cut_off_gives_way_to_the_one_before_it()
    {
        _preferences.Write("Game", _good);
        File.WriteAllText(GameFile, File.ReadAllText(GameFile)[..1000]);
        Read("Your last save was damaged");
        Assert.Equal(Earlier, Money);
    }

    [Fact]
    public void If_the_one_before_it_is_no_better_the_game_goes_on_without_what_is_wrong()
    {
        var wrong = _good.Replace("CurrentLvlUpRating\\\": 0", "CurrentLvlUpRating\\\": \\\"x\\\"");
        for (var time = 0; time < 2; time++) _preferences.Write("Game", wrong);
        Read("Parts of your saved game couldn't be read");
        Assert.Equal(Newest, Money);
    }

    [Fact]
    public void One_of_a_newer_version_is_left_alone_with_all_its_copies()
    {
        _preferences.Write("Game", _good.Insert(1, """ "ApplicationData": "{\"LastSavedGameVersion\": \"99.1\"}","""));
        var files = Files();
        Game.Run(seconds: 2);
        Assert.Contains("from a newer version of Tarnwick", Message());
        Click("Quit");
        Assert.Empty(_faults);
        Assert.True(_hasQuit);
        Game.Dispose();
        Assert.Equal(files, Files());
    }

    [Fact]
    public void One_that_another_program_holds_is_waited_for_and_never_replaced()
    {
        _preferences.Write("Game", _good);
        var files = Files();
        using (new FileStream(GameFile, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            Game.Run(seconds: 2);
            Assert.Contains("won't open", Message());
            Click("Try again");
            Game.Run(seconds: .5);
            Assert.Contains("won't open", Message());
        }
        Assert.Equal(files, Files());

        Click("Try again");
        Game.Run(seconds: 1);
        Assert.Equal(Newest, Money);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
    }

    private uint Money => Get<ISoftMoneyProvider>().Quantity;

    private void Read(string message)
    {
        Game.Run(seconds: 1);
        Assert.Contains(message, Message());
        Click("Close");
        Game.Run(seconds: 1);
        Assert.NotEmpty(_faults);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
    }

    private string Message()
    {
        Game.Draw(new() { Camera = new(default, new(1280, 720), 1) });   // which writes the texts
        return string.Concat(Game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<Label>().Select(label => label.Text));
    }

    private void Click(string text)
    {
        Game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<Button>()
            .First(button => button.SceneObject.FindAllBelow<Label>().Any(label => label.Text == text)).Click();
        Game.Run(seconds: .5);
    }

    private string Files() =>
        string.Concat(Directory.GetFiles(_folder, "Game*").Order().Select(file => file + File.GetLastWriteTimeUtc(file).Ticks));

    private T Get<T>() => Game.Get<T>();
}
