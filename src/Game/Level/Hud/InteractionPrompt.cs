using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Interactions;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Says what the hero stands at, and on the thing itself how he uses it. Neither he nor the thing is covered.</summary>
internal sealed class InteractionPrompt : SceneComponent
{
    private const float Margin = 8, PromptWidth = 152, PricedWidth = 250, NoteHeight = 22;

    /// <summary>How far below its thing the prompt hangs for whoever stands behind that, in units of the world.</summary>
    private const float Below = .8f;

    /// <summary>Where the panel stands: beside the hero, who is always in the middle, or above him if it has but one sentence.</summary>
    private static readonly Rect Beside = new(852, 178, 330, 136), AtTop = new(475, 72, 330, 92);

    [Inject] private readonly ICurrentInteractiveObjectContainer _interactions = null!;
    [Inject] private readonly ICharactersContainer _characters = null!;

    private InteractionArea? _usable;
    private Vector2? _place;   // known only once the thing has been drawn
    private Piece _panel = null!;
    private Piece _prompt = null!;

    /// <summary>On a touch screen there is none, and no need of words but for a price.</summary>
    private bool HasKey => (_prompt["key"] ?? _prompt["sign"]) is not null;

    public static void AddTo(SceneObject screen)
    {
        var panel = screen.Create("Pieces/infoPanel");
        panel.Get<Element>().Space = new(1280, 720);
        screen.Add(new InteractionPrompt { _panel = panel.Get<Piece>(), _prompt = MakePrompt(screen) });
    }

    protected override void OnCreated() => _interactions.CurrentRx.Subscribe(Present).AddTo(this);

    protected override void LateUpdate()
    {
        if (_usable is null) return;
        _prompt.SceneObject.Get<Element>().Alpha = _place is null ? 0 : 1;
        if (_place is { } place) PutAt(_prompt, place);
    }

    protected override void Draw(Stage stage)
    {
        if (_usable is not { IsDestroyed: false } usable) return;
        var (thing, height) = (usable.SceneObject.Position, _prompt.SceneObject.Get<Element>().Place.Height);
        var isBehind = _characters.HeroRx.CurrentValue?.Position.Y > thing.Y;
        _place = isBehind ? stage.ToCanvas(thing - new Vector2(0, Below)) : stage.ToCanvas(thing + usable.Above) - new Vector2(0, height);
    }

    private void Present(InteractionArea? usable)
    {
        (_usable, _place) = (usable, null);
        _panel.SceneObject.IsActive = (usable?.Subject ?? usable?.Text) is not null;
        _prompt.SceneObject.IsActive = usable?.Verb is not null && (HasKey || usable.Terms is not null);
        if (usable is null) return;
        _prompt.Set("text", usable.Verb).Set("args", usable.Terms);
        var element = _prompt.SceneObject.Get<Element>();
        element.Place = element.Place with { Width = usable.Terms is null ? PromptWidth : PricedWidth };
        Tell(usable);
    }

    private void Tell(InteractionArea usable)
    {
        var (subject, panel) = (usable.Subject, _panel.SceneObject.Get<Element>());
        _panel.Set("text", subject is null ? null : subject + ".name").Set("detail", subject is null ? usable.Text : subject + ".description")
            .Set("icon", usable.Icon).Set("note", usable.Note);
        (panel.Place, panel.Anchor) = subject is null ? (AtTop, new(Side.Middle, Side.Near))
            : (Beside with { Height = Beside.Height + (usable.Note is null ? 0 : NoteHeight) }, new Anchor(Side.Middle, Side.Middle));
    }

    /// <summary>With the same key as the button.</summary>
    private static Piece MakePrompt(SceneObject screen)
    {
        var button = screen.FindChild("InteractButton")!.Get<Piece>();
        return screen.Create("Pieces/prompt").Get<Piece>().Set("key", button["key"]).Set("sign", button["sign"]);
    }

    /// <summary>Puts the middle of its upper edge there, or as near as the screen allows.</summary>
    private static void PutAt(Piece piece, Vector2 place)
    {
        var element = piece.SceneObject.Get<Element>();
        var (canvas, size) = (piece.SceneObject.GetAbove<Canvas>().Size, new Vector2(element.Place.Width, element.Place.Height));
        var corner = Vector2.Clamp(place - new Vector2(size.X / 2, 0), new(Margin), canvas - size - new Vector2(Margin));
        // Counted from the middle, since the controls of a fight do not reach the sides of a very wide window.
        (element.Place, element.Space, element.Anchor) = (new(corner.X, corner.Y, size.X, size.Y), canvas, new(Side.Middle, Side.Near));
    }
}
