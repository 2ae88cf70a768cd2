using Brevane.Engine.Composition;
using Brevane.Engine.Input;

namespace Brevane.Engine.Interface;

/// <summary>A line of text that the player writes after a press on it, until Enter or a press elsewhere.</summary>
public sealed class TextInput : Control
{
    private const int BlinkSteps = 30;

    [Inject] private readonly InputDevices _devices = null!;

    private Label _label = null!;
    private int _step;
    private bool _isChosen;

    /// <summary>Told of the text when the player has finished.</summary>
    public event Action<string>? Edited;

    public string Text
    {
        get;
        set
        {
            field = value;
            _label?.Write(value);
        }
    } = "";

    public bool IsEdited { get; private set; }

    public int MostLetters { get; set; } = 60;

    public void EndEdit()
    {
        if (!IsEdited) return;
        IsEdited = false;
        _label.Write(Text);
        Edited?.Invoke(Text);
    }

    protected override void OnCreated()
    {
        _label = SceneObject.GetBelow<Label>();
        _label.Write(Text);
    }

    protected override void OnDisabled() => EndEdit();

    protected internal override void OnReleased(in PointerHold hold, bool inside) => IsEdited |= inside && IsInteractable;

    protected internal override void Choose() => _isChosen = true;

    protected override void Update()
    {
        if (!IsEdited)
        {
            (IsEdited, _isChosen) = (_isChosen, false);   // from the next step on: the Enter that chose it must not end it
            return;
        }
        for (var index = 0; index < _devices.Keyboard.Typed.Count; index++)
            if (Text.Length < MostLetters) Text += _devices.Keyboard.Typed[index];
        if (_devices.Keyboard.WasPressed(Key.Backspace) && Text.Length > 0) Text = Text[..^1];
        if (++_step % BlinkSteps == 0) _label.Write(_step / BlinkSteps % 2 == 0 ? Text : Text + "|");
        var isElsewhere = _devices.Mouse[MouseButton.Left].WasPressed && !Reach(Element.Frame).Contains(SceneObject.GetAbove<Canvas>().ToCanvas(_devices.Mouse.Position));
        if (isElsewhere || _devices.Keyboard.WasPressed(Key.Enter) || _devices.Keyboard.WasPressed(Key.Escape)) EndEdit();
    }
}
