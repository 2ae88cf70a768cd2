/*
 * Describes the toggles and text fields of a popup: a label, a starting value and a callback for
 * changes. The constructors of the simple types take all three and turn the label string into a
 * text element with LabelOf. Drawing is left to the renderers named in the attributes.
 */
namespace Brevane.Tarnwick.Ui.Popups;

internal interface ITogglePopupElement : IPopupElement
{
    ITextPopupElement? Text { get; set; }

    bool StartToggleValue { get; set; }

    Action<bool>? OnToggleValueChangeCallback { get; }
}

internal abstract class TogglePopupElementBase : ITogglePopupElement
{
    public ITextPopupElement? Text { get; set; }

    public bool StartToggleValue { get; set; }

    /// <summary>
    /// Can be set only during construction, by this class or a derived one, whereas the callback of
    /// an input field can be replaced later.
    /// </summary>
    public Action<bool>? OnToggleValueChangeCallback { get; protected init; }
}

[PopupElementRender(typeof(SimpleTogglePopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Toggles/SimpleToggle")]
internal sealed class SimpleToggleElement : TogglePopupElementBase
{
    /// <summary>
    /// The toggle starts on unless told otherwise, although the property alone would start as
    /// false.
    /// </summary>
    public SimpleToggleElement(string toggleText, bool startToggleValue = true, Action<bool>? onToggleValueChangeCallback = null)
    {
        (Text, StartToggleValue) = (SimplePopupConstants.LabelOf(toggleText), startToggleValue);
        OnToggleValueChangeCallback = onToggleValueChangeCallback;
    }
}

internal interface IInputFieldPopupElement : IPopupElement
{
    ITextPopupElement? Text { get; set; }

    string StartInputFieldValue { get; set; }

    Action<string>? OnInputFieldEndEditCallback { get; set; }
}

internal abstract class InputFieldPopupElementBase : IInputFieldPopupElement
{
    public ITextPopupElement? Text { get; set; }

    public string StartInputFieldValue { get; set; } = "";

    public Action<string>? OnInputFieldEndEditCallback { get; set; }
}

[PopupElementRender(typeof(SimpleInputFieldPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/InputFields/SimpleInputField")]
internal sealed class SimpleInputFieldElement : InputFieldPopupElementBase
{
    /// <summary>
    /// The callback is optional and stays null when it is left out.
    /// </summary>
    public SimpleInputFieldElement(string label, string startInputFieldValue = "", Action<string>? onInputFieldEndEditCallback = null)
    {
        (Text, StartInputFieldValue) = (SimplePopupConstants.LabelOf(label), startInputFieldValue);
        OnInputFieldEndEditCallback = onInputFieldEndEditCallback;
    }
}
