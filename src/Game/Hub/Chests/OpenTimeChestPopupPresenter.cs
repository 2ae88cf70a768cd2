using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Tutorials;

namespace Brevane.Tarnwick.Chests;

/// <summary>Opens the chests that runs have earned, one each time the player comes to the hub. Whoever is being taught there finds it next time.</summary>
internal sealed class OpenTimeChestPopupPresenter(PlayerTimeChestsSave save, IOpenChestPopupPresenter chests, ITutorialsSaveProvider tutorials)
{
    public void Present()
    {
        if (tutorials.HaveActiveTutorial() || save.TimeLootBoxInfos is not [var chest, ..]) return;
        chests.PresentOpenChestPopup(chest, onTakeLoot: () => save.TimeLootBoxInfos.Remove(chest), isFromRun: true);
    }
}
