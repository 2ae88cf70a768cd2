using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Heroes;

/// <summary>The ring at the feet of the enemy that the hero would shoot. It closes in on each new one.</summary>
internal sealed class TargetMark : Renderer
{
    private const float ClosingSeconds = .15f;

    private SceneObject? _target;
    private Sprite _picture;
    private float _age;

    public TargetMark() => Layer = Layers.BelowUnits;   // not on the ground, whose light would darken it

    public void Follow(SceneObject? target)
    {
        if (target != _target) _age = 0;
        _target = target;
    }

    protected override void Animate() => _age += Time.Delta;

    protected override void Draw(QuadList quads)
    {
        if (_target is not { IsDestroyed: false } target) return;
        var closed = Math.Min(1, _age / ClosingSeconds);
        quads.Add(_picture, Sprite.InWorld(target.Position, 1.8f - .8f * closed), Paint.Fade(closed));
    }

    [Inject]
    private void Dress(ArtLibrary art) => _picture = art.Sprite("fx/target");
}
