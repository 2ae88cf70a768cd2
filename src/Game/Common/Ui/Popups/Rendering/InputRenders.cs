/*
 * Fills toggles and text fields from their elements and hands changes to the elements' callbacks.
 * Both base classes write the label, set the start value, allow input only where there is a
 * callback, and subscribe last. The sealed classes bind them to concrete elements and build the
 * templates with the Toggle or TextInput that Setup looks for.
 */
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal abstract class TogglePopupElementRenderBase<TElement> : PopupElementRenderBase<TElement> where TElement : class, ITogglePopupElement
{
    /// <summary>
    /// Stands in when the element has no text or its text is null; an empty text stays empty.
    /// </summary>
    private const string NoText = "Base Toggle";

    protected override void Setup(TElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        var toggle = made.GetBelow<Toggle>(inactive: true);
        made.GetBelow<Label>(inactive: true).Write(element.Text?.Text ?? NoText);
        toggle.IsInteractable = element.OnToggleValueChangeCallback is not null;
        // Needs IsInteractable from the line above: without a callback the toggle shows as off,
        // even if its start value is true.
        toggle.IsOn = element.StartToggleValue && toggle.IsInteractable;
        // Subscribed after the start value is set, so that setting it cannot reach the callback.
        toggle.Changed += isToggled => OnToggleClick(isToggled, element);
    }

    protected virtual void OnToggleClick(bool isToggled, TElement element) => element.OnToggleValueChangeCallback?.Invoke(isToggled);
}

internal sealed class SimpleTogglePopupElementRender : TogglePopupElementRenderBase<TogglePopupElementBase>
{
    [Template("Prefabs/UI/General/Popups/Simple/Elements/Toggles/SimpleToggle")]
    private static void Build(SceneObject toggle)
    {
        toggle.BuildAs("Pieces/popupToggle");
        toggle.FindChild("toggle")!.Add<Toggle>();
    }
}

internal abstract class InputFieldPopupElementRenderBase<TElement> : PopupElementRenderBase<TElement> where TElement : class, IInputFieldPopupElement
{
    protected override void Setup(TElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        made.GetBelow<Label>(inactive: true).Write(element.Text?.Text ?? "");
        var field = made.GetBelow<TextInput>(inactive: true);
        field.Text = element.StartInputFieldValue;
        field.IsInteractable = element.OnInputFieldEndEditCallback is not null;
        // After the start text for the same reason as with the toggle: only later edits count.
        field.Edited += value => OnEndEdit(value, element);
    }

    protected virtual void OnEndEdit(string value, TElement element) => element.OnInputFieldEndEditCallback?.Invoke(value);
}

internal sealed class SimpleInputFieldPopupElementRender : InputFieldPopupElementRenderBase<InputFieldPopupElementBase>
{
    [Template("Prefabs/UI/General/Popups/Simple/Elements/InputFields/SimpleInputField")]
    private static void Build(SceneObject field)
    {
        field.BuildAs("Pieces/popupInputField");
        field.FindChild("field")!.Add<TextInput>();
    }
}
