using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Scenes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Toolkit;

public sealed class SceneObjectTests : IDisposable
{
    private readonly GameHost _game = new(scene: GameScenes.Start);
    private readonly SceneObject _object;
    private readonly SpriteRenderer _sprite;

    public SceneObjectTests()
    {
        _object = _game.Scene.Root.AddChild("It");
        _sprite = _object.Add<SpriteRenderer>();
    }

    [Fact]
    public void A_picture_that_fades_is_gone_in_the_end()
    {
        FadeService.FadeOutSceneObject(_object, 1, [_sprite]);
        _game.Run(.5);
        Assert.Equal(127, _sprite.Paint.Tint.Alpha, 5f);
        _game.Run(.6);
        Assert.Equal(0, _sprite.Paint.Tint.Alpha);
        FadeService.ShowSceneObject(_object);
        Assert.Equal(255, _sprite.Paint.Tint.Alpha);
    }

    [Fact]
    public void What_was_shaken_stands_where_it_belongs()
    {
        var (home, ended) = (new Vector2(3, 4), 0);
        _object.ShakeTransformHorizontally(_game.Get<Tweens>(), home, () => ended++);
        _game.Run(.1);
        Assert.NotEqual(home.X, _object.LocalPosition.X);
        Assert.Equal(home.Y, _object.LocalPosition.Y);
        _game.Run(.2);
        Assert.Equal((home, 1), (_object.LocalPosition, ended));
    }

    public void Dispose() => _game.Dispose();
}
