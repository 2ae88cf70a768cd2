/*
 * Checks which arrow of the joystick lights up for a direction. Each covers 45 degrees around its
 * own, so 350 still belongs to the right, and no direction lights none.
 */
using System.Numerics;
using Brevane.Tarnwick.Hud;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Hud;

public class JoystickFocusTests
{
    [Theory]
    [InlineData(90, JoystickFocusAreaType.Top)]
    [InlineData(30, JoystickFocusAreaType.TopRight)]
    [InlineData(350, JoystickFocusAreaType.Right)]
    [InlineData(null, JoystickFocusAreaType.None)]
    public void An_arrow_stands_for_an_eighth_of_the_round(int? angle, JoystickFocusAreaType expected) =>
        Assert.Equal(expected, JoystickFocusArea.TypeOf(angle is { } degrees ? ((float)degrees).GetVector2FromDegreesAngle() : Vector2.Zero));
}
