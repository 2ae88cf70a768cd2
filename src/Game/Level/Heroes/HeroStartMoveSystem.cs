using Brevane.Tarnwick.Tutorials;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Tells the tutorial that the player has begun or ceased to walk.</summary>
internal sealed class HeroStartMoveSystem(IMoveJoystickComponent joystick, ITutorialSystem tutorials) : IDisposable
{
    private readonly IDisposable _life = joystick.IsDragRx.Subscribe(_ => tutorials.Happened("HeroStartMove"));

    public void Dispose() => _life.Dispose();
}
