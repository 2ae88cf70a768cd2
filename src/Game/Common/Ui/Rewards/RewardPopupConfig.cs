using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>A screen of rewards.</summary>
/// <param name="onClick">Called once, when the player has seen them.</param>
/// <param name="chest">The open chest that they come out of, if they do.</param>
internal sealed class RewardPopupConfig(IReadOnlyCollection<IRewardLootInfo> lootReward, Action? onClick, Sprite? chest = null) : IPopupConfig
{
    public IReadOnlyCollection<IRewardLootInfo> LootReward => lootReward;

    public Action? OnClick => onClick;

    public Sprite? Chest => chest;

    public bool IsModal => false;
}

internal sealed class RewardPopupRender : PopupRenderBase<RewardPopupConfig>
{
    protected override IPopup CreatePopup(RewardPopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements) =>
        parent.Create<RewardScreen>(RewardScreen.Template, config);
}
