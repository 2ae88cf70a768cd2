using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Tests.Depth;

public sealed class DepthTests : IDisposable
{
    private readonly GameHost _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(2.5f, 0, 14875)]
    [InlineData(-1.23f, 0, 15061)]
    [InlineData(.011f, 0, 14999)]
    [InlineData(0, 20, 14980)]
    public void What_stands_lower_is_in_front(float y, float offset, int order) => Assert.Equal(order, DepthOrder.At(y, offset));

    [Fact]
    public void Parts_keep_their_order_and_go_by_the_place_of_their_unit()
    {
        var unit = _game.Scene.Root.AddChild("Unit", at: new(0, 2));
        unit.Add<MainPositionHolder>();
        var hat = unit.AddChild("Hat", at: new(0, 1));
        var (body, feather) = (hat.Add(new SpriteRenderer { Order = 3 }), hat.Add(new SpriteRenderer { Order = 4 }));
        hat.Add<PositionRendererSorter>();
        _game.Step();
        Assert.Equal((14903, 14904), (body.Order, feather.Order));
        unit.Position = new(0, -2);
        _game.Step();
        Assert.Equal((15103, 15104), (body.Order, feather.Order));
    }

    [Fact]
    public void What_never_moves_is_sorted_once()
    {
        var box = _game.Scene.Root.AddChild("Box", at: new(0, 1));
        var picture = box.Add(new SpriteRenderer());
        box.Add(new PositionRendererSorter { RunOnlyOnce = true });
        _game.Step();
        box.Position = default;
        _game.Step();
        Assert.Equal(14950, picture.Order);
        Assert.Null(box.Find<PositionRendererSorter>());
    }

    [Fact]
    public void An_effect_on_an_enemy_lies_behind_it_as_far_as_the_enemy_says()
    {
        var enemy = _game.Scene.Root.AddChild("Enemy");
        enemy.Add(new EnemyVfxContainer { RenderOffset = 20 });
        var effect = enemy.AddChild("Effect", at: new(0, 1));
        var particles = effect.Add(new ParticleRenderer { EffectName = "hit.fire" });
        effect.Add<ParticlePositionRenderSorter>();
        _game.Step();
        Assert.Equal(14930, particles.Order);
    }
}
