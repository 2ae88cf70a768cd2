namespace Brevane.Tarnwick.Heroes;

/// <summary>
/// Lets the hero stride out between fights. Only who walks on gets faster, so that a step beside a chest or a hole is as short as ever, and while
/// doors shut he slows down again.
/// </summary>
internal sealed class HeroStrideSystem(IHeroSafeModeProvider safeMode) : EntitySystem
{
    private const float FasterBy = 1 / 3f, SecondsToGain = .6f, SecondsToLose = .35f;

    private readonly Query _heroes = Query.All<MainPlayerTag, MoveDirection, MoveSpeedMultiplier>().None<DisposeTag>();

    private float _stride;   // from 0, as in a fight, to 1

    protected override void Update()
    {
        foreach (var hero in _heroes)
        {
            var isStriding = safeMode.SafeMode.CurrentValue && hero.Read<MoveDirection>().Value != default;
            _stride = Math.Clamp(_stride + Time.Delta / (isStriding ? SecondsToGain : -SecondsToLose), 0, 1);
            var isDashing = hero.Has<BlockWalkOrIdleAnimationTag>();   // which leads as far as in a fight
            hero.Change(hero.Read<MoveSpeedMultiplier>() with { Stride = isDashing ? 1 : 1 + FasterBy * _stride });
        }
    }
}
