namespace Brevane.Tarnwick.Heroes;

/// <summary>Raises a little dust at each step.</summary>
internal sealed class HeroSteps : SceneComponent
{
    private const float SecondsPerStep = .25f;   // at the usual speed; two in each round of the walk

    private HeroController _hero = null!;
    private float _sinceStep;

    public required ParticleRenderer Dust { get; init; }

    protected override void OnCreated() => _hero = SceneObject.Get<HeroController>();

    protected override void Animate()
    {
        var walks = _hero.Entity.Has<MoveDirection>() && _hero.Figure.Body.State == "Walk" && _hero.Entity.Read<MoveDirection>().Value != default;
        _sinceStep = walks ? _sinceStep + Time.Delta * MathF.Abs(_hero.Figure.Body["SpeedMultiplier"]) : 0;
        if (_sinceStep < SecondsPerStep) return;
        _sinceStep -= SecondsPerStep;
        Dust.Play();
    }
}
