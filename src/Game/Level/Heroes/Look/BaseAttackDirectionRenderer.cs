using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Shows on the ground where the power attack would go, as long as the player aims it.</summary>
internal abstract class BaseAttackDirectionRenderer : Renderer
{
    protected static readonly Colour Near = Colour.Parse("#FFC864D0"), Far = Colour.Parse("#FFC86470"), Edge = Colour.Parse("#FFE3A0D0");

    [Inject] private readonly IAttackJoystickComponent _attack = null!;

    protected BaseAttackDirectionRenderer() => Layer = Layers.BelowUnits;

    /// <summary>Gathers around the hero meanwhile.</summary>
    public required ParticleRenderer Charge { get; init; }

    protected HeroController Hero { get; private set; } = null!;

    protected override void OnCreated()
    {
        Hero = SceneObject.GetAbove<HeroController>();
        _attack.IsDragRx.Subscribe(ShowCharge).AddTo(this);
    }

    protected override void Draw(QuadList quads)
    {
        if (_attack.IsDragRx.CurrentValue && Hero.Entity.Has<CharacterAttackDirection>())
            Draw(quads, SceneObject.Position, Hero.Entity.Read<CharacterAttackDirection>().Value);
    }

    /// <param name="way">Of unit length.</param>
    protected abstract void Draw(QuadList quads, Vector2 from, Vector2 way);

    private void ShowCharge(bool isAiming)
    {
        if (isAiming) Charge.Play();
        else Charge.Stop();
    }
}
