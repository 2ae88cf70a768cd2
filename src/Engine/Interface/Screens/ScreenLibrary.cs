using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>
/// Builds the screens and pieces of screens.json. They are templates: "Screens/17-settings", "Screens/17-settings/SettingsPopupElement" for
/// one element of it, and "Pieces/slot".
/// </summary>
public sealed class ScreenLibrary
{
    // Beyond 21:9 the sides would be too far apart.
    private const float MostWidth = 1680;

    private readonly TemplateLibrary _templates;
    private readonly ScreenFile _file;
    private readonly Action<Element, string?, bool>? _made;

    /// <param name="made">Told of each element, of the sound of a press on it if it can be pressed, and whether that leads to a screen.</param>
    public ScreenLibrary(
        string file, ArtLibrary art, ITextSource texts, TemplateLibrary templates, Action<Element, string?, bool>? made = null)
    {
        (_templates, _file, _made) = (templates, ScreenFile.Read(file), made);
        Kit = new(art, texts, _file.Styles);
        foreach (var (name, plan) in _file.Pieces) templates.Add("Pieces/" + name, made => Build(made, plan));
        foreach (var (name, plan) in _file.Screens) AddScreen("Screens/" + name, plan);
    }

    public ElementKit Kit { get; }

    /// <summary>The names of all screens.</summary>
    public IEnumerable<string> Screens => _file.Screens.Keys;

    /// <summary>The screen that stays visible below another.</summary>
    public string? ScreenBelow(string name) => _file.Screens[name].Over;

    /// <summary>
    /// Puts a mark wherever a screen that is made from now on gives only an example of what the code writes there. A test that finds it on an
    /// open screen has found what nobody writes.
    /// </summary>
    public void MarkExamples(string mark)
    {
        foreach (var screen in _file.Screens.Values)
            foreach (var element in screen.Elements) element.MarkExamples(mark);
    }

    private void AddScreen(string path, PiecePlan plan)
    {
        _templates.Add(path, made => Build(made, plan));
        foreach (var element in plan.Elements) _templates.Add($"{path}/{element.Name}", made => BuildAlone(made, plan, element));
    }

    private void Build(SceneObject made, PiecePlan plan)
    {
        var element = made.Add(MakeElement(plan.Kind));
        element.Place = new(0, 0, plan.Size.X, plan.Size.Y);
        if (plan.Scales) element.Drawn = plan.Size;
        if (plan.Size == _file.Canvas) FillScreen(element);
        var piece = made.Add(new Piece(plan));
        Finish(element, plan.Press, plan.Role);
        BuildAll(made, piece, plan.Elements, new(0, 0, plan.Size.X, plan.Size.Y));
    }

    /// <summary>Builds one element of a screen. A window keeps its size and its distance to the middle.</summary>
    private void BuildAlone(SceneObject made, PiecePlan plan, ElementPlan element)
    {
        var root = made.Add<Element>();
        var (whole, look) = (new Rect(0, 0, plan.Size.X, plan.Size.Y), element.Looks[0]);
        if (look["anchor"] is "center middle" && look["rect"] is float[] rect)
        {
            var place = new Rect(rect[0], rect[1], rect[2], rect[3]);
            made.LocalPosition = place.Centre - whole.Centre;
            (root.Place, root.Space, root.Anchor) = (place with { X = 0, Y = 0 }, new(rect[2], rect[3]), new(Side.Middle, Side.Middle));
            whole = place;
        }
        else FillScreen(root);
        BuildAll(made, made.Add(new Piece(plan)), [element], whole);
    }

    private static void FillScreen(Element element)
    {
        element.Fill();
        element.MostWidth = MostWidth;
    }

    private void BuildAll(SceneObject parent, Piece piece, ElementPlan[] plans, Rect space)
    {
        foreach (var plan in plans)
        {
            var look = plan.Looks[0];
            var made = Make(parent, plan.Name, look);
            if (look["rect"] is not float[] rect) throw new FormatException($"{made} has no rect.");
            piece.Add(plan, made.Get<Element>(), space);
            Finish(made.Get<Element>(), look["press"] as string, ScreenFile.RoleOf(look["role"]), look["opens"] is not null);
            BuildAll(made, piece, look.Children, new(rect[0], rect[1], rect[2], rect[3]));
        }
    }

    private SceneObject Make(SceneObject parent, string name, ElementLook look)
    {
        if (!_file.Pieces.TryGetValue(look.Kind, out var piece))
        {
            var plain = parent.AddChild(name);
            plain.Add(MakeElement(look.Kind));
            return plain;
        }
        var made = parent.Create(piece.Template is { } template && _templates.Has(template) ? template : "Pieces/" + look.Kind);
        made.Name = name;
        return made;
    }

    private Element MakeElement(string kind) => kind switch
    {
        "group" => new Element(),
        "image" => new Picture(Kit),
        "panel" => new Panel(Kit),
        "fill" => new Shade(Kit),
        "text" => new Label(Kit),
        "bar" => new Bar(Kit),
        "pie" => new Pie(Kit),
        "figure" => new LivingFigure(Kit),
        "mask" => new Mask(),
        "spotlight" => new Spotlight(Kit) { MostWidth = float.MaxValue },   // what stands on it points at places of the canvas
        "column" => new Stack(StackWay.Column),
        "row" => new Stack(StackWay.Row),
        "stackedGrid" => new Stack(StackWay.Grid),
        "scroll" => new ScrollArea(Kit),
        "art" => new Artwork(Kit),
        "scene" => new LivingScene(Kit),
        "list" or "grid" => new Listing(Kit, kind == "grid"),
        _ => throw new FormatException($"There is no piece {kind}."),
    };

    private void Finish(Element element, string? press, ButtonRole role, bool opens = false)
    {
        if (press is not null) element.SceneObject.Add<Button>();
        if (role != ButtonRole.None) element.SceneObject.Get<Button>().Role = role;
        _made?.Invoke(element, press, opens);
    }
}
