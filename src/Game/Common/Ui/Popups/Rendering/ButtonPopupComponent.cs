/*
 * Gives renderers one handle on a popup's button: label, ground, icon, and the role that follows
 * from the ground. Pictures are set as named parameters of the button's Piece, after which the
 * matching child is sized. The static methods build the templates; the last two add no
 * ButtonPopupComponent, so they suit renderers that look only for a Button.
 */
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
        Dress("ground", "_image", image);
        // Replaces the whole role, so SimplePopup adjusts the way back only after the elements are
        // drawn. An unlisted image, or none, gives None.
        Button.Role = image.ImageName switch
        {
            SimplePopupConstants.GreenSquareButtonImage => ButtonRole.Go,
            SimplePopupConstants.GreySquareButtonImage => ButtonRole.Back,
            SimplePopupConstants.RedSquareButtonImage => ButtonRole.Risk,
            _ => ButtonRole.None,
        };
    }

    public void SetIcon(ISpriteAtlasImage image) => Dress("icon", "_icon", image);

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

    /// <summary>
    /// The child named by element has to exist in the piece.
    /// </summary>
    private void Dress(string parameter, string element, ISpriteAtlasImage image)
    {
        Piece.Set(parameter, NameOf(image));
        var shown = SceneObject.FindChild(element)!.Get<Element>();
        // Keeps the middle in place; a preferred width or height of 0 or less leaves the drawn
        // one.
        shown.Resize(image.PreferredSize);
        if (shown is Picture picture) picture.KeepsProportions = image.PreserveAspect;
    }

    /// <summary>
    /// Null without an image name, the same value HideIcon uses to clear the icon.
    /// </summary>
    private static string? NameOf(ISpriteAtlasImage image) => image.ImageName is { } name ? $"{image.SpriteAtlasPath}/{name}" : null;
}
