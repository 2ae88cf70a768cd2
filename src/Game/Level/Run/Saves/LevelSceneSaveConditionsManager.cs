/*
 * Ties the run's save to two moments of a floor. When IsLevelCleared turns true it asks for a save
 * that need not be instant; when EndLevelSignal comes, it resets each level save for the floor to
 * come. Both subscriptions live in _life and end with Dispose.
 */
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Saves.Run;

/// <summary>Clears the run's records for the next floor, and keeps a floor that was cleared.</summary>
internal sealed class LevelSceneSaveConditionsManager : IDisposable
{
    private readonly ILevelParametersSaveProvider _parameters;
    private readonly IReadOnlyList<ILevelSave> _levelSaves;
    private readonly CompositeDisposable _life = [];

    public LevelSceneSaveConditionsManager(
        ILevelParametersSaveProvider parameters, ILevelProgressProvider progress, IReadOnlyList<ILevelSave> levelSaves, ISaveManager saves,
        SignalBus signals)
    {
        (_parameters, _levelSaves) = (parameters, levelSaves);
        signals.SubscribeRx<EndLevelSignal>(EndLevel).AddTo(_life);
        progress.IsLevelCleared.Where(isCleared => isCleared).Subscribe(_ => saves.Save(isInstant: false)).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    private void EndLevel()
    {
        foreach (var save in _levelSaves) save.ResetOnEndLevel();
        // Set after the loop, so the next floor starts with it false whatever the resets did.
        _parameters.IsAlreadyGetShopItem = false;
    }
}
