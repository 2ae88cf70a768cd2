using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Heroes;

/// <summary>The sight over the enemy that the hero would shoot. It closes in on each new one.</summary>
public sealed class TargetMark : Renderer
{
    private const float ClosingSeconds = .15f, Height = .4f;

    private SceneObject? _target;
    private Sprite _picture;
    private float _age;

    public TargetMark() => Layer = Layers.AboveUnits;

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
        quads.Add(_picture, Sprite.InWorld(target.Position + new Vector2(0, Height), 1.8f - .8f * closed), Paint.Fade(closed));
    }

    [Inject]
    private void Dress(ArtLibrary art) => _picture = art.Sprite("fx/target");
}
