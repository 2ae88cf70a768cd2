using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>A screen of rewards.</summary>
/// <param name="onClick">Called once, when the player has seen them.</param>
internal sealed class RewardPopupConfig(IReadOnlyCollection<IRewardLootInfo> lootReward, Action? onClick) : IPopupConfig
{
    public IReadOnlyCollection<IRewardLootInfo> LootReward => lootReward;

    public Action? OnClick => onClick;

    public bool IsModal => false;
}

internal sealed class RewardPopupRender : PopupRenderBase<RewardPopupConfig>
{
    protected override IPopup CreatePopup(RewardPopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements) =>
        parent.Create<RewardScreen>(RewardScreen.Template, config);
}
