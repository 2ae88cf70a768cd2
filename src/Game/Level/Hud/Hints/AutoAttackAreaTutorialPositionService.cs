using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Hints;

/// <summary>Knows where on the screen the hero is seen, and whom he would shoot, for hints about that.</summary>
internal sealed class AutoAttackAreaTutorialPositionService : SceneComponent
{
    /// <summary>Where the feet of an enemy must be so that neither hints nor buttons cover him, in units of the world from the edges.</summary>
    private const float Top = 3.3f, Foot = 1.3f, Sides = .5f;

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly HintBoard _board = null!;

    public Vector2 Feet { get; private set; }

    /// <summary>Where the line up to which he shoots can be pointed at, if it can be seen.</summary>
    public Rect? Reach { get; private set; }

    /// <summary>The enemy that he would shoot.</summary>
    public Rect? Target { get; private set; }

    /// <summary>Whether the player can see whom the hero would shoot, all of him.</summary>
    public bool IsTargetInView => FindTarget() is { Exists: true } target &&
        target.Object<SceneObject>()?.Find<Arrival>() is not { IsEnabled: true } && ClearView.Contains(target.WorldPosition());

    private Rect ClearView
    {
        get
        {
            var view = Scene.Get<WorldCamera>().View;
            return Rect.Between(view.X + Sides, view.Y + Foot, view.Right - Sides, view.Bottom - Top);
        }
    }

    protected override void Draw(Stage stage)
    {
        if (_characters.HeroRx.CurrentValue is not { } hero) return;
        Feet = stage.ToCanvas(hero.SceneObject.Position);
        var line = hero.SceneObject.FindBelow<AttackRangeCircleTutorialPresenter>();
        if (line is not null) line.IsExplained = _board.Shown.Value?.Place == HintBoard.Reach;
        Reach = line?.Place is { } place ? Rect.Around(stage.ToCanvas(place), 0, 0) : null;
        Target = FindTarget() is { Exists: true } target && target.Object<SceneObject>()?.Find<Enemy>() is { } enemy ? stage.ToCanvas(enemy.Trunk) : null;
    }

    private Entity FindTarget() => _characters.HeroRx.CurrentValue is { Entity: { Exists: true } hero } ? hero.Read<NearestTarget>().Value : default;
}
