using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Lets a figure do one of several things now and then, so that it seems alive.</summary>
internal sealed class RandomAnimationService : SceneComponent
{
    private Random _dice = null!;
    private float _wait;

    public required IReadOnlyList<string> AnimationTriggers { get; init; }

    /// <summary>Seconds from one to the next.</summary>
    public float TickValue { get; init; } = 1;

    protected override void OnCreated()
    {
        _dice = new(SceneObject.InstanceId);   // or all would move as one
        _wait = TickValue * _dice.NextSingle();
        IsEnabled = AnimationTriggers.Count > 0;
    }

    protected override void Update()
    {
        if ((_wait -= Time.Delta) > 0) return;
        _wait += TickValue;
        SceneObject.Get<UnitFigure>().Animator.SetTrigger(AnimationTriggers[_dice.Next(AnimationTriggers.Count)]);
    }
}
