using Brevane.Engine.Input;

namespace Brevane.Engine.Tests.Input;

public class PadInHandTests
{
    /// <param name="used">Which pads are pressed or tilted at each look, and none at a dot.</param>
    /// <param name="found">The one that the game listens to.</param>
    [Theory]
    [InlineData(". 0 .", "000")]
    [InlineData(". 1 . 2", "0112")]      // whichever he takes up
    [InlineData("1 01 01 0 1", "11101")] // but while he holds one, the others are not heard
    public void The_pad_that_is_used_is_the_one_in_hand(string used, string found)
    {
        var inHand = new PadInHand();
        Assert.Equal(found, string.Concat(used.Split(' ').Select(look => inHand.Find(4, pad => look.Contains($"{pad}")))));
    }
}
