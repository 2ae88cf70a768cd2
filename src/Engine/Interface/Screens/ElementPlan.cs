namespace Brevane.Engine.Interface;

/// <summary>An element as screens.json tells it. Entries that share a name are one element with several looks.</summary>
internal sealed record ElementPlan(string Name, ElementLook[] Looks);

/// <summary>The values of an element, which may be parameters of the piece around it, such as "$icon".</summary>
internal sealed record ElementLook(string Kind, Dictionary<string, object?> Values, ElementPlan[] Children)
{
    public object? this[string property] => Values.GetValueOrDefault(property);
}
