using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Popups as the game's presenters compose them.</summary>
internal static class SamplePopups
{
    public static readonly Dictionary<string, Func<Scene, SceneObject>> All = new()
    {
        ["question"] = scene => Show(scene, popup => popup.AddYellowText("ui.popup.restoreLevel.title").AddWhiteText("ui.popup.restoreLevel.text")
            .AddIndent().AddRow(row => row.AddGreyButton("ui.no", Nothing).AddGreenButton("ui.yes", Nothing))),
        ["rewards"] = scene => Show(scene, popup => popup.AddYellowText("ui.label.rewards")
            .AddElement(new RewardContainerPopupElement([Gold(25), Gold(1250)], multiplier: 2))
            .AddElement(new RewardGridContainerPopupElement([Gold(1), Gold(20), Gold(300), Gold(4000), Gold(5), Gold(60)])).AddGreenButton("ui.yes")),
        ["everything"] = scene => Show(scene, popup =>
        {
            popup.AddPopupRibbonTitle("ui.label.settings").AddDecoratedYellowText("ui.label.rewards").AddElement(new SimpleToggleElement("Sound", true, _ => { }))
                .AddElement(new SimpleInputFieldElement("Name", "Bram", _ => { }))
                .AddRow(row => row.AddBlueButton("ui.label.support", Nothing, icon: "support").AddRedButton("ui.popup.pause.giveUp", Nothing).AddGreenButton("ui.yes"))
                .AddRow(row => row.AddRoundButton("ui.label.sound", "sound-on", Nothing).AddRoundButton("ui.label.language", "language", Nothing));
            ((SimplePopupConfig)popup).ShowCloseButton = true;
        }),
    };

    private static RewardModelLootInfo Gold(uint amount) => new(amount, new CurrencyModel("currency.soft", CurrencyType.SoftMoney));

    private static void Nothing()
    {
    }

    private static SceneObject Show(Scene scene, Action<IPopupElementsContainer> fill)
    {
        var config = new SimplePopupConfig();
        fill(config);
        scene.Services.Resolve<IPopupSystem>().ForceShow(config);
        return scene.Get<PopupShower>().SceneObject.FindBelow<SimplePopup>()!.SceneObject;
    }
}
