namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>The marks over enemies that have noticed the hero.</summary>
public interface IAggroMarks
{
    void Show(IEnemy enemy);
}
