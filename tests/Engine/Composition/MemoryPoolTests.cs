/*
 * Tests a MemoryPool through a container that makes it and, when disposed, ends it. TextPool shows
 * its hooks in the text's value: the argument when it is spawned, "gone" when it is destroyed.
 */
using Brevane.Engine.Composition;

namespace Brevane.Engine.Composition.Tests;

public class MemoryPoolTests
{
    [Fact]
    public void A_pool_fills_as_its_scene_starts_doubles_when_it_is_empty_and_ends_with_the_scene()
    {
        var scene = new Container();
        // The cast gives the lambda a type, so that Create can match it to the constructor's
        // parameter.
        scene.Bind(container => container.Create<TextPool>((Func<Text>)(() => new Text()), 2), id: "damage");
        scene.Start();
        var pool = scene.Resolve<TextPool>("damage");
        Assert.Equal(2, pool.Count);

        Text[] texts = [pool.Spawn("1"), pool.Spawn("2"), pool.Spawn("3")];
        // The third request finds the pool of 2 empty and doubles it. Count includes the items in
        // use: three are out, one is free.
        Assert.Equal(4, pool.Count);
        Assert.Equal(["1", "2", "3"], texts.Select(text => text.Value));

        pool.Despawn(texts[1]);
        // Returning an item twice, or null, changes nothing. Were it stored twice, the next two
        // requests would share one text.
        pool.Despawn(texts[1]);
        pool.Despawn(null);
        Assert.Same(texts[1], pool.Spawn("again"));
        Assert.NotSame(texts[1], pool.Spawn("another"));

        scene.Dispose();
        // The three texts are in use at this moment, and the end of the pool reaches them too.
        Assert.All(texts, text => Assert.Equal("gone", text.Value));
    }

    private sealed class Text
    {
        public string Value { get; set; } = "";
    }

    private sealed class TextPool(Func<Text> make, int size) : MemoryPool<Text, string>(make, size)
    {
        protected override void Reinitialize(Text item, string argument) => item.Value = argument;

        protected override void OnDestroyed(Text item) => item.Value = "gone";
    }
}
