using Brevane.Tarnwick.Interactions;

namespace Brevane.Tarnwick.ItemShops;

internal static class ShopMerchant
{
    public const string Template = "Prefabs/Interactive/ItemsShop/ItemsShop";

    [Template(Template)]
    private static void Build(SceneObject merchant)
    {
        Npc.AddFigure(merchant, Template);
    }
}
