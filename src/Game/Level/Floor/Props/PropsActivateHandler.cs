namespace Brevane.Tarnwick.Props;

/// <summary>A thing with two looks: as it was found, and as it is once somebody has set it going.</summary>
internal sealed class PropsActivateHandler : SceneComponent
{
    public required Renderer InactiveState { get; init; }

    public required SceneObject ActiveState { get; init; }

    public void OnActive() => (InactiveState.IsEnabled, ActiveState.IsActive) = (false, true);
}
