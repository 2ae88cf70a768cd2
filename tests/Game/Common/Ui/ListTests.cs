/*
 * Fills the list of the breakdown screen with sixty clickable entries and checks its columns,
 * dragging and wheel. The entries share the counter _clicks, which tells that one was pressed but
 * not which. The constructor draws once after adding them, before a test reads any position.
 */
using System.Numerics;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Tests.Ui;

public sealed class ListTests : IDisposable
{
    private readonly OpenScreen _screen = new("Screens/06-breakdown");
    private readonly Listing _list;
    private int _clicks;

    public ListTests()
    {
        _list = _screen.Find<Listing>("_content");
        for (var count = 0; count < 60; count++) _list.Add().SceneObject.Get<Button>().Clicked += () => _clicks++;
        _screen.Draw();
    }

    private Vector2 Middle => _list.Frame.OnCanvas.Centre;

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void A_list_has_as_many_columns_as_there_is_room_for()
    {
        // Entries of one row share their upper edge, so grouping by it gives the rows: 60 entries
        // make seven rows of 8 and one of 4.
        var rows = _list.SceneObject.Children.GroupBy(child => child.Get<Element>().Frame.Corner.Y).Select(row => row.Count());
        Assert.Equal([8, 8, 8, 8, 8, 8, 8, 4], rows);
    }

    [Fact]
    public void A_drag_scrolls_and_presses_nothing_while_a_tap_does()
    {
        _screen.Press(Middle, to: Middle - new Vector2(0, 80));
        _screen.Game.Run(.5);
        Assert.True(_list.Scrolled.Y >= 80);
        Assert.Equal(0, _clicks);
        _screen.Press(_list.SceneObject.Children[59].Get<Element>().Frame.OnCanvas.Centre);
        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void The_wheel_scrolls_down_to_the_end_and_no_further()
    {
        _screen.Game.Point(Middle);
        for (var notch = 0; notch < 20; notch++)
        {
            _screen.Game.Input.Mouse.Scroll(new(0, -1));
            _screen.Game.Step();
        }
        _screen.Game.Run(1);
        Assert.Equal(_list.Rest, _list.Scrolled);
        // Shows that there was a real way to scroll; with a Rest of zero the comparison above
        // would prove nothing.
        Assert.True(_list.Rest.Y > 200);
    }
}
