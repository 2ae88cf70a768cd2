
namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Shows the mark for a moment above an enemy's head, and goes with it.</summary>
internal sealed class AggroMarks : IAggroMarks
{
    public void Show(IEnemy enemy)
    {
        if (enemy is not Enemy { IsDestroyed: false } shown) return;
        AggroMark.ShowOn(shown.SceneObject);
        shown.SceneObject.Get<EnemyVoice>().Alert();
    }

    public void ShowNotice(IEnemy enemy)
    {
        if (!enemy.Entity.Exists || enemy.Entity.Has<HasNoticedTag>()) return;
        enemy.Entity.Add<HasNoticedTag>();
        Show(enemy);
    }
}
