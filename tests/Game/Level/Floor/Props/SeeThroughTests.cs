/*
 * Puts the hero above or below a prop and checks whether the prop's paint has changed after half a
 * second. Each case gets its own room, as the test class is created and disposed once per case.
 */
using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Props;

public sealed class SeeThroughTests : IDisposable
{
    private readonly HeroInRoom _room = new();

    public void Dispose() => _room.Dispose();

    [Theory]
    [InlineData("Prefabs/Environment/Props/Props2X2/Oak", 1.6f, true)]
    [InlineData("Prefabs/Environment/Props/Props2X2/Oak", -1.6f, false)]   // he stands in front of it
    [InlineData("Prefabs/Environment/Props/Props2X2/Oak", 5, false)]
    [InlineData("Prefabs/Environment/Props/Props1X1/Stump", 1.1f, false)]   // too low to hide anybody
    public void A_tall_thing_turns_clear_for_who_stands_behind_it(string thing, float above, bool isClear)
    {
        var place = new Vector2(3, -3);
        var props = _room.Game.Scene.Root.CreateAt<PropsController>(place, thing);
        // A positive value puts him higher up, which is behind the prop; a negative one puts him
        // in front.
        _room.Hero.SceneObject.Position = place + new Vector2(.5f, above);
        _room.Game.Run(seconds: .5);
        Assert.Equal(isClear, props.SceneObject.Get<SpriteRenderer>().Paint != Engine.Drawing.Paint.Plain);
    }
}
