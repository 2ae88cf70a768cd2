using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.Ui;

/// <summary>Equipment among rewards, as it lies in the bag: with its stars, and with a mark if it is worn.</summary>
internal sealed class GachaItemPopupReward : SceneComponent
{
    public const string Template = "Prefabs/UI/General/Popups/Reward/RewardItemGacha";

    public GachaSlot GachaSlot => SceneObject.Get<GachaSlot>();

    [Template(Template)]
    private static void Build(SceneObject reward)
    {
        reward.BuildAs("Pieces/slot").Add<GachaSlot>();
        reward.Add<GachaItemPopupReward>();
    }
}
