/*
 * Turns the mouse and each finger into holds, once per step of the canvas. A press looks up the
 * element under it and keeps its control together with the nearest list that can scroll. Later
 * moves go to that control, wherever the pointer is, until the list starts to be pulled and takes
 * over for good. Letting go ends the hold, with a release for the control or a last push for the
 * list.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>Hands mouse and fingers to the controls that they press, or to the list that they pull.</summary>
internal sealed class PointerHands(Canvas canvas, InputDevices devices)
{
    private const float PullBegins = 10, Fling = 6;

    private readonly List<Held> _held = [];
    private Control? _pointedAt;

    /// <summary>Whether the mouse's button was pressed on something of the interface.</summary>
    public bool HoldsMouse { get; private set; }

    public void Update()
    {
        var (mouse, button) = (devices.Mouse, devices.Mouse[MouseButton.Left]);
        Follow(PointerHold.Mouse, mouse.Position, button.WasPressed, !button.IsDown);
        // After a touch or a pad the mouse points at nothing, so no control stays lit under a
        // resting pointer.
        PointAt(devices.LastUsed.Value == DeviceKind.MouseAndKeys ? canvas.ControlAt(canvas.ToCanvas(mouse.Position)) : null);
        for (var index = 0; index < devices.Touch.Touches.Count; index++)
        {
            var touch = devices.Touch.Touches[index];
            Follow(touch.Finger, touch.Position, touch.Phase == TouchPhase.Began, touch.Phase == TouchPhase.Ended);
        }
        if (mouse.Wheel != default && canvas.Hit(canvas.ToCanvas(mouse.Position)) is { } under) ListAround(under)?.Turn(mouse.Wheel);
    }

    private void PointAt(Control? control)
    {
        if (control == _pointedAt) return;
        if (_pointedAt is not null) _pointedAt.IsPointedAt = false;
        if (control is not null) control.IsPointedAt = true;
        _pointedAt = control;
    }

    private void Follow(int id, Vector2 pixel, bool isNew, bool isOver)
    {
        var place = canvas.ToCanvas(pixel);
        if (isNew) Press(new(id, place, place));
        var index = _held.Count - 1;
        while (index >= 0 && _held[index].Hold.Id != id) index--;
        // A press that was refused or met nothing left no hold, so its moves and its end are
        // dropped here.
        if (index < 0) return;
        if (place != _held[index].Hold.Position) _held[index] = Drag(_held[index], place);
        if (!isOver) return;
        var held = _held[index];
        _held.RemoveAt(index);
        // The list runs on by six times the last move: 5 units give 30.
        if (held.IsPulled) held.List!.Pull(held.Pace * Fling, atOnce: false);
        else held.Control?.OnReleased(held.Hold, canvas.Hit(place) == held.Control.Element);
    }

    private void Press(in PointerHold hold)
    {
        var element = canvas.Hit(hold.Position);
        // Set before a hasty press is turned away, so that the world does not get that press
        // either.
        if (hold.Id == PointerHold.Mouse) HoldsMouse = element is not null;
        if (element is null || canvas.IsHasty) return;
        var held = new Held(hold, element.SceneObject.Find<Control>(), ListAround(element));
        if (held is { Control: null, List: null }) return;
        if (held.Control is { } control && _held.Exists(other => other.Control == control)) return;   // a second finger on it
        _held.Add(held);
        held.Control?.OnPressed(hold);
    }

    private static Held Drag(Held held, Vector2 place)
    {
        var way = place - held.Hold.Position;
        held = held with { Hold = held.Hold with { Position = place }, Pace = way };
        // Measured from where the press began, so that slow, small moves add up to a pull.
        if (!held.IsPulled && held.List?.CanPull(place - held.Hold.Start, PullBegins) == true)
        {
            // The control is let go as if outside, so a button that was dragged along with its
            // list does not click.
            held.Control?.OnReleased(held.Hold, inside: false);
            held = held with { IsPulled = true };
        }
        if (held.IsPulled) held.List!.Pull(way, atOnce: true);
        else held.Control?.OnDragged(held.Hold);
        return held;
    }

    private static ScrollArea? ListAround(Element element)
    {
        // A list that cannot scroll or has no rest is passed over for one further out.
        for (SceneObject? above = element.SceneObject; above is not null; above = above.Parent)
            if (above.Find<ScrollArea>() is { CanScroll: true } list && list.Rest != Vector2.Zero) return list;
        return null;
    }

    private readonly record struct Held(PointerHold Hold, Control? Control, ScrollArea? List, Vector2 Pace = default, bool IsPulled = false);
}
