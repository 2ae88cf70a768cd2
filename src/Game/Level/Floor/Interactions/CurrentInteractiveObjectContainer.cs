using Brevane.Engine.Reactive;
using R3;

namespace Brevane.Tarnwick.Interactions;

/// <summary>What the hero can use where he stands.</summary>
internal interface ICurrentInteractiveObjectContainer
{
    /// <summary>Null where there is nothing to use.</summary>
    ReadOnlyReactiveProperty<InteractionArea?> CurrentRx { get; }

    void Enter(InteractionArea area);

    /// <summary>Does nothing if the hero stands at something else by now.</summary>
    void Leave(InteractionArea area);
}

internal sealed class CurrentInteractiveObjectContainer : ICurrentInteractiveObjectContainer, IDisposable
{
    private readonly Rx<InteractionArea?> _current = new(null);

    public ReadOnlyReactiveProperty<InteractionArea?> CurrentRx => _current;

    public void Enter(InteractionArea area) => _current.Value = area;

    public void Leave(InteractionArea area)
    {
        if (_current.Value == area) _current.Value = null;
    }

    public void Dispose() => _current.Dispose();
}
