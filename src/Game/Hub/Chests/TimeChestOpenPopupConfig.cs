using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Chests;

/// <summary>Chests of one kind that are opened together.</summary>
/// <param name="nameKey">What one of them is called.</param>
/// <param name="reward">What they hold. The player has it already.</param>
/// <param name="suspense">How many seconds pass from the tap until they are open.</param>
/// <param name="onClick">Called once they are open.</param>
internal sealed class TimeChestOpenPopupConfig(
    TimeLootBoxType kind, string nameKey, int quantity, IReadOnlyList<IRewardModelLootInfo> reward, float suspense, Action onClick) : IPopupConfig
{
    public TimeLootBoxType Kind => kind;

    public string NameKey => nameKey;

    public int Quantity => quantity;

    public IReadOnlyList<IRewardModelLootInfo> Reward => reward;

    public float Suspense => suspense;

    public Action OnClick => onClick;

    public bool IsModal => false;
}

internal sealed class TimeChestOpenPopupRenderer : PopupRenderBase<TimeChestOpenPopupConfig>
{
    protected override IPopup CreatePopup(TimeChestOpenPopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements) =>
        parent.Create<TimeChestOpenPopup>(TimeChestOpenPopup.Template, config);
}
