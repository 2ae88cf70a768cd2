/*
 * Shows the question after a defeat: what the run has brought, and the ways to get up again. The
 * buttons only pass the answer on to DefeatPopupPresenter, and SecondChance decides which of them
 * can be seen. Offer sets up that choice when the screen is made, and again through OfferRest when
 * a tip was refused, because the chances may have changed by then.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class DefeatPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/LevelScene/Popups/Defeat/DefeatPopupElement";

    [Template(Template)]
    private static void Build(SceneObject popup) => popup.BuildAs("Screens/39-defeat").AddView<DefeatScreen>();
}

internal sealed class DefeatScreen : SceneComponent
{
    [Required] private readonly Button _home = null!;
    [Required] private readonly Button _hardButton = null!;
    [Required] private readonly Button _adRewardButton = null!;
    [Required] private readonly Label _note = null!;
    [Required] private readonly SceneObject _question = null!;

    [Inject] private readonly DefeatPopupPresenter _presenter = null!;
    [Inject] private readonly SecondChance _chance = null!;
    [Inject] private readonly ILevelLootContainer _loot = null!;
    [Inject] private readonly LevelParametersSave _run = null!;
    [Inject] private readonly IRewardsPresenter _rewards = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;

    protected override void OnCreated()
    {
        _home.Clicked += _presenter.Discard;
        _hardButton.Clicked += _presenter.Resurrect;
        _adRewardButton.Clicked += () => _presenter.Watch(refused: OfferRest);
        // Shown once here and not in Offer, since a refused tip changes the chances but not the
        // loot.
        _rewards.Present([.. _loot.TakenLoot, .. _run.EarnedChests], SceneObject.FindChild("RewardGrid")!);
        if (_chance.IsFirstRun) _home.SceneObject.Get<Piece>().Set("text", "ui.popup.defeat.restart");
        Offer();
    }

    /// <summary>There is no tip after all. Whoever presses on still wants to get up.</summary>
    private void OfferRest()
    {
        // Comes before moving the focus, so the buttons already show what is left.
        Offer();
        SceneObject.FindAbove<Canvas>()!.MoveFocus(_hardButton);
    }

    /// <summary>Shows what would let the hero get up now.</summary>
    private void Offer()
    {
        // Goes away when there is neither a tip nor a price, which leaves only the way home.
        _question.IsActive = _chance.IsThere;
        _adRewardButton.SceneObject.IsActive = _chance.CanWatch;
        _hardButton.SceneObject.IsActive = _chance.IsForSale;
        // The note has something to say in two cases: a tip is to be had, or crystals are missing
        // for a price on offer.
        _note.SceneObject.IsActive = _chance.CanWatch || _chance.IsForSale && _chance.Missing > 0;
        // The tip goes first: while it can be watched, missing crystals are not mentioned.
        if (_chance.CanWatch) _note.Show("ui.popup.defeat.free");
        else _note.Show("ui.popup.defeat.missing", _chance.Missing);
        // A price of 300 with 120 crystals at hand is coloured as out of reach, and the note
        // counts 180 missing if there is no tip. When no price is left the text is empty, but then
        // the button is hidden too.
        var price = _chance.CanPay ? $"{_chance.Price}" : $"<color=#FF7A6B>{_chance.Price}</color>";
        _hardButton.SceneObject.Get<Piece>().Set("value", $"{_texts.Get("ui.popup.defeat.rise")} <icon icons/currency-hard> {price}");
    }
}
