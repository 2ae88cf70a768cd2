/*
 * Opens a single screen or piece by its path and checks how it takes presses, where its elements
 * lie in windows of other shapes, whether full lists stay in view and how a piece reacts to
 * parameters and states. Positions are in canvas units, not in window pixels, which is why a
 * smaller window can expect the same numbers.
 */
using System.Numerics;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Tests.Ui;

public class ScreenTests
{
    [Fact]
    public void A_button_is_clicked_when_it_is_let_go_over_it_and_can_be_pressed()
    {
        using var screen = new OpenScreen("Screens/17-settings");
        var (button, clicks) = (screen.Find<Button>("_feedbackButton"), 0);
        button.Clicked += () => clicks++;
        screen.Press("_feedbackButton");
        Assert.Equal(1, clicks);
        // Pressed on the button but let go at (5, 5), which must not count. The proper press on
        // the disabled button after it must not count either, so the total stays at 1.
        screen.Press(screen.Find<Element>("_feedbackButton").Frame.OnCanvas.Centre, to: new(5, 5));
        button.IsInteractable = false;
        screen.Press("_feedbackButton");
        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// The canvas is at least 1280 x 720. A window of 2520 x 1080 is scaled by 1.5 to 1680 x 720,
    /// so the right side moves out by 400 and the middle by 200. At 2560 x 720 the content stays
    /// 1680 wide, with (2560 - 1680) / 2 = 440 on either hand.
    /// </summary>
    [Theory]
    [InlineData(1280, 960, "softMoney", 876, 20)]               // keeps to the right upper corner
    [InlineData(2520, 1080, "softMoney", 876 + 400, 20)]
    [InlineData(2560, 720, "softMoney", 876 + 400 + 440, 20)]   // but never farther out than in 21:9
    [InlineData(2560, 720, "topShade", 0, 0)]
    [InlineData(1280, 960, "pages", 197, 622 + 240)]       // keeps to the lower edge
    [InlineData(2520, 1080, "pages", 197 + 200, 622)]      // and to the middle
    [InlineData(960, 540, "SettingsButton", 24, 16)]            // a small window shows the same, only smaller
    [InlineData(2560, 720, "SelectItemTypeButton.Breakdown", 660 + 440, 84, "05-inventory")]   // nor what is held together by a group
    public void Elements_keep_to_their_sides_in_windows_of_other_shapes(int width, int height, string name, float x, float y, string page = "03-hub")
    {
        using var screen = new OpenScreen("Screens/" + page, width, height);
        Assert.Equal(new Vector2(x, y), screen.Find<Element>(name).Frame.Corner);
    }

    [Theory]
    [InlineData("40-victory", "rewardTransform")]
    [InlineData("39-defeat", "RewardGrid")]
    [InlineData("12-rewards", "_gachaRewards")]
    public void However_much_is_won_all_of_it_is_seen(string name, string list)
    {
        using var screen = new OpenScreen("Screens/" + name);
        var rewards = screen.Find<Listing>(list);
        for (var count = 0; count < 10; count++) rewards.Add();
        screen.Game.Run(seconds: 2);
        // One unit of tolerance on each side. A reward passes if its centre is inside and its
        // right edge does not stick out.
        var place = rewards.Frame.OnCanvas.Grow(1);
        Assert.All(rewards.SceneObject.Children, reward => Assert.True(
            place.Contains(reward.Get<Element>().Frame.OnCanvas.Centre) && reward.Get<Element>().Frame.OnCanvas.Right <= place.Right));
    }

    [Fact]
    public void A_piece_shows_its_parameters_and_states()
    {
        using var screen = new OpenScreen("Pieces/slot");
        var piece = screen.Root.Get<Piece>();
        // The level text stays inactive until the parameter has a value.
        Assert.False(screen.Root.FindChild("_lvlText")!.IsActive);
        piece.Set("level", "Lv. 3/10").Set("icon", "icons/heart");
        Assert.True(screen.Root.FindChild("_lvlText")!.IsActive);
        var icon = screen.Find<Picture>("_image").Sprite;
        piece.SetState("locked");
        Assert.NotEqual(icon, screen.Find<Picture>("_image").Sprite);
        piece.SetState("locked", false);
        Assert.Equal(icon, screen.Find<Picture>("_image").Sprite);
    }
}
