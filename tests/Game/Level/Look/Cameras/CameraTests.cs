using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tests.Cameras;

public sealed class CameraTests : IDisposable
{
    private readonly GameHost _game = new();
    private readonly IMainCameraService _service;
    private readonly WorldCamera _camera;
    private readonly SceneObject _unit;

    public CameraTests()
    {
        _game.Run(seconds: .2);   // the hero has arrived, and the camera with it
        (_service, _camera) = (_game.Get<IMainCameraService>(), _game.Scene.Get<WorldCamera>());
        _unit = _game.Scene.Root.AddChild("Unit", at: new(30, 0));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_jumps_to_a_given_place_and_else_glides_after_its_target()
    {
        _service.BindTarget(_unit, new Vector2(0, 0));
        _game.Step();
        Assert.Equal(50 / 60f, _camera.SceneObject.Position.X, .001f);
        _game.Run(seconds: 1);
        Assert.Equal(_unit.Position + TargetFollower.Height, _camera.SceneObject.Position);

        _service.StopTargetFollowing();
        _unit.Position = Vector2.Zero;
        _game.Run(seconds: 1);
        Assert.Equal(30, _camera.SceneObject.Position.X);
    }

    [Fact]
    public void It_shows_an_opponent_up_to_his_head_but_never_loses_its_target()
    {
        const float PanelsBelow = .65f, Head = 2.5f;   // of half the screen
        var boss = _game.Scene.Root.AddChild("Boss");
        _service.BindTarget(_unit, _unit.Position);
        _service.LeanTowards(new(boss, Head, Interest: .35f));
        foreach (var (above, isWhole) in new[] { (2, true), (4.5f, true), (12, false) })
        {
            boss.Position = _unit.Position + new Vector2(1, above);
            _game.Run(seconds: 3);
            var middle = _camera.SceneObject.Position.Y;
            Assert.Equal(isWhole, boss.Position.Y + Head < middle + PanelsBelow * _camera.Size);
            Assert.True(_unit.Position.Y > middle - .8f * _camera.Size);
        }
        boss.Destroy();
        _game.Run(seconds: 3);
        Assert.Equal(0, Vector2.Distance(_unit.Position + TargetFollower.Height, _camera.SceneObject.Position), .01f);
    }

    [Fact]
    public void It_shakes_once_at_a_time_only_up_and_down_and_comes_to_rest()
    {
        _service.Shake();
        var offsets = new List<Vector2>();
        for (var step = 0; step < 20; step++)
        {
            if (step == 6) _service.Shake();
            _game.Step();
            offsets.Add(_camera.Offset);
        }
        Assert.Equal(Vector2.Zero, _camera.Offset);
        Assert.All(offsets, offset => Assert.Equal(0, offset.X));
        Assert.True(offsets.Max(offset => offset.Y) > .2f && offsets.Min(offset => offset.Y) < -.1f);
        _service.Shake();
        _game.Run(seconds: .05);
        Assert.NotEqual(0, _camera.Offset.Y);
    }

    [Fact]
    public void It_zooms_and_finds_back()
    {
        var usual = _camera.Size;
        _service.ZoomCamera(2, .2f);
        _game.Run(seconds: .3);
        Assert.Equal(2, _camera.Size);
        _service.RestoreCamera(.2f);
        _service.ZoomCamera(3, .2f);
        _service.RestoreCamera(.2f);
        _game.Run(seconds: .3);
        Assert.Equal(usual, _camera.Size);
    }

    [Fact]
    public void A_blow_reddens_the_edges_for_a_moment_and_further_ones_hold_them_red()
    {
        var vignette = _game.Scene.Get<DamageVignetteCameraEffect>();
        var effects = _game.Get<CameraEffectsControllerService>();
        effects.SendTrigger(CameraEffectTriggers.Unset);
        _game.Run(seconds: .1);
        Assert.Equal(0, vignette.Alpha);
        effects.SendTrigger(CameraEffectTriggers.Damage);
        _game.Run(seconds: .1);
        Assert.Equal(1, vignette.Alpha, .2f);
        _game.Run(seconds: .15);
        Assert.Equal(0, vignette.Alpha);
        effects.SendTrigger(new DamageCameraEffectTrigger(Loss: .01f));
        _game.Run(seconds: .1);
        Assert.InRange(vignette.Alpha, .1f, .3f);   // a scratch is none to be afraid of

        for (var step = 0; step < 60; step++)
        {
            effects.SendTrigger(CameraEffectTriggers.Damage);
            _game.Step();
        }
        Assert.Equal(1, vignette.Alpha, .05f);
        _game.Scene.Signals.Fire(new EndSegmentSignal());
        Assert.Equal(0, vignette.Alpha);
    }
}
