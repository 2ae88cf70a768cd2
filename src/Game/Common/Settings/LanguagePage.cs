/*
 * Shows the language page, with one button for each language in the game's content. The buttons
 * are made when the page is created, and the current language is marked. Choosing another one
 * leads to the confirming popup, which does the rest.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Settings;

internal interface ILanguageSettingsPopupPresenter : IPopupPresenter;

internal sealed class LanguageSettingsPopupPresenter(Pages pages) : PagePresenter<LanguagePage>(pages), ILanguageSettingsPopupPresenter;

/// <summary>Offers the languages, each by its own name.</summary>
[Screen("18-language")]
internal sealed class LanguagePage(
    IGeneralGameEntitiesProvider entities, ILanguagesProvider languages, IConfirmLanguageChangePopupPresenter confirmPopup) : Page
{
    [Required] private readonly Listing _content = null!;

    protected override void OnCreated()
    {
        // Empties the list first, so that only the buttons made below are in it.
        _content.Clear();
        foreach (var language in entities.GetGeneralsGameEntities().LanguageItemModels)
        {
            var button = _content.SceneObject.Create<LanguageButton>("Prefabs/UI/HubScene/Popups/Settings/SquareButtonLanguage");
            button.SetValues(language);
            var isSpoken = language == languages.GetCurrent();
            button.SceneObject.Get<Piece>().SetState("selected", isSpoken);
            // There is nothing to confirm for the language already in use, so its button just
            // closes the page.
            button.ButtonComponent.Clicked += isSpoken ? Close : () => confirmPopup.Present(language.Language);
        }
    }
}
