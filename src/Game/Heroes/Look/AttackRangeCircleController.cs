using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Shows on the ground how far the hero shoots, as long as the weapon is raised.</summary>
public sealed class AttackRangeCircleController : Renderer
{
    private const float PictureRadius = 122 / Sprite.UnitsPerCell;

    private static readonly Paint Normal = new(Colour.Parse("#FFFFFF22")), Battle = new(Colour.Parse("#FFC86444"));

    [Inject] private readonly IHeroSafeModeProvider _safeMode = null!;

    private HeroController _hero = null!;
    private Sprite _ring;

    public AttackRangeCircleController() => (Plane, Layer) = (Plane.Figures, Layers.BelowUnits);

    protected override void OnCreated() => _hero = SceneObject.GetAbove<HeroController>();

    protected override void Draw(QuadList quads)
    {
        if (_safeMode.SafeMode.CurrentValue || !_hero.Entity.Has<AttackDistance>()) return;
        var radius = MathF.Sqrt(_hero.Entity.Read<AttackDistance>().DistanceSqr);
        var paint = _hero.IsAttackRadius.Value ? Battle : Normal;
        if (radius > 0) quads.Add(_ring, Sprite.InWorld(SceneObject.Position, radius / PictureRadius), paint);
    }

    [Inject]
    private void Dress(ArtLibrary art) => _ring = art.Sprite("fx/range-ring");
}
