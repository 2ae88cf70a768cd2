using Brevane.Engine.Interface;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Rewards within a popup, side by side.</summary>
[PopupElementRender(typeof(RewardContainerPopupRender), Template)]
internal class RewardContainerPopupElement(IReadOnlyCollection<IRewardLootInfo> rewardLootInfos, float multiplier = 1) : IPopupElement
{
    private const string Template = "Prefabs/UI/General/Popups/Reward/RewardContainerPopupElement";

    public IReadOnlyCollection<IRewardLootInfo> RewardLootInfos => rewardLootInfos;

    public float Multiplier => multiplier;

    [Template(Template)]
    private static void Build(SceneObject row) => row.BuildAs("Pieces/popupRow");
}

/// <summary>Rewards within a popup, in as many rows as they need.</summary>
[PopupElementRender(typeof(RewardContainerPopupRender), Template)]
internal sealed class RewardGridContainerPopupElement(IReadOnlyCollection<IRewardLootInfo> rewardLootInfos, float multiplier = 1)
    : RewardContainerPopupElement(rewardLootInfos, multiplier)
{
    private const string Template = "Prefabs/UI/General/Popups/Reward/RewardGridContainerPopupElement";

    private static readonly Vector2 Cell = new(120, 142);

    [Template(Template)]
    private static void Build(SceneObject grid) => grid.BuildAs("Pieces/popupGrid").Get<Stack>().Cell = Cell;
}

internal sealed class RewardContainerPopupRender(IRewardsPresenter rewardsPresenter) : PopupElementRenderBase<RewardContainerPopupElement>
{
    protected override void Setup(RewardContainerPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender) =>
        rewardsPresenter.Present(element.RewardLootInfos, made, element.Multiplier);
}
