namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets a hint explain the line up to which the hero shoots, and point at it.</summary>
internal sealed class AttackRangeCircleTutorialPresenter : SceneComponent
{
    /// <summary>Whether all of the line is to be seen, not only where enemies come near it.</summary>
    public bool IsExplained { get; set; }

    /// <summary>Beside the hero, where every window shows it. Null while there is no line.</summary>
    public Vector2? Place { get; private set; }

    public void OnAttackRangeChanged(float? attackRange) => Place = attackRange is { } range ? SceneObject.Position + new Vector2(range, 0) : null;
}
