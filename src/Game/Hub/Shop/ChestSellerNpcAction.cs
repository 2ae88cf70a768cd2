using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Shop;

/// <summary>Whoever speaks to the seller of chests sees what he has.</summary>
internal sealed class ChestSellerNpcAction(Pages pages) : INpcAction
{
    private const string NpcChestSellerId = "npc.chest.seller";

    public bool CanInvoke(string npcId) => npcId == NpcChestSellerId;

    public void InvokeAction() => pages.Open<ChestsShopPage>();
}
