using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Lets a side panel slide in from the right as its page opens. It can be used at once.</summary>
internal sealed class UIPanelAnimator : SceneComponent
{
    private const float AnimationDuration = .3f, Way = 760;

    [Inject] private readonly Tweens _tweens = null!;

    protected override void OnCreated() => SceneObject.LocalPosition = new(Way, 0);

    protected override void OnEnabled() => _tweens.Start(this, AnimationDuration, share => SceneObject.LocalPosition = new(Way * (1 - share), 0));

    protected override void OnDisabled() => _tweens.Kill(this);
}
