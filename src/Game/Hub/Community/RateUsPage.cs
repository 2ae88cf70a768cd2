/*
 * Takes a rating in stars and leads on by it. Rate stores the value and redraws the stars; Send
 * closes the page and opens FeedbackPage for up to three stars, or the market link for more.
 * FeedbackPage sends the feedback and closes itself at the press of its button.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Community;

internal interface IRateUsPopupPresenter : IPopupPresenter;

internal sealed class RateUsPopupPresenter(Pages pages) : PagePresenter<RateUsPage>(pages), IRateUsPopupPresenter;

/// <summary>Asks for stars. Many lead to the store, few to a letter.</summary>
[Screen("20-rate")]
internal sealed class RateUsPage(Pages pages, ISpritesProvider sprites, OpenUrlService urls, UrlConstants links) : Page
{
    private const int MostStarsForFeedback = 3;

    [Required] private readonly Picture[] _rateStars = null!;
    [Required] private readonly Button _rateButton = null!;

    private int _rateValue;

    protected override void OnCreated()
    {
        for (var index = 0; index < _rateStars.Length; index++)
        {
            // Each handler needs a copy of its own: had they captured index, all would see the
            // array's length by the time of a tap.
            var value = index + 1;
            _rateStars[index].SceneObject.Get<Button>().Clicked += () => Rate(value);
        }
        _rateButton.Clicked += Send;
        // Draws every star empty and keeps the button off until one is tapped. A value of 0 would
        // count as few stars in Send.
        Rate(0);
    }

    private void Rate(int value)
    {
        _rateValue = value;
        _rateButton.IsInteractable = value > 0;
        for (var index = 0; index < _rateStars.Length; index++)
            _rateStars[index].Sprite = sprites.GetFromSpriteAtlas("Sprites/Popups/PopupButtonIcons", index < value ? "star" : "star-empty");
    }

    private void Send()
    {
        Close();
        if (_rateValue <= MostStarsForFeedback) pages.Open<FeedbackPage>();
        else urls.OpenUrl(links.Market);
    }
}

[Screen("21-feedback")]
internal sealed class FeedbackPage(IFeedbackService feedback) : Page
{
    [Required] private readonly Button _feedbackButton = null!;

    protected override void OnCreated() => _feedbackButton.Clicked += () =>
    {
        feedback.SendFeedback();
        Close();
    };
}
