using System.Numerics;
using System.Runtime.CompilerServices;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick;

/// <summary>What tests and tools do with a game: they ask its services, and press its keys and buttons.</summary>
internal static class Hands
{
    extension(GameHost game)
    {
        /// <summary>The hero of the run that is under way.</summary>
        public IHeroController Hero => game.Get<ICharactersContainer>().HeroRx.CurrentValue!;
    }

    /// <summary>Waits for something that will surely come, and tells what did not.</summary>
    public static void Await(this GameHost game, Func<bool> hasCome, double atMost = 60, [CallerArgumentExpression(nameof(hasCome))] string what = "")
    {
        for (var passed = 0.0; !hasCome(); passed += GameHost.StepLength)
        {
            if (passed > atMost) throw new TimeoutException($"{atMost} seconds have passed without {what}");
            game.Step();
        }
    }

    /// <summary>A service of the scene that is shown.</summary>
    public static T Get<T>(this GameHost game) => game.Scene.Services.Resolve<T>();

    /// <param name="seconds">That pass afterwards.</param>
    public static void Tap(this GameHost game, Key key, double seconds = GameHost.StepLength)
    {
        game.Press(key);
        game.Step();
        game.Release(key);
        game.Run(seconds);
    }

    public static void Tap(this GameHost game, PadButton button, double seconds = GameHost.StepLength)
    {
        game.Input.Pad.Press(button);
        game.Step();
        game.Input.Pad.Release(button);
        game.Run(seconds);
    }

    public static void Click(this GameHost game, Vector2 place)
    {
        game.Point(place);
        game.Press(MouseButton.Left);
        game.Step();
        game.Release(MouseButton.Left);
        game.Step();
    }

    /// <param name="seconds">That pass afterwards. What the button does begins a moment after it was pressed.</param>
    public static void Click(this GameHost game, string button, double seconds = .3) => game.Click(game.Scene.Get<Button>(button), seconds);

    public static void Click(this GameHost game, Button button, double seconds = .3)
    {
        button.Click();
        game.Run(seconds);
    }

    /// <summary>Presses what goes on from a chest or a reward, if one is open.</summary>
    public static bool PutAway(this GameHost game)
    {
        var onward = new[] { "_clickedImage", "_dim" }.Select(game.Scene.Root.FindChild).FirstOrDefault(button => button?.IsActiveInScene == true);
        onward?.Get<Button>().Click();
        return onward is not null;
    }
}
