using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Lets the mark over an enemy fade in, rise and fade out.</summary>
internal sealed class AggroMark : SceneComponent
{
    public const float BehaviorDuration = 1;

    private static readonly Curve FadeAC = new(new(0, 0), new(.1f, 1), new(.7f, 1), new(1, 0));
    private static readonly Curve FlyUpAC = new(new(0, 0), new(.5f, 1, In: 1), new(1, 1));

    private float _age, _start;

    protected override void OnCreated()
    {
        _start = SceneObject.LocalPosition.Y;
        SceneObject.DestroyAfter(BehaviorDuration);
        Place();
    }

    protected override void Animate()
    {
        _age += Time.Delta;
        Place();
    }

    private void Place()
    {
        SceneObject.Get<SpriteRenderer>().Paint = Paint.Plain.Fade(FadeAC.At(_age));
        SceneObject.LocalPosition = SceneObject.LocalPosition with { Y = _start + FlyUpAC.At(_age) };
    }
}
