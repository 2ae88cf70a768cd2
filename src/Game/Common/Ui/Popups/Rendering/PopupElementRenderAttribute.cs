namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Says who draws an element, and from which template. Derived classes have it too.</summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class PopupElementRenderAttribute(Type renderer, string templatePath) : Attribute
{
    public Type Renderer => renderer;

    public string TemplatePath => templatePath;
}
