using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Lets the mark over an enemy fade in, rise and fade out.</summary>
internal sealed class AggroMark : SceneComponent
{
    public const float BehaviorDuration = 1;

    private static readonly Curve FadeAC = new(new(0, 0), new(.1f, 1), new(.7f, 1), new(1, 0));
    private static readonly Curve FlyUpAC = new(new(0, 0), new(.5f, 1, In: 1), new(1, 1));

    private const string Template = "Prefabs/AggroMark";

    /// <summary>From the top of the head to the middle of the mark, with the enemy's bar between them.</summary>
    private const float OverHead = .5f;

    private float _age, _start;

    /// <summary>Shows one above an enemy's head. It goes with the enemy.</summary>
    public static void ShowOn(SceneObject enemy) => enemy.Create<AggroMark>(Template)._start = enemy.Get<UnitFigure>().Top + OverHead;

    protected override void OnCreated()
    {
        _age = 0;
        SceneObject.DestroyAfter(BehaviorDuration);
    }

    protected override void Animate()
    {
        _age += Time.Delta;
        SceneObject.Get<SpriteRenderer>().Paint = Paint.Plain.Fade(FadeAC.At(_age));
        SceneObject.LocalPosition = new(0, _start + FlyUpAC.At(_age));
    }

    [Template(Template, IsReused = true)]
    private static void Build(SceneObject mark)
    {
        mark.Add(new SpriteRenderer { Picture = "fx/aggro", Layer = Layers.AboveUnits });
        mark.Add(new AggroMark());
    }
}
