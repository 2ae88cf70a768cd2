/*
 * Leads the player from a star rating to the store or to a feedback letter. The presenter holds
 * the one popup that it has open; both windows call back into it to move on or to close. A rating
 * up to the limit swaps the rating window for the feedback window, and a higher one opens the
 * store page and closes the window.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Community;

internal interface IRateUsPopupPresenter
{
    void Show();

    void ShowFeedback();

    void Close();
}

/// <summary>Asks for stars. Many lead to the store, few to a letter.</summary>
internal sealed class RateUsPopupPresenter(IPopupSystem popups) : IRateUsPopupPresenter
{
    /// <summary>
    /// The window shown last through this presenter, or null after Close.
    /// </summary>
    private SimplePopupConfig? _popup;

    public void Show() => Replace(new RateUsPopupElement());

    public void ShowFeedback() => Replace(new FeedbackPopupElement());

    public void Close()
    {
        // With nothing shown this does nothing, so Replace can call it before the first window
        // too.
        if (_popup is not null) popups.Close(_popup);
        _popup = null;
    }

    private void Replace(IPopupElement window)
    {
        // The old window must go before the field is overwritten, or nothing here could close it
        // any more.
        Close();
        popups.ForceShow(_popup = WindowPopup.With(window));
    }
}

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class RateUsPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/HubScene/Popups/Community/RateUsPopup";

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/20-rate/RateUsPopup").AddView<RateUsPopup>();
        popup.AddView<WindowCloseButton>();
    }
}

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class FeedbackPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/HubScene/Popups/Community/FeedbackPopup";

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/21-feedback/RateUsPopup").AddView<FeedbackPopup>();
        popup.AddView<WindowCloseButton>();
    }
}

internal sealed class RateUsPopup : SceneComponent
{
    /// <summary>
    /// The limit belongs to the feedback side: 3 stars lead to the letter, 4 to the store.
    /// </summary>
    private const int MostStarsForFeedback = 3;

    [Required] private readonly Picture[] _rateStars = null!;
    [Required] private readonly Button _rateButton = null!;

    [Inject] private readonly IRateUsPopupPresenter _presenter = null!;
    [Inject] private readonly ISpritesProvider _sprites = null!;
    [Inject] private readonly OpenUrlService _urls = null!;

    private int _rateValue;

    protected override void OnCreated()
    {
        for (var index = 0; index < _rateStars.Length; index++)
        {
            // A copy for each turn of the loop. The handlers would all share index itself, and by
            // the time of a click it equals the number of stars.
            var value = index + 1;
            _rateStars[index].SceneObject.Get<Button>().Clicked += () => OnRate(value);
        }
        _rateButton.Clicked += Send;
        // Starts with all stars empty and the button off, so a rating must be chosen before it can
        // be sent.
        OnRate(0);
    }

    private void OnRate(int value)
    {
        _rateValue = value;
        _rateButton.IsInteractable = value > 0;
        // Redraws the whole row, so a lower choice also empties stars: with value 2, indexes 0 and
        // 1 are full and the rest empty.
        for (var index = 0; index < _rateStars.Length; index++)
            _rateStars[index].Sprite = _sprites.GetFromSpriteAtlas("Sprites/Popups/PopupButtonIcons", index < value ? "star" : "star-empty");
    }

    private void Send()
    {
        if (_rateValue <= MostStarsForFeedback)
        {
            // ShowFeedback has already closed this window. Going on to Close would shut the
            // feedback window that has just opened.
            _presenter.ShowFeedback();
            return;
        }
        _urls.OpenUrl(UrlConstants.Market);
        _presenter.Close();
    }
}

internal sealed class FeedbackPopup : SceneComponent
{
    [Required] private readonly Button _feedbackButton = null!;

    [Inject] private readonly IRateUsPopupPresenter _presenter = null!;
    [Inject] private readonly IFeedbackService _feedback = null!;

    /// <summary>
    /// Opens the letter first and then closes the window, whether or not the player goes on to send
    /// the mail.
    /// </summary>
    protected override void OnCreated() => _feedbackButton.Clicked += () =>
    {
        _feedback.SendFeedback();
        _presenter.Close();
    };
}
