using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Shows the text of a key, with up to two arguments in it.</summary>
internal interface ILocalizeTextComponent
{
    /// <param name="suppressError">Whether a text that is no key is expected. It is then shown as it is.</param>
    void SetText(string key, bool suppressError = false);

    void SetText(string key, object arg, bool suppressError = false);

    void SetText(string key, object arg1, object arg2, bool suppressError = false);

    void SetText(string key, IReadOnlyList<object>? args, bool suppressError = false);

    /// <param name="size">In units of popups, of which 1.5 are a pixel.</param>
    void SetFontSize(float size);

    void SetColor(Colour color);

    void SetFontStyle(FontStyle fontStyle);
}

internal static class LocalizeTextExtensions
{
    /// <summary>Shows the text of a popup's element in its style.</summary>
    public static void Show(this ILocalizeTextComponent label, ITextPopupElement element)
    {
        label.SetText(element.Text ?? "", element.TextArgs, suppressError: !element.IsLocalizable);
        if (element.Style is not { } style) return;
        label.SetFontSize(style.FontSize);
        label.SetFontStyle(style.FontStyle);
        label.SetColor(style.Color);
    }
}
