using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.ItemShops;

internal static class ShopMerchant
{
    public const string Template = "Prefabs/Interactive/ItemsShop/ItemsShop";

    [Template(Template)]
    private static void Build(SceneObject merchant)
    {
        UnitFigure.AddTo(merchant, Template, [new("Idle", "Idle", "idle")]);
        merchant.Add(new Body(new() { HalfSize = new(.65f, .45f), IsCircle = false, Owner = merchant }));
    }
}
