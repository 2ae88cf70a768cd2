using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Shows on the ground how far the hero shoots, wherever an enemy comes near that line: golden once he reaches one, and pale before.</summary>
internal sealed class AttackRangeCircleController : Renderer
{
    private const float Step = .3f, Width = .3f;

    /// <summary>From an enemy to where the line begins to show.</summary>
    private const float Near = 2;

    /// <summary>While a hint explains the line, it swells to its full light and back, in seconds.</summary>
    private const float Pulse = .8f;

    private static readonly Colour Pale = Colour.Parse("#E6ECFF80"), Gold = Colour.Parse("#FFD98A80"), Explained = Colour.Parse("#FFD98A");

    [Inject] private readonly IHeroSafeModeProvider _safeMode = null!;
    [Inject] private readonly ICharactersContainer _characters = null!;

    private readonly List<Vector2> _near = [];

    private HeroController _hero = null!;
    private AttackRangeCircleTutorialPresenter _hint = null!;

    public AttackRangeCircleController() => (Plane, Layer) = (Plane.Figures, Layers.BelowUnits);

    protected override void OnCreated() =>
        (_hero, _hint) = (SceneObject.GetAbove<HeroController>(), SceneObject.Get<AttackRangeCircleTutorialPresenter>());

    protected override void Draw(QuadList quads)
    {
        _hint.OnAttackRangeChanged(null);
        if (_safeMode.SafeMode.CurrentValue && !_hint.IsExplained || !_hero.Entity.Has<AttackDistance>()) return;   // who reads of the line sees it
        var radius = MathF.Sqrt(_hero.Entity.Read<AttackDistance>().DistanceSqr);
        _hint.OnAttackRangeChanged(radius);
        FindEnemiesNear(radius);
        if (_near.Count == 0 && !_hint.IsExplained) return;
        var (steps, from) = ((int)(MathF.Tau * radius / Step), At(0));
        var colour = _hint.IsExplained ? Explained.Fade(.65f + .35f * MathF.Sin((float)Time.Elapsed / Pulse * MathF.Tau)) : _hero.IsAttackRadius.Value ? Gold : Pale;
        for (var step = 1; step <= steps; step++)
        {
            var to = At(MathF.Tau * step / steps);
            var nearness = _hint.IsExplained ? 1 : 1 - DistanceToEnemy(to) / Near;
            if (nearness > 0) Glow(quads, from, to, Width / 2 / radius, colour.Fade(nearness));
            from = to;
        }

        Vector2 At(float angle) => SceneObject.Position + radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }

    /// <summary>A piece of the line. Each half fades towards its edge, as the hero's own light does.</summary>
    /// <param name="width">Of a half, beside the radius.</param>
    private void Glow(QuadList quads, Vector2 from, Vector2 to, float width, Colour colour)
    {
        var (ofFrom, ofTo, none) = ((from - SceneObject.Position) * width, (to - SceneObject.Position) * width, colour.Fade(0));
        quads.Fill(from, from + ofFrom, to + ofTo, to, colour, none, none, colour);
        quads.Fill(from, from - ofFrom, to - ofTo, to, colour, none, none, colour);
    }

    private void FindEnemiesNear(float radius)
    {
        _near.Clear();
        foreach (var (_, room) in _characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
            {
                var place = room[index].Position;
                if (MathF.Abs(Vector2.Distance(place, SceneObject.Position) - radius) < Near) _near.Add(place);
            }
    }

    private float DistanceToEnemy(Vector2 place)
    {
        var nearest = float.MaxValue;
        foreach (var enemy in _near) nearest = MathF.Min(nearest, Vector2.DistanceSquared(enemy, place));
        return MathF.Sqrt(nearest);
    }
}
