using Brevane.Engine.Animation;
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets a new enemy shoot up out of its circle, or it would be there from one frame to the next.</summary>
internal sealed class Arrival : SceneComponent
{
    private const float Seconds = .28f;

    private static readonly Curve Growth = new(new(0, .15f, Out: 3), new(.65f, 1.12f), new(1, 1));

    private UnitFigure _figure = null!;
    private float _age;

    protected override void OnCreated()
    {
        _figure = SceneObject.Get<UnitFigure>();
        _figure.Growth = Growth.At(0);
        SceneObject.Get<CharacterFlashController>().Blaze();
    }

    protected override void Animate()
    {
        _age += Time.Delta / Seconds;
        _figure.Growth = Growth.At(_age);
        if (_age >= 1) IsEnabled = false;
    }
}
