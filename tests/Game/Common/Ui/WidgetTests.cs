/*
 * Checks small parts of the interface on their own: the reward line, the tutorial lock on buttons,
 * the look of a button under the pointer and the row of pips. Each test opens one piece, drives it
 * through the service or view that the game uses and reads the result from its labels, buttons or
 * children.
 */
using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Tests.Ui;

public class WidgetTests
{
    /// <summary>
    /// 5 x 1.5 is 7.5 and must show as 7, where rounding up would give 8.
    /// </summary>
    [Theory]
    [InlineData(15, 2, "30")]
    [InlineData(5, 1.5, "7")]   // what is left over is dropped
    public void A_line_shows_what_is_won_and_how_much(uint quantity, float multiplier, string expected)
    {
        using var screen = new OpenScreen("Prefabs/UI/General/Popups/Reward/RewardItem");
        var line = new RewardModelLootInfo(quantity, new CurrencyModel("currency.soft", CurrencyType.SoftMoney));
        screen.Game.Get<RewardItemFillService>().Fill(screen.Root.Get<IRewardItem>(), line, multiplier);
        screen.Draw();
        Assert.Equal(expected, screen.Find<Label>("_amountText").Text);
        Assert.NotNull(screen.Find<Picture>("_icon").Sprite);
    }

    [Fact]
    public void A_tutorial_locks_the_buttons_that_have_no_part_in_it()
    {
        using var screen = new OpenScreen("Pieces/greenButton");
        var tutorials = screen.Game.Get<ITutorialsSaveProvider>();
        // The button takes part in the first tutorial only. The second one must therefore lock it,
        // completing that must free it, and starting the first must leave it free.
        screen.Root.Add(new Part { ParticipatingTutorialsIds = ["id.tutorial.1"] });
        tutorials.StartTutorial("id.tutorial.2");
        Assert.False(screen.Root.Get<Button>().IsInteractable);
        tutorials.CompleteActiveTutorial();
        Assert.True(screen.Root.Get<Button>().IsInteractable);
        tutorials.StartTutorial("id.tutorial.1");
        Assert.True(screen.Root.Get<Button>().IsInteractable);
    }

    [Fact]
    public void A_button_answers_the_pointer_before_it_is_pressed()
    {
        using var screen = new OpenScreen("Pieces/greenButton");
        // The left look is taken first, with the pointer far from the button, then the one with
        // the pointer on its centre.
        Assert.NotEqual(LookWith(new(1270, 710)), LookWith(screen.Root.Get<Element>().Frame.OnCanvas.Centre));

        QuadVertex[] LookWith(Vector2 pointer)
        {
            screen.Game.Point(pointer);
            screen.Game.Run(seconds: .5);
            var look = screen.Draw().Interface;
            look.Sort();
            // A copy, so that the second drawing cannot change the first result before the two are
            // compared.
            return look.Vertices.ToArray();
        }
    }

    /// <summary>
    /// A quantity of 4 shows no pips at all, not a full row.
    /// </summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(0, 0)]
    [InlineData(4, 0)]   // more than there are pips
    public void Pips_show_a_small_number(uint quantity, int expected)
    {
        using var screen = new OpenScreen("Pieces/skillButton");
        screen.Root.Get<Piece>().Set("pips", 1);
        var pips = screen.Root.FindChild("_quantityView")!;
        screen.Root.AddView<QuantityView>().SetQuantity(quantity);
        Assert.Equal(expected, pips.Children.Count(pip => pip.IsActive));
    }

    /// <summary>
    /// Adds nothing to its base and only gives the test a component whose tutorial ids it can set.
    /// </summary>
    private sealed class Part : BaseInteractableButtonView;
}
