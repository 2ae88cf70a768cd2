using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Chests;

/// <summary>Chests of one kind that are opened together.</summary>
/// <param name="nameKey">What one of them is called.</param>
/// <param name="reward">What they hold, the best last. The player has it already.</param>
/// <param name="onClick">Called with it once all of it has been seen.</param>
/// <param name="onSkip">Called instead if the player did not want to wait.</param>
internal sealed class TimeChestOpenPopupConfig(
    TimeLootBoxType kind, string nameKey, int quantity, IReadOnlyList<IRewardModelLootInfo> reward,
    Action<IReadOnlyList<IRewardModelLootInfo>> onClick, Action<IReadOnlyList<IRewardModelLootInfo>> onSkip) : IPopupConfig
{
    public TimeLootBoxType Kind => kind;

    public string NameKey => nameKey;

    public int Quantity => quantity;

    public IReadOnlyList<IRewardModelLootInfo> Reward => reward;

    public void OnClick() => onClick(reward);

    public void OnSkip() => onSkip(reward);

    public bool IsModal => false;
}

internal sealed class TimeChestOpenPopupRenderer : PopupRenderBase<TimeChestOpenPopupConfig>
{
    protected override IPopup CreatePopup(TimeChestOpenPopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements) =>
        parent.Create<TimeChestOpenPopup>(TimeChestOpenPopup.Template, config);
}
