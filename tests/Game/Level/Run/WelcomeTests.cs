/*
 * Checks that the welcome popup greets a new player once and holds back the floor's title until it
 * is closed. Begin starts a game and leaves the start scene by Space; calling it twice on the same
 * preferences plays a first and a second start.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Runs;

public class WelcomeTests
{
    [Fact]
    public void A_new_player_is_welcomed_once_and_then_told_of_the_floor()
    {
        var preferences = new MemoryPreferences();
        using (var game = Begin())
        {
            Assert.True(IsWelcomed(game));
            // The title is there but fully transparent as long as the welcome is open.
            Assert.Equal(0, TitleOf(game));
            game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<ButtonPopupComponent>()[^1].SceneObject.Get<Button>().Click();
            game.Run(seconds: 1);
            Assert.False(IsWelcomed(game));
            Assert.Equal(1, TitleOf(game));
            Assert.False(game.Get<IPauseService>().IsPaused.Value);
        }
        // The first game is disposed by now, so only the shared preferences can tell this one that
        // the welcome was seen.
        using (var game = Begin()) Assert.False(IsWelcomed(game));

        GameHost Begin()
        {
            var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = preferences });
            game.Run(seconds: 1);
            game.Press(Key.Space);
            game.Run(seconds: 2);
            return game;
        }
    }

    /// <summary>How much is to be seen of it.</summary>
    private static float TitleOf(GameHost game) =>
        Assert.Single(game.Scene.Get<LevelTitlePopupPresenter>().SceneObject.Children).Get<Element>().Alpha;

    private static bool IsWelcomed(GameHost game) => game.Get<IPopupSystem>().GetLastPopup() is not null;
}
