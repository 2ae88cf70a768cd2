using Brevane.Engine.Interface;
using Brevane.Tarnwick.Inventory;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>A price in gold, red while the purse holds less.</summary>
internal sealed class LevelUpPriceCurrencyComponent : SceneComponent
{
    public void Show(LevelUpPayment price) => SceneObject.Get<Label>().Show(
        price.IsEnough ? "ui.popup.hero.upgrade.enough.money" : "ui.popup.hero.upgrade.not.enough.money", [.. Costs.GoldArgs(price.Needed)]);
}
