/*
 * Shows the reward for a defeat in the layout of the victory screen. The element builds the popup
 * with its own title and without the advert button, and the view fills it with the loot that the
 * mission's defeat pays.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Consoles whoever has fallen on an assignment. No run ends with it yet: what was found on the way is the player's anyhow.</summary>
[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class DefeatRewardPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/LevelScene/Popups/Reward/DefeatRewardScreen";

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/40-victory");
        popup.FindChild("title")!.Get<Label>().Show("ui.popup.defeat.title");
        popup.FindChild("adButton")!.IsActive = false;
        popup.AddView<DefeatRewardPopup>();
    }
}

internal sealed class DefeatRewardPopup : RewardPopup
{
    [Inject] private readonly IDungeonMissionsProvider _missions = null!;
    [Inject] private readonly IDungeonMissionLootService _pay = null!;

    /// <summary>
    /// Asked for once and then kept, so each read shows the same loot. Without a mission the list
    /// is empty.
    /// </summary>
    protected override IReadOnlyCollection<IRewardLootInfo> Loot =>
        field ??= _missions.CurrentMission is { } mission ? _pay.GetDefeatReward(mission) : [];

    protected override void OnCreated()
    {
        base.OnCreated();
        // The reward is paid out once over, and with no advert button there is no further step to
        // wait for.
        Show(multiplier: 1, isLast: true);
    }
}
