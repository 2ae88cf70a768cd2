/*
 * Draws a second copy of the hero's figure once enemies cover more than half of his trunk. Animate
 * asks HiddenShare for the covered share, which also sets the drawing order, and moves the opacity
 * up or down by it. Draw then stamps the rim and the figure over it, using a pose of its own.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Enemies;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets the hero be seen through enemies that stand before him: his figure with a bright rim, just over them.</summary>
internal sealed class HeroOutline : Renderer
{
    private const int Sides = 8;
    private const float RimWidth = .045f, FadeSeconds = .12f, FigureOpacity = .72f;

    /// <summary>The share of him that may be hidden.</summary>
    private const float MostHidden = .5f;

    private static readonly Paint Rim = new(Colour.Parse("#7FF0D8"), Flat: true);

    [Inject] private readonly ICharactersContainer _characters = null!;

    private HeroController _hero = null!;
    private Pose _pose = null!;
    private float _opacity;

    protected override void OnCreated()
    {
        _hero = SceneObject.Get<HeroController>();
        _pose = SceneObject.Get<HeroFigure>().MakePose();
    }

    protected override void Animate()
    {
        var step = Time.Delta / FadeSeconds;
        // Moves by a share of the frame time, so a full fade takes .12 seconds and a brief overlap
        // shows only faintly.
        _opacity = Math.Clamp(_opacity + (HiddenShare() > MostHidden ? step : -step), 0, 1);
    }

    protected override void Draw(QuadList quads)
    {
        if (_opacity == 0) return;
        var (rig, place) = _hero.Figure.CopyTo(_pose);
        // Eight flat copies, each shifted by .045 in another direction, stick out around the
        // figure drawn last and so form the rim.
        for (var side = 0; side < Sides; side++)
        {
            var (up, right) = MathF.SinCos(MathF.Tau * side / Sides);
            rig.Draw(quads, _pose, place * Matrix3x2.CreateTranslation(new Vector2(right, up) * RimWidth), Rim.Fade(_opacity));
        }
        rig.Draw(quads, _pose, place, _hero.Figure.Paint.Fade(_opacity * FigureOpacity));
    }

    private float HiddenShare()
    {
        var trunk = _hero.Figure.Trunk;
        var (hidden, nearest) = (0f, _hero.Position.Y);
        foreach (var (_, room) in _characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
            {
                // A smaller Y is nearer to the viewer, so enemies level with him or behind him
                // cannot hide him.
                if (room[index] is not Enemy enemy || enemy.Position.Y >= _hero.Position.Y) continue;
                var shared = trunk.Cut(enemy.Trunk);
                if (shared.Width <= 0 || shared.Height <= 0) continue;
                // Each enemy counts in full, even where two overlap: two that cover the same 30
                // percent give .6 and bring the outline up.
                hidden += shared.Width * shared.Height;
                // The smallest depth wins, so that the outline lands over the foremost enemy that
                // covers him; with none it stays at his own Y.
                nearest = MathF.Min(nearest, enemy.SceneObject.Get<UnitFigure>().Depth);
            }
        Order = DepthOrder.At(nearest) + 1;   // walls before them hide him, too
        return hidden / (trunk.Width * trunk.Height);
    }
}
