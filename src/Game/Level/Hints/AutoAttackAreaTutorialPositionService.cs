using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Hints;

/// <summary>Knows where on the screen the hero is seen, for hints about himself.</summary>
internal sealed class AutoAttackAreaTutorialPositionService : SceneComponent
{
    [Inject] private readonly ICharactersContainer _characters = null!;

    public Vector2 Feet { get; private set; }

    /// <summary>Where the line up to which he shoots can be pointed at, if it can be seen.</summary>
    public Rect? Reach { get; private set; }

    protected override void Draw(Stage stage)
    {
        if (_characters.HeroRx.CurrentValue is not { } hero) return;
        Feet = stage.ToCanvas(hero.SceneObject.Position);
        Reach = hero.SceneObject.FindBelow<AttackRangeCircleTutorialPresenter>()?.Place is { } place ? Rect.Around(stage.ToCanvas(place), 0, 0) : null;
    }
}
