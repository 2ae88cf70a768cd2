using Brevane.Engine.Composition;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Hub;

/// <summary>Shows what the player has just got, until a tap anywhere.</summary>
[PopupElementRender(typeof(RewardScreenRender), Template)]
internal sealed class RewardScreenElement(IReadOnlyList<RewardModelLootInfo> rewards) : IPopupElement
{
    private const string Template = "Prefabs/UI/HubScene/Popups/OpenChest/RewardScreen";

    public IReadOnlyList<RewardModelLootInfo> Rewards => rewards;

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/12-rewards");
        popup.FindChild("background")!.IsActive = false;
        var dim = popup.FindChild("dim")!;
        dim.Name = "_dim";
        dim.Add(new Button { Sinks = false, Role = ButtonRole.Go | ButtonRole.Back });
        popup.AddView<RewardScreen>();
    }
}

internal sealed class RewardScreenRender : PopupElementRenderBase<RewardScreenElement>
{
    protected override void Setup(RewardScreenElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender) =>
        made.Get<RewardScreen>().Show(element.Rewards);
}

internal sealed class RewardScreen : SceneComponent
{
    [Required] private readonly Listing _gachaRewards = null!;
    [Required] private readonly Button _dim = null!;

    [Inject] private readonly RewardItemFillService _lines = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    public void Show(IReadOnlyList<RewardModelLootInfo> rewards)
    {
        foreach (var reward in rewards) _lines.AddLine(_gachaRewards.SceneObject, reward);
    }

    protected override void OnCreated() => _dim.Clicked += _popups.CloseLast;
}
