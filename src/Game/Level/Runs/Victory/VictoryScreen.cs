using Brevane.Engine.Interface;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class VictoryPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/LevelScene/Popups/Reward/StageCompleteRewardScreen";

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/40-victory");
        foreach (var name in (ReadOnlySpan<string>)["collectButton", "adButton"]) popup.FindChild(name)!.IsActive = false;
        var collect = popup.FindChild("collectGoldButton")!;
        collect.IsActive = true;
        popup.Add(new VictoryScreen { Collect = collect.Get<Button>(), Rewards = popup.FindChild("rewardTransform")! });
    }
}

/// <summary>Shows what the run has paid.</summary>
internal sealed class VictoryScreen : SceneComponent
{
    [Inject] private readonly ILevelLootContainer _loot = null!;
    [Inject] private readonly IRewardsPresenter _rewards = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    public required Button Collect { get; init; }

    public required SceneObject Rewards { get; init; }

    protected override void OnCreated()
    {
        _rewards.Present(_loot.AllLoot, Rewards);
        Collect.Clicked += _popups.CloseLast;
    }
}
