/*
 * Checks what renderers hand to the stage, and when, in a game that the tests run by hand. The
 * drawing tests go through Corners, which draws the scene into a cleared stage, sorts it and
 * returns the vertices, while PagesInOrder reads from the same stage which page each run uses. All
 * tests share the game and stage of their instance.
 */
using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes.Tests;

public sealed class RendererTests : IDisposable
{
    private readonly Game _game = new();
    private readonly Stage _stage = new();

    [Fact]
    public void Nothing_gets_between_the_parts_of_a_group()
    {
        var figure = _game.Root.AddChild("Figure");
        figure.Add(new SortingGroup { Order = 5 });
        AddPicture(figure, page: 2, order: 20);
        AddPicture(figure.AddChild("Shadow"), page: 1, order: -20);
        AddPicture(_game.Root.AddChild("Behind"), page: 0, order: 4);
        AddPicture(_game.Root.AddChild("Before"), page: 3, order: 6);
        // The page numbers are the expected places. The group counts as 5 between 4 and 6, and -20
        // and 20 count only inside it; without the group the orders would give 1, 0, 3, 2.
        Assert.Equal([0, 1, 2, 3], PagesInOrder());

        figure.Children[0].IsActive = false;
        Assert.Equal([0, 2, 3], PagesInOrder());
    }

    [Fact]
    public void An_effect_tells_when_its_last_particle_is_gone()
    {
        var (shot, ends) = (_game.Root.AddChild("Shot"), 0);
        var particles = shot.Add(new ParticleRenderer(new Effect([Spark()], Loop: true)));
        particles.Ended += () => ends++;
        _game.Run(seconds: 3);
        particles.Stop();
        // Particles live one second, so .8 after the stop some are still there and at 1.3 none is.
        _game.Run(seconds: .8);
        Assert.Equal(0, ends);
        _game.Run(seconds: .5);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_trail_follows_the_way_of_its_object_and_catches_up()
    {
        var arrow = _game.Root.AddChild("Arrow");
        arrow.Add(new TrailRenderer { Length = .2f, Width = 1 });
        for (var frame = 0; frame < 60; frame++)
        {
            arrow.Position += new Vector2(.1f, 0);
            _game.Run();
        }
        var corners = Corners();
        // Sixty steps of .1 bring the arrow to 6, and the tolerance is just over one step.
        Assert.Equal(6, corners.Max(corner => corner.X), .11f);
        Assert.InRange(corners.Min(corner => corner.X), 4.5f, 5.1f);   // where it was a fifth of a second ago
        _game.Run(seconds: .3);
        Assert.All(Corners(), corner => Assert.Equal(6, corner.X, .11f));
    }

    public void Dispose() => _game.Dispose();

    private static Emitter Spark() => new() { Sprite = "", Life = [1, 1], Size = [1], Color = ["#FFFFFFFF"], Rate = 20 };

    private static void AddPicture(SceneObject to, int page, int order) =>
        to.Add(new SpriteRenderer { Sprite = new(page, new(0, 0, 1, 1), new(0, 0, 1, 1)), Order = order });

    /// <summary>
    /// Corners is called here for its effect alone: without it the stage would still hold the runs
    /// of an earlier drawing.
    /// </summary>
    private int[] PagesInOrder()
    {
        _game.Run();
        Corners();
        return [.. _stage.Figures.Runs.ToArray().Select(run => run.Page)];
    }

    private QuadVertex[] Corners()
    {
        _stage.Clear();
        _game.Scene.Draw(_stage);
        _stage.Figures.Sort();
        return _stage.Figures.Vertices.ToArray();
    }
}
