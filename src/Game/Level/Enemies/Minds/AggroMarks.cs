namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>The enemy has noticed the hero before.</summary>
internal struct HasNoticedTag : IComponent;

/// <summary>Shows a mark for a moment over enemies that have noticed the hero, or are about to charge.</summary>
internal sealed class AggroMarks
{
    public void Show(IEnemy enemy)
    {
        if (enemy is not Enemy { IsDestroyed: false } shown) return;
        AggroMark.ShowOn(shown.SceneObject);
        shown.SceneObject.Get<EnemyVoice>().Alert();
    }

    /// <summary>Shows that the enemy has noticed the hero: the first time only, since it goes back to its pursuit after each attack.</summary>
    public void ShowNotice(IEnemy enemy)
    {
        if (!enemy.Entity.Exists || enemy.Entity.Has<HasNoticedTag>() || enemy is Enemy { IsBoss: true }) return;   // it roars instead
        enemy.Entity.Add<HasNoticedTag>();
        Show(enemy);
    }
}
