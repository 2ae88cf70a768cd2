namespace Brevane.Tarnwick.Ui;

/// <param name="name">The page's screen in screens.json, such as "04-hero".</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
internal sealed class ScreenAttribute(string name) : Attribute
{
    public string Name => name;
}
