using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>
/// Gives the player rewards and shows them. They are given and saved before anything is seen, so nothing is lost or paid twice, whenever the
/// game ends.
/// </summary>
internal interface IRewardPopupPresenter
{
    /// <summary>Draws from the loot table of that name, and gives and shows what has come.</summary>
    void Present(string lootId);

    void Present(ILootModel lootModel);

    /// <summary>Draws from several tables at once. If nothing has come, nothing is shown.</summary>
    void Present(IReadOnlyCollection<string> lootIds);

    /// <summary>Gives it without a word, for those who show it in their own way.</summary>
    /// <param name="onTakeLoot">Called once the player has it, and before it is saved: what has earned it can be crossed off here.</param>
    /// <param name="source">Where it comes from, for the records.</param>
    void Take(IReadOnlyCollection<IRewardLootInfo> reward, Action? onTakeLoot = null, string source = LootSources.Other);

    /// <param name="onTakeLoot">As for <see cref="Take"/>.</param>
    void PresentAndTake(IReadOnlyCollection<IRewardLootInfo> reward, Action? onTakeLoot = null, string source = LootSources.Other);

    /// <summary>Only shows what the player has already.</summary>
    /// <param name="chest">The open chest that it comes out of, if it does.</param>
    void Present(IReadOnlyCollection<IRewardLootInfo> reward, Action? onConfirmAction = null, Sprite? chest = null);
}

internal sealed class RewardPopupPresenter(
    SignalBus signals, IPopupSystem popups, ILootProvider tables, ILootService loot, IPlayerLootTakeService taking,
    HeroProgressInitializationService heroes, IModesProvider modes) : IRewardPopupPresenter
{
    public void Present(string lootId) => Present([lootId]);

    public void Present(ILootModel lootModel) => PresentAndTake(loot.GetLootReward(lootModel));

    public void Present(IReadOnlyCollection<string> lootIds) => PresentAndTake(loot.GetLootReward(lootIds.Select(tables.GetLoot)));

    public void Take(IReadOnlyCollection<IRewardLootInfo> reward, Action? onTakeLoot = null, string source = LootSources.Other)
    {
        taking.TakeLoot(reward, source);
        foreach (var line in reward.OfType<IRewardModelLootInfo>()) Unlock(line.LootRewardModel);
        onTakeLoot?.Invoke();
        signals.Fire(UpdateSaveSignal.Immediately);
    }

    public void PresentAndTake(IReadOnlyCollection<IRewardLootInfo> reward, Action? onTakeLoot = null, string source = LootSources.Other)
    {
        Take(reward, onTakeLoot, source);
        Present(reward, () => signals.Fire(new HubPopupClosedSignal()));
    }

    public void Present(IReadOnlyCollection<IRewardLootInfo> reward, Action? onConfirmAction = null, Sprite? chest = null)
    {
        if (reward.Any(line => line is not IRewardModelLootInfo { Quantity: 0 })) popups.ForceShow(new RewardPopupConfig(reward, onConfirmAction, chest));
    }

    /// <summary>Heroes and modes lie in no bag.</summary>
    private void Unlock(ILootRewardModel reward)
    {
        if (reward is IHeroRewardModel hero) heroes.UnlockAndInitHero(hero.HeroLootModel.HeroId);
        if (reward is not IModeRewardModel mode) return;
        modes.AddAvailableMode(mode.ModeLootModel.ModeId);
        signals.Fire(new ModeUnLockSignal());
    }
}
