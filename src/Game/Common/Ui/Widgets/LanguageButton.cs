using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Sprites;

namespace Brevane.Tarnwick.Ui;

/// <summary>Shows a language by its flag and its own name.</summary>
internal sealed class LanguageButton : SceneComponent
{
    [Required] private readonly Picture _icon = null!;
    [Required] private readonly Label _text = null!;

    [Inject] private readonly ISpritesProvider _sprites = null!;

    public Button ButtonComponent => SceneObject.Get<Button>();

    public LanguageCode Language { get; private set; }

    public void SetValues(ILanguageItemModel language)
    {
        Language = language.Language;
        _text.Write(language.LanguageName);
        _icon.Sprite = _sprites.GetFlagSprite(language.IconName);
    }

    [Template("Prefabs/UI/HubScene/Popups/Settings/SquareButtonLanguage")]
    private static void Build(SceneObject button) => button.BuildAs("Pieces/languageButton").AddView<LanguageButton>();
}
