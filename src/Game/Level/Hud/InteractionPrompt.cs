using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Interactions;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Says over a thing of the level what it is, and how the hero uses it.</summary>
internal sealed class InteractionPrompt : SceneComponent
{
    private const float Margin = 8, Overlap = 10, PromptWidth = 152, PricedWidth = 250, NoteHeight = 22, PlainHeight = 92;

    private static readonly Vector2 PanelSize = new(330, 136);

    [Inject] private readonly ICurrentInteractiveObjectContainer _interactions = null!;

    private InteractionArea? _usable;
    private Vector2? _place;   // known only once the thing has been drawn
    private Piece _panel = null!;
    private Element _goals = null!;
    private Piece? _prompt;

    public static void AddTo(SceneObject screen)
    {
        var panel = screen.Create("Pieces/infoPanel");
        panel.Get<Element>().Place = new(0, 0, PanelSize.X, PanelSize.Y);
        screen.Add(new InteractionPrompt
        {
            _panel = panel.Get<Piece>(), _prompt = MakePrompt(screen), _goals = screen.FindChild("goalsPanel")!.Get<Element>(),
        });
    }

    protected override void OnCreated() => _interactions.CurrentRx.Subscribe(Present).AddTo(this);

    protected override void LateUpdate()
    {
        if (_usable is null) return;
        _panel.SceneObject.Get<Element>().Alpha = _place is null ? 0 : 1;
        if (_prompt is not null) _prompt.SceneObject.Get<Element>().Alpha = _place is null ? 0 : 1;
        if (_place is not { } place) return;
        if (_prompt is not { SceneObject.IsActive: true }) PutOver(_panel, place);
        else
        {
            // The prompt stands on the thing, and the panel on the prompt.
            var step = new Vector2(0, _prompt.SceneObject.Get<Element>().Place.Height - Overlap);
            PutOver(_prompt, _panel.SceneObject.IsActive ? PutOver(_panel, place - step) + step : place);
        }
        _goals.Alpha = CoversGoals() ? 0 : 1;
    }

    protected override void Draw(Stage stage)
    {
        if (_usable is { IsDestroyed: false } usable) _place = stage.ToCanvas(usable.SceneObject.Position + usable.Above);
    }

    private void Present(InteractionArea? usable)
    {
        (_usable, _place) = (usable, null);
        _goals.Alpha = 1;
        _panel.SceneObject.IsActive = (usable?.Subject ?? usable?.Text) is not null;
        if (_prompt is not null) _prompt.SceneObject.IsActive = usable?.Verb is not null;
        if (usable is null) return;
        if (_prompt is not null)
        {
            _prompt.Set("text", usable.Verb).Set("args", usable.Terms);
            var element = _prompt.SceneObject.Get<Element>();
            element.Place = element.Place with { Width = usable.Terms is null ? PromptWidth : PricedWidth };
        }
        Tell(usable);
    }

    private void Tell(InteractionArea usable)
    {
        var (subject, panel) = (usable.Subject, _panel.SceneObject.Get<Element>());
        _panel.Set("text", subject is null ? null : subject + ".name").Set("detail", usable.Text ?? (subject is null ? null : subject + ".description"))
            .Set("icon", usable.Icon).Set("note", usable.Note);
        panel.Place = panel.Place with { Height = subject is null ? PlainHeight : PanelSize.Y + (usable.Note is null && usable.Text is null ? 0 : NoteHeight) };
    }

    /// <summary>Near the upper edge the panel takes the place of the goals, whose ends would look out from behind it.</summary>
    private bool CoversGoals()
    {
        var (panel, goals) = (_panel.SceneObject.Get<Element>().Place, _goals.Frame.OnCanvas);
        return _panel.SceneObject.IsActive && panel.X < goals.Right && panel.Right > goals.X && panel.Y < goals.Bottom;
    }

    /// <summary>With the same key as the button. On a touch screen there is none, and no need of words.</summary>
    private static Piece? MakePrompt(SceneObject screen)
    {
        var button = screen.FindChild("InteractButton")!.Get<Piece>();
        if (button["key"] is null && button["sign"] is null) return null;
        return screen.Create("Pieces/prompt").Get<Piece>().Set("key", button["key"]).Set("sign", button["sign"]);
    }

    /// <summary>Puts the middle of its lower edge there, or as near as the screen allows, and gives where that is.</summary>
    private static Vector2 PutOver(Piece piece, Vector2 place)
    {
        var element = piece.SceneObject.Get<Element>();
        var (canvas, size) = (piece.SceneObject.GetAbove<Canvas>().Size, new Vector2(element.Place.Width, element.Place.Height));
        var corner = Vector2.Clamp(place - size with { X = size.X / 2 }, new(Margin), canvas - size - new Vector2(Margin));
        (element.Place, element.Anchor) = (new(corner.X, corner.Y, size.X, size.Y), default);
        return corner + size with { X = size.X / 2 };
    }
}
