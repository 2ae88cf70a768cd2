/*
 * Checks how a picture is cut into pieces and how an exploded object sheds them over time. The
 * first test works on FragmentGenerator alone; the second runs the game and follows the Fragments
 * list and the callback.
 */
using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Breaking;

public sealed class ExplodableTests : IDisposable
{
    private readonly GameHost _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(30)]
    public void The_pieces_make_up_the_whole(int count)
    {
        var pieces = FragmentGenerator.Cut(new(-50, -100, 100, 120), count, new Random(3));
        Assert.Equal(count, pieces.Count);
        Assert.Equal(12000, pieces.Sum(AreaOf), 1f);
    }

    [Fact]
    public void The_foot_stays_and_the_rest_is_gone_after_a_third_of_a_second()
    {
        var (box, told) = (_game.Scene.Root.AddChild("Box"), 0);
        var whole = box.Add(new SpriteRenderer { Picture = "props/Box_1" });
        var explodable = box.Add<Explodable>();
        explodable.Explode(() => told++);
        // The second call must not count: told has to be 1 at the end, not 2.
        explodable.Explode(() => told++);   // broken already
        Assert.False(whole.IsEnabled);
        var flying = explodable.Fragments.Count;
        var all = box.FindAllBelow<PieceMovementController>().Count;
        // At least one piece flies and at least one stays.
        Assert.InRange(flying, 1, all - 1);
        _game.Run(seconds: .25);
        Assert.Equal((flying, 0), (explodable.Fragments.Count, told));
        _game.Run(seconds: .15);
        Assert.Equal((0, 1), (explodable.Fragments.Count, told));
        Assert.Equal(all - flying, box.FindAllBelow<PieceMovementController>().Count);
    }

    private static float AreaOf(Vector2[] corners)
    {
        var sum = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            var (corner, next) = (corners[i], corners[(i + 1) % corners.Length]);
            // The shoelace formula: a unit square sums to 2, halved to 1. The remainder above
            // joins the last corner to the first, and Abs allows either direction.
            sum += corner.X * next.Y - next.X * corner.Y;
        }
        return MathF.Abs(sum) / 2;
    }
}
