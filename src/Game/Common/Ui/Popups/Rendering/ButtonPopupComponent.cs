using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal interface IButtonPopupComponent
{
    Button Button { get; }

    ILocalizeTextComponent Text { get; }

    void SetImage(ISpriteAtlasImage image);

    void SetIcon(ISpriteAtlasImage image);

    void HideIcon();
}

/// <summary>The label, ground and icon of a popup's button.</summary>
internal sealed class ButtonPopupComponent : SceneComponent, IButtonPopupComponent
{
    private const string Buttons = "Prefabs/UI/General/Popups/Simple/Elements/Buttons/";

    [Required] private readonly ILocalizeTextComponent _text = null!;

    public Button Button => SceneObject.GetBelow<Button>(inactive: true);

    public ILocalizeTextComponent Text => _text;

    private Piece Piece => SceneObject.Get<Piece>();

    public void SetImage(ISpriteAtlasImage image)
    {
        Piece.Set("ground", NameOf(image));
        Button.Role = image.ImageName switch
        {
            SimplePopupConstants.GreenSquareButtonImage => ButtonRole.Go,
            SimplePopupConstants.GreySquareButtonImage => ButtonRole.Back,
            SimplePopupConstants.RedSquareButtonImage => ButtonRole.Risk,
            _ => ButtonRole.None,
        };
    }

    public void SetIcon(ISpriteAtlasImage image) => Piece.Set("icon", NameOf(image));

    public void HideIcon() => Piece.Set("icon", null);

    [Template(Buttons + "SquareButtonPopupElement")]
    [Template(Buttons + "AdRewardButtonPopupElement")]
    private static void Square(SceneObject button) => button.BuildAs("Pieces/popupButton").AddView<ButtonPopupComponent>();

    [Template(Buttons + "RoundButton")]
    private static void Round(SceneObject button) => button.BuildAs("Pieces/popupRoundButton").AddView<ButtonPopupComponent>();

    [Template(Buttons + "VkButton")]
    private static void News(SceneObject button) => button.BuildAs("Pieces/popupNewsButton");

    [Template(Buttons + "FbButton")]
    private static void Club(SceneObject button) => button.BuildAs("Pieces/popupClubButton");

    private static string? NameOf(ISpriteAtlasImage image) => image.ImageName is { } name ? $"{image.SpriteAtlasPath}/{name}" : null;
}
