using System.Globalization;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Stands on every label of the interface.</summary>
internal sealed class LocalizeTextComponent : SceneComponent, ILocalizeTextComponent
{
    [Inject] private readonly Lazy<ILocalizationProvider> _localizationProvider = null!;

    private string? _key;
    private string _stringFormat = "";

    private Label Text => SceneObject.Get<Label>();

    public void SetText(string key, bool suppressError = false) => Text.Write(Find(key, suppressError));

    public void SetText(string key, object arg, bool suppressError = false) => Text.Write(Format(Find(key, suppressError), arg));

    public void SetText(string key, object arg1, object arg2, bool suppressError = false) =>
        Text.Write(Format(Find(key, suppressError), arg1, arg2));

    public void SetText(string key, IReadOnlyList<object>? args, bool suppressError = false)
    {
        if (args is { Count: > 2 }) throw new NotImplementedException("Localization support only 2 arguments");
        var format = Find(key, suppressError);
        Text.Write(args is { Count: > 0 } ? Format(format, [.. args]) : format);
    }

    public void SetFontSize(float size) => Text.Size = PopupSizes.Pixels(size);

    public void SetColor(Colour color) => Text.Colour = color;

    public void SetFontStyle(FontStyle fontStyle) => Text.IsUpperCase = fontStyle.HasFlag(FontStyle.UpperCase);

    private static string Format(string format, params object[] args) => string.Format(CultureInfo.InvariantCulture, format, args);

    // A counter shows the same key again and again, and looks it up once.
    private string Find(string key, bool suppressError)
    {
        if (key == _key) return _stringFormat;
        _key = key;
        return _stringFormat = string.IsNullOrWhiteSpace(key) ? "" : _localizationProvider.Value.Get(key, suppressError);
    }
}
