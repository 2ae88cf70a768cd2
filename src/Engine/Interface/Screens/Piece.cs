using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>Elements that belong together as screens.json has them, with parameters and states that can change.</summary>
public sealed class Piece : SceneComponent
{
    private const string Whole = "*";

    // A flag is often set in every frame.
    private static readonly object Yes = true;

    private readonly PiecePlan _plan;
    private readonly Dictionary<string, object?> _parameters;
    private readonly List<Part> _parts = [];
    private readonly List<string> _states = [];

    internal Piece(PiecePlan plan) => (_plan, _parameters) = (plan, new(plan.Parameters));

    /// <summary>Gives one of its parameters a value: a text, a number, a flag or none.</summary>
    public Piece Set(string parameter, object? value)
    {
        value = value is int number ? (float)number : value is false ? null : value;
        if (!_parameters.TryGetValue(parameter, out var old)) throw new KeyNotFoundException($"{this} has no parameter {parameter}.");
        if (Equals(old, value)) return this;
        _parameters[parameter] = value;
        foreach (var part in _parts)
            if (Choose(part.Plan) != part.Look) Apply(part);
            else if (part.Look is { } look)
                foreach (var (property, raw) in look.Values)
                    if (raw is string text && IsMeant(text, parameter)) Refresh(part, property);
        return this;
    }

    public Piece Set(string parameter, bool value) => Set(parameter, value ? Yes : null);

    /// <summary>The value of a parameter.</summary>
    public object? this[string parameter] => _parameters[parameter];

    public bool Is(string state) => _states.Contains(state);

    public Piece SetState(string state, bool isOn = true)
    {
        if (isOn == Is(state)) return this;
        if (isOn) _states.Add(state);
        else _states.Remove(state);
        if (!_plan.States.TryGetValue(state, out var changes)) return this;
        if (changes.TryGetValue(Whole, out var own))
            foreach (var (property, value) in own) SceneObject.Get<Element>().Take(property, isOn ? value : null);
        foreach (var part in _parts)
            if (changes.TryGetValue(part.Plan.Name, out var values))
                foreach (var property in values.Keys) Refresh(part, property);
        return this;
    }

    internal void Add(ElementPlan plan, Element element, Rect space)
    {
        var part = new Part(plan, element, space);
        _parts.Add(part);
        Apply(part);
    }

    internal ElementLook? Choose(ElementPlan plan)
    {
        foreach (var look in plan.Looks)   // each time a parameter changes, and some do in every frame
            if (IsSet(look["when"], true) && IsSet(look["unless"], false)) return look;
        return null;
    }

    private bool IsSet(object? condition, bool expected) => condition is not string text || Resolve(text) is not null == expected;

    private void Apply(Part part)
    {
        part.Look = Choose(part.Plan);
        if (part.Plan.Looks.Any(look => look.Values.ContainsKey("style"))) Refresh(part, "style");
        foreach (var property in part.Plan.Looks.SelectMany(look => look.Values.Keys).Append("hidden").Distinct())
            if (property is not ("when" or "unless" or "style")) Refresh(part, property);
    }

    private void Refresh(Part part, string property)
    {
        var value = ValueOf(part, property);
        var element = part.Element;
        if (property == "hidden") element.SceneObject.IsActive = part.Look is not null && value is not true;
        else if (property == "rect") part.Put(value as float[] ?? throw new FormatException($"{element} has no place."));
        else if (element.SceneObject.Find<Piece>() is { } piece && piece != this) piece.Take(element, property, value);
        else element.Take(property, value);
    }

    /// <summary>Takes a value that the piece around it gives.</summary>
    private void Take(Element element, string property, object? value)
    {
        if (_parameters.ContainsKey(property)) Set(property, value ?? _plan.Parameters[property]);
        else if (property != "state") element.Take(property, value);
        else
            foreach (var state in _plan.States.Keys) SetState(state, value is string one ? one == state : value is string[] all && all.Contains(state));
    }

    private object? ValueOf(Part part, string property)
    {
        for (var index = _states.Count - 1; index >= 0; index--)
            if (_plan.States.TryGetValue(_states[index], out var changes) && changes.TryGetValue(part.Plan.Name, out var values) &&
                values.TryGetValue(property, out var changed)) return changed;
        var value = (part.Look ?? part.Plan.Looks[0])[property];
        return value is string text ? Resolve(text) : value;
    }

    private object? Resolve(string text)
    {
        if (IsParameter(text)) return _parameters.GetAlternateLookup<ReadOnlySpan<char>>()[text.AsSpan(1)];
        for (var from = text.IndexOf("${"); from >= 0; from = text.IndexOf("${"))
        {
            var to = text.IndexOf('}', from);
            if (_parameters[text[(from + 2)..to]] is not { } value) return null;
            text = $"{text[..from]}{value}{text[(to + 1)..]}";
        }
        return text;
    }

    private static bool IsParameter(string text) => text.StartsWith('$') && !text.StartsWith("${", StringComparison.Ordinal);

    private static bool IsMeant(string text, string parameter) =>
        IsParameter(text) ? text.AsSpan(1).SequenceEqual(parameter) : text.Contains("${") && text.Contains("${" + parameter + "}");

    private sealed class Part(ElementPlan plan, Element element, Rect space)
    {
        public ElementPlan Plan => plan;

        public Element Element => element;

        public ElementLook? Look { get; set; }

        public void Put(float[] rect)
        {
            element.Place = new(rect[0] - space.X, rect[1] - space.Y, rect[2], rect[3]);
            element.Space = new(space.Width, space.Height);
        }
    }
}
