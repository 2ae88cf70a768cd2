using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>
/// Builds the screens and pieces of screens.json. They are templates: "Screens/17-settings", "Screens/17-settings/SettingsPopupElement" for
/// one element of it, and "Pieces/slot".
/// </summary>
public sealed class ScreenLibrary
{
    private readonly TemplateLibrary _templates;
    private readonly ScreenFile _file;
    private readonly Action<SceneObject, string>? _buttonMade;

    /// <param name="buttonMade">Told of each button and the sound that a press on it makes.</param>
    public ScreenLibrary(
        string file, ArtLibrary art, ITextSource texts, TemplateLibrary templates, Action<SceneObject, string>? buttonMade = null)
    {
        (_templates, _file, _buttonMade) = (templates, ScreenFile.Read(file), buttonMade);
        Kit = new(art, texts, _file.Styles);
        foreach (var (name, plan) in _file.Pieces) templates.Add("Pieces/" + name, made => Build(made, plan));
        foreach (var (name, plan) in _file.Screens) AddScreen("Screens/" + name, plan);
    }

    public ElementKit Kit { get; }

    /// <summary>The names of all screens.</summary>
    public IEnumerable<string> Screens => _file.Screens.Keys;

    private void AddScreen(string path, PiecePlan plan)
    {
        _templates.Add(path, made => Build(made, plan));
        foreach (var element in plan.Elements) _templates.Add($"{path}/{element.Name}", made => BuildAlone(made, plan, element));
    }

    private void Build(SceneObject made, PiecePlan plan)
    {
        var element = made.Add(new Element { Place = new(0, 0, plan.Size.X, plan.Size.Y) });
        if (plan.Scales) element.Drawn = plan.Size;
        if (plan.Size == _file.Canvas) element.Fill();
        var piece = made.Add(new Piece(plan));
        if (plan.Press is { } sound) AddButton(made, sound);
        BuildAll(made, piece, plan.Elements, new(0, 0, plan.Size.X, plan.Size.Y));
    }

    private void BuildAlone(SceneObject made, PiecePlan plan, ElementPlan element)
    {
        made.Add<Element>().Fill();
        BuildAll(made, made.Add(new Piece(plan)), [element], new(0, 0, plan.Size.X, plan.Size.Y));
    }

    private void BuildAll(SceneObject parent, Piece piece, ElementPlan[] plans, Rect space)
    {
        foreach (var plan in plans)
        {
            var look = piece.Choose(plan) ?? plan.Looks[0];
            var made = Make(parent, plan.Name, look);
            if (look["rect"] is not float[] rect) throw new FormatException($"{made} has no rect.");
            piece.Add(plan, made.Get<Element>(), space);
            if (look["press"] is string sound) AddButton(made, sound);
            BuildAll(made, piece, look.Children, new(rect[0], rect[1], rect[2], rect[3]));
        }
    }

    private SceneObject Make(SceneObject parent, string name, ElementLook look)
    {
        if (!_file.Pieces.TryGetValue(look.Kind, out var piece))
        {
            var plain = parent.AddChild(name);
            plain.Add(MakeElement(look));
            return plain;
        }
        var made = parent.Create(piece.Template is { } template && _templates.Has(template) ? template : "Pieces/" + look.Kind);
        made.Name = name;
        return made;
    }

    private Element MakeElement(ElementLook look) => look.Kind switch
    {
        "group" => new Element(),
        "image" => new Picture(Kit),
        "panel" => new Panel(Kit),
        "fill" => new Shade(Kit),
        "text" => new Label(Kit),
        "bar" => new Bar(Kit),
        "pie" => new Pie(Kit),
        "mask" => new Mask(),
        "scroll" => new ScrollArea(Kit),
        "art" => new Artwork(Kit),
        "list" or "grid" => new Listing(Kit, look.Kind == "grid"),
        _ => throw new FormatException($"There is no piece {look.Kind}."),
    };

    private void AddButton(SceneObject made, string sound)
    {
        made.Add<Button>();
        _buttonMade?.Invoke(made, sound);
    }
}
