using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;

namespace Brevane.Tarnwick.Ui;

/// <summary>Tells what a thing is for as long as the mouse, a finger or the focus is on it.</summary>
internal sealed class NameTag : SceneComponent
{
    private const float Margin = 8, Height = 40, LeastWidth = 110, MostWidth = 340, Edges = 36, Letter = 10;

    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;

    private Canvas _canvas = null!;
    private SceneObject? _tag;

    /// <summary>The key of its name.</summary>
    public required string Key { get; set; }

    protected override void OnCreated()
    {
        _canvas = Scene.Get<Canvas>();
        (SceneObject.Find<Control>() ?? SceneObject.Add<Caption>()).Tells = true;
    }

    protected override void LateUpdate()
    {
        // A lesson that points at it says what it is.
        if (_canvas.Spotlight is not null || !(_canvas.IsFocusShown ? _canvas.Chosen?.SceneObject == SceneObject : IsPointedAt()))
        {
            Hide();
            return;
        }
        _tag ??= Make(_texts.Get(Key));
        Put(_tag.Get<Element>());   // in each frame, since a list may still scroll to it
    }

    protected override void OnDisabled() => Hide();

    private bool IsPointedAt()
    {
        if (_devices.LastUsed.Value == DeviceKind.MouseAndKeys) return IsAt(_devices.Mouse.Position);
        for (var index = 0; index < _devices.Touch.Touches.Count; index++)
            if (IsAt(_devices.Touch.Touches[index].Position)) return true;
        return false;
    }

    /// <summary>It may lie below a window, or be scrolled away.</summary>
    private bool IsAt(Vector2 pixel)
    {
        var point = _canvas.ToCanvas(pixel);
        return _canvas.IsSeenAt(SceneObject.Get<Element>(), point) && (SceneObject.Get<Control>() is Caption || _canvas.ControlAt(point)?.SceneObject == SceneObject);
    }

    private SceneObject Make(string name)
    {
        var tag = Scene.Root.TopLayer().Create("Pieces/nameTag");
        tag.Get<Piece>().Set("value", name);
        tag.Get<Element>().Place = new(0, 0, Math.Clamp(Edges + Letter * name.Length, LeastWidth, MostWidth), Height);
        return tag;
    }

    private void Put(Element tag)
    {
        var (place, width) = (SceneObject.Get<Element>().Frame.OnCanvas, tag.Place.Width);
        tag.Place = tag.Place with
        {
            X = Math.Clamp(place.Centre.X - width / 2, Margin, _canvas.Size.X - width - Margin),
            Y = MathF.Max(Margin, place.Y - Height - Margin),
        };
    }

    private void Hide()
    {
        _tag?.Destroy();
        _tag = null;
    }
}
