using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Depth;
using Plane = Brevane.Engine.Drawing.Plane;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Shows on the ground how far the hero shoots, as long as the weapon is raised.</summary>
public sealed class AttackRangeCircleController : Renderer
{
    // Dots stay fine however far he shoots, unlike a picture of a ring.
    private const float Gap = .4f, DotSize = .2f;

    private static readonly Paint Normal = new(Colour.Parse("#FFFFFF30")), Battle = new(Colour.Parse("#FFC86477"));

    [Inject] private readonly IHeroSafeModeProvider _safeMode = null!;

    private HeroController _hero = null!;
    private Sprite _dot;

    public AttackRangeCircleController() => (Plane, Layer) = (Plane.Figures, Layers.BelowUnits);

    protected override void OnCreated() => _hero = SceneObject.GetAbove<HeroController>();

    protected override void Draw(QuadList quads)
    {
        if (_safeMode.SafeMode.CurrentValue || !_hero.Entity.Has<AttackDistance>()) return;
        var radius = MathF.Sqrt(_hero.Entity.Read<AttackDistance>().DistanceSqr);
        var paint = _hero.IsAttackRadius.Value ? Battle : Normal;
        var dots = (int)(MathF.Tau * radius / Gap);
        for (var dot = 0; dot < dots; dot++)
        {
            var (up, right) = MathF.SinCos(MathF.Tau * dot / dots);
            quads.Add(_dot, Sprite.InWorld(SceneObject.Position + radius * new Vector2(right, up), DotSize), paint);
        }
    }

    [Inject]
    private void Dress(ArtLibrary art) => _dot = art.Sprite("fx/p-dot");
}
