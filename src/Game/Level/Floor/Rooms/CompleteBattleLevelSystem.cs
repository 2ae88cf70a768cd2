using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Puts a chest beside the hero once the run's record says that the floor is cleared. No floor of today sets that.</summary>
internal sealed class CompleteBattleLevelSystem(
    ILevelParametersSaveProvider run, ICharactersContainer characters, ILootBoxSpawnService chests, ILootProvider tables, SignalBus signals)
    : IInitializable, IDisposable
{
    private const string LootId = "lootbox.endlevel.loot";

    private IDisposable? _subscription;

    public void Initialize() => _subscription = run.IsLevelClearedRx.Where(isCleared => isCleared).Subscribe(_ => Reward());

    public void Dispose() => _subscription?.Dispose();

    private void Reward()
    {
        if (characters.HeroRx.CurrentValue is not { } hero || tables.GetLoot(LootId) is not { } loot) return;
        run.AddLootBox(LootId, new(chests.SpawnLootBoxAroundPosition(hero.SceneObject.Position, loot), 0));
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
