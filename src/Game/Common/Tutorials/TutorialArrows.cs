using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>The arrows that swing beside what a lesson is about.</summary>
/// <param name="layer">They point at places of the canvas, so it has to cover all of that.</param>
internal sealed class TutorialArrows(SceneObject layer)
{
    private const float Size = 56, Gap = 8, Swing = 12, SwingSeconds = .5f;

    /// <summary>Inner ones point from within a place that takes all the room beside it.</summary>
    private static readonly (TutorialArrowSide Side, Vector2 Outwards, float Turn, bool IsInner)[] Sides =
    [
        (TutorialArrowSide.Top, -Vector2.UnitY, 90, false), (TutorialArrowSide.Bottom, Vector2.UnitY, -90, false),
        (TutorialArrowSide.Left, -Vector2.UnitX, 0, false), (TutorialArrowSide.Right, Vector2.UnitX, 180, false),
        (TutorialArrowSide.LeftInner, -Vector2.UnitX, 180, true), (TutorialArrowSide.RightInner, Vector2.UnitX, 0, true),
    ];

    private readonly List<Piece> _arrows = [];

    /// <summary>How far the arrow at a side reaches from its place; 0 without one.</summary>
    public static float ReachOf(IReadOnlyList<TutorialArrowSide> wanted, Vector2 outwards)
    {
        foreach (var side in Sides)
            if (!side.IsInner && side.Outwards == outwards && wanted.Contains(side.Side)) return Gap + Size + Swing;
        return 0;
    }

    /// <param name="age">Seconds since they came.</param>
    public void Present(IReadOnlyList<Rect> places, IReadOnlyList<TutorialArrowSide> wanted, float age)
    {
        var (count, swing) = (0, Swing * (.5f + .5f * MathF.Sin(age / SwingSeconds * MathF.PI)));
        for (var index = 0; index < places.Count; index++)
            foreach (var (side, outwards, turn, isInner) in Sides)
            {
                if (!wanted.Contains(side)) continue;
                var away = new Vector2(places[index].Width, places[index].Height) / 2 + new Vector2(isInner ? -Gap - Size / 2 - swing : Gap + Size / 2 + swing);
                var arrow = ArrowAt(count++).Set("turn", turn).SceneObject;
                arrow.IsActive = true;
                (arrow.Get<Element>().Place, arrow.Get<Element>().Anchor) = (Rect.Around(places[index].Centre + outwards * away, Size, Size), default);
            }
        for (; count < _arrows.Count; count++) _arrows[count].SceneObject.IsActive = false;
    }

    private Piece ArrowAt(int index)
    {
        if (index == _arrows.Count) _arrows.Add(layer.Create("Pieces/lessonArrow").Get<Piece>());
        return _arrows[index];
    }
}
