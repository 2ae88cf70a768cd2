using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Shows the way of an enemy that rushes past: it takes a third of a second, too short to follow without.</summary>
internal sealed class RushTrail : Renderer
{
    private static readonly Paint Hot = new(Colour.Parse("#FFB08A"), Flash: .4f);

    private UnitFigure _figure = null!;
    private FadingCopies _copies = null!;

    protected override void OnCreated()
    {
        _figure = SceneObject.Get<UnitFigure>();
        _copies = new(_figure);
        _copies.Begin(SceneObject.Position);
    }

    protected override void Animate()
    {
        _copies.Fade(Time.Delta);
        _copies.Follow(SceneObject.Position);
    }

    protected override void LateUpdate() => Order = _figure.Order - 1;

    protected override void Draw(QuadList quads) => _copies.Draw(quads, Hot);
}
