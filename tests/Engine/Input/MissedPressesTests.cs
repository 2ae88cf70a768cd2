using Brevane.Engine.Input;

namespace Brevane.Engine.Tests.Input;

public class MissedPressesTests
{
    /// <param name="seen">What the window sees at each look: down, or up.</param>
    /// <param name="told">How many presses the system has told of by then.</param>
    [Theory]
    [InlineData("uddu", "0100", 0)]    // seen and told of together
    [InlineData("uddu", "1000", 0)]    // told of early
    [InlineData("uddu", "0010", 0)]    // told of late
    [InlineData("uuuu", "0100", 1)]    // over before it was looked at
    [InlineData("uuuu", "0200", 2)]
    [InlineData("uduuuu", "010100", 1)]
    [InlineData("udddu", "01100", 1)]  // up and down again between two looks
    [InlineData("uduuuu", "000100", 1)]   // the first was never told of
    public void Only_a_press_that_nobody_saw_is_missed(string seen, string told, int missed)
    {
        var presses = new MissedPresses();
        Assert.Equal(missed, seen.Zip(told).Sum(look => presses.Find(look.First == 'd', look.Second - '0')));
    }
}
