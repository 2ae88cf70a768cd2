/*
 * Shows the language choice as a popup window. The presenter wraps an element in a window, and the
 * element's attribute names the renderer and template for it. Build gives that template its list
 * and close button, and the list controller then fills itself with one button for each language.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Settings;

internal interface ILanguageSettingsPopupPresenter
{
    void Show();
}

internal sealed class LanguageSettingsPopupPresenter(IPopupSystem popups) : ILanguageSettingsPopupPresenter
{
    public void Show() => popups.ForceShow(WindowPopup.With(new LanguageSettingsPopupElement()));
}

/// <summary>
/// Names the same constant as the attribute on Build, so the element and the template it is drawn
/// with cannot drift apart.
/// </summary>
[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class LanguageSettingsPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/HubScene/Popups/Settings/LanguageSettingsPopupElement";

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/18-language/LanguageSettingsPopupElement").AddView<LanguagesListController>();
        popup.AddView<WindowCloseButton>();
    }
}

/// <summary>Offers the languages, each by its own name.</summary>
internal sealed class LanguagesListController : SceneComponent
{
    /// <summary>
    /// The null! only quiets the compiler: this field and the injected ones must be filled before
    /// OnCreated uses them.
    /// </summary>
    [Required] private readonly Listing _content = null!;

    [Inject] private readonly IGeneralGameEntitiesProvider _entities = null!;
    [Inject] private readonly IPrefsLocalizationStorage _storage = null!;
    [Inject] private readonly IConfirmLanguageChangePopupPresenter _confirmPopup = null!;

    protected override void OnCreated()
    {
        _content.Clear();
        foreach (var language in _entities.GetGeneralsGameEntities().LanguageItemModels)
        {
            var button = _content.SceneObject.Create<LanguageButton>("Prefabs/UI/HubScene/Popups/Settings/SquareButtonLanguage");
            button.SetValues(language);
            // Compares language codes with the stored choice, and marks the button that matches.
            button.SceneObject.Get<Piece>().SetState("selected", language.Language == _storage.Get());
            // The marked language asks for confirmation as well, since no button is treated
            // differently here.
            button.ButtonComponent.Clicked += () => _confirmPopup.Present(language.Language);
        }
    }
}
