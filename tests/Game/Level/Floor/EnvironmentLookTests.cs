/*
 * Takes each look through missions 0 to 9 and compares it with the mission after: the ambient
 * colours must differ, and brightness may drop by at most a tenth below the look's own.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class EnvironmentLookTests
{
    [Fact]
    public void No_two_missions_in_a_row_look_alike_and_none_is_too_dark_to_fight_in()
    {
        foreach (var look in EnvironmentLook.All)
            for (var mission = 0; mission < 10; mission++)
            {
                var (now, next) = (look.InMission(mission), look.InMission(mission + 1));
                Assert.NotEqual(now.Ambient, next.Ambient);
                Assert.InRange(BrightnessOf(now.Ambient), BrightnessOf(look.Ambient) * .9, 255);
            }
    }

    /// <summary>
    /// The weights add up to 1, so a grey keeps its own value.
    /// </summary>
    private static double BrightnessOf(Colour colour) => .3 * colour.Red + .59 * colour.Green + .11 * colour.Blue;
}
