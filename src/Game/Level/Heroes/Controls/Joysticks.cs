using Brevane.Engine.Reactive;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>A direction that the player holds, on whatever device.</summary>
internal interface IJoystickComponent
{
    /// <summary>At most 1 long; zero when nobody holds it.</summary>
    Vector2 Direction { get; }

    ReadOnlyReactiveProperty<bool> IsDragRx { get; }
}

internal interface IMoveJoystickComponent : IJoystickComponent
{
    void SetDirection(Vector2 direction);
}

internal sealed class MoveJoystick : IMoveJoystickComponent, IDisposable
{
    private readonly Rx<bool> _isDrag = new(false);

    public Vector2 Direction { get; private set; }

    public ReadOnlyReactiveProperty<bool> IsDragRx => _isDrag;

    public void SetDirection(Vector2 direction)
    {
        Direction = direction;
        _isDrag.Value = direction != default;
    }

    public void Dispose() => _isDrag.Dispose();
}
