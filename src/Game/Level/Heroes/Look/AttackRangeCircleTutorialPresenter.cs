namespace Brevane.Tarnwick.Heroes;

/// <summary>Knows where a hint can point at the line up to which the hero shoots.</summary>
internal sealed class AttackRangeCircleTutorialPresenter : SceneComponent
{
    /// <summary>Null while the line cannot be seen.</summary>
    public Vector2? Place { get; private set; }

    /// <param name="enemy">The line shows where he is.</param>
    public void Show(Vector2? enemy, float attackRange) =>
        Place = enemy is { } there ? SceneObject.Position + Vector2.Normalize(there - SceneObject.Position) * attackRange : null;
}
