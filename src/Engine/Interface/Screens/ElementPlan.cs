namespace Brevane.Engine.Interface;

/// <summary>An element as screens.json tells it. Entries that share a name are one element with several looks.</summary>
internal sealed record ElementPlan(string Name, ElementLook[] Looks)
{
    /// <summary>Numbers, names and times change while the game runs, so what stands there in the file is an example.</summary>
    private static readonly string[] Changing = ["value", "args", "amount", "time", "count"];

    public void MarkExamples(string mark)
    {
        foreach (var look in Looks)
        {
            foreach (var property in Changing)
                if (look[property] is string text && !text.Contains('$')) look.Values[property] = mark;
                else if (look[property] is string[] all) look.Values[property] = Array.ConvertAll(all, _ => mark);
            foreach (var child in look.Children) child.MarkExamples(mark);
        }
    }
}

/// <summary>The values of an element, which may be parameters of the piece around it, such as "$icon".</summary>
internal sealed record ElementLook(string Kind, Dictionary<string, object?> Values, ElementPlan[] Children)
{
    public object? this[string property] => Values.GetValueOrDefault(property);
}
