using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Trials;

/// <summary>Presses in the hub whatever can be pressed, with the mouse: buys, opens, takes apart, enhances and claims.</summary>
internal sealed class Visitor(GameHost game, Random chance)
{
    private const int MostSteps = 60;

    /// <summary>What leads away from the hub, or makes it begin anew.</summary>
    private static readonly string[] Avoided = ["_startSmMissionButton", "SettingsButton"];

    public void Visit(int presses)
    {
        for (; presses > 0 && game.Scene.Name == GameScenes.Hub; presses--)
        {
            Button[] buttons = [.. game.Scene.Root.FindAllBelow<Button>().Where(button => button.IsInteractable && !Avoided.Contains(button.SceneObject.Name))];
            if (buttons.Length > 0) Press(buttons[chance.Next(buttons.Length)]);
            else game.Run(seconds: 1);
        }
    }

    /// <summary>Whatever lies over the button gets the press.</summary>
    private void Press(Button button)
    {
        game.Point(button.Element.Frame.OnCanvas.Centre);
        game.Press(MouseButton.Left);
        game.Step();
        game.Release(MouseButton.Left);
        for (var steps = chance.Next(MostSteps); steps >= 0; steps--) game.Step();
    }
}
