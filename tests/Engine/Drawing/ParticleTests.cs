/*
 * Tests a ParticleField: how many particles live after given times, where they are drawn, and that
 * a running field allocates nothing. Spark builds emitters whose particles live 1 s. Counts
 * advances the field and reads its number, while Middle and the stream test read positions from
 * the drawn corners.
 */
using System.Numerics;
using Brevane.Engine.Tests;

namespace Brevane.Engine.Drawing.Tests;

public class ParticleTests
{
    private readonly ParticleField _field = new();
    private readonly QuadList _quads = new();

    [Fact]
    public void A_burst_comes_once_and_ends()
    {
        _field.Play(new([Spark(count: 5)]), Vector2.Zero);
        // The counts are taken at .4, .8, 1.2 and 1.6 s, and the particles end at 1.
        Assert.Equal([5, 5, 0, 0], Counts(.4f, .4f, .4f, .4f));
    }

    [Fact]
    public void A_loop_goes_with_its_unit_until_it_is_stopped()
    {
        var loop = _field.Play(new([Spark(count: 1)], Loop: true), Vector2.Zero);
        // The third count is at 1.1 s, past the life of the first particle, so the burst has come
        // again.
        Assert.Equal([1, 1, 1], Counts(.1f, .8f, .2f));
        loop.Place = new(7, 0);
        Assert.Equal(7, Middle().X, .001f);
        loop.Stop();
        Assert.Equal([1, 0], Counts(.1f, .1f));   // it fades, however long it would have lived
    }

    [Fact]
    public void A_stream_sends_its_rate_and_speed_fades_with_drag()
    {
        _field.Play(new([Spark(rate: 10, forSeconds: .45f, speed: 2, drag: 1)]), Vector2.Zero);
        for (var i = 0; i < 50; i++) _field.Update(.01f);
        // Ten a second for .45 s makes five, at 0, .1, .2, .3 and .4 s.
        Assert.Equal(5, _field.Count);
        _quads.Clear();
        _field.Draw(_quads, 0, 1);
        _quads.Sort();
        // A particle is 1 wide, so half is taken off to get from its edge to its middle.
        var furthest = _quads.Vertices.ToArray().Max(corner => corner.X) - .5f;
        // With drag 1 the way is speed times (1 - e^-t); for the oldest particle, about .49 s old,
        // that is about .77.
        Assert.Equal(2 * (1 - MathF.Exp(-.49f)), furthest, .02f);
    }

    [Fact]
    public void A_warm_field_allocates_nothing()
    {
        var effect = new Effect([Spark(count: 20), Spark(rate: 100, forSeconds: .2f)]);
        Assert.Equal(0, Frames.Allocate(frame =>
        {
            if (frame % 10 == 0) _field.Play(effect, Vector2.Zero);
            _field.Update(1 / 60f);
            _quads.Clear();
            _field.Draw(_quads, 0, 1);
            _quads.Sort();
        }));
    }

    private static Emitter Spark(int count = 0, float rate = 0, float forSeconds = 0, float speed = 0, float drag = 0) => new()
    {
        Sprite = "", Picture = new(0, default, new(-64, -64, 128, 128)), Life = [1, 1], Size = [1], Color = ["#FFFFFFFF"],
        Count = count, Rate = rate, For = forSeconds, Speed = [speed, speed], Drag = drag,
    };

    /// <summary>
    /// Each step adds to the time before it, so the counts belong to the running sum of the steps.
    /// </summary>
    private List<int> Counts(params float[] steps) => [.. steps.Select(step =>
    {
        _field.Update(step);
        return _field.Count;
    })];

    /// <summary>
    /// The corners lie evenly around a particle, so their average is its place. Only x is measured,
    /// and something must be drawn, as Average throws on an empty list.
    /// </summary>
    private Vector2 Middle()
    {
        _quads.Clear();
        _field.Draw(_quads, 0, 1);
        _quads.Sort();
        return new(_quads.Vertices.ToArray().Average(corner => corner.X), 0);
    }
}
