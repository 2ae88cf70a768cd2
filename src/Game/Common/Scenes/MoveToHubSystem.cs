/*
 * Listens for MoveToHubSignal and answers it by loading the hub behind the load screen.
 */
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Scenes;

/// <summary>Leaves whatever there is for the hub.</summary>
internal sealed class MoveToHubSystem : IDisposable
{
    private readonly ISceneService _scenes;
    private readonly ILoadScreen _loadScreen;
    private readonly IDisposable _subscription;

    public MoveToHubSystem(SignalBus signals, ISceneService scenes, ILoadScreen loadScreen)
    {
        (_scenes, _loadScreen) = (scenes, loadScreen);
        // Kept so that Dispose can end it; otherwise the bus could still call Leave on a disposed
        // system.
        _subscription = signals.SubscribeRx<MoveToHubSignal>(Leave);
    }

    public void Dispose() => _subscription.Dispose();

    /// <summary>
    /// The load is handed to Cover as a callback, not run beforehand.
    /// </summary>
    private void Leave() => _loadScreen.Cover(() => _scenes.LoadScene(SceneEnum.Hub));
}
