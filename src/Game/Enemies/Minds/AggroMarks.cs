using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Shows the mark for a moment above an enemy's head, and goes with it.</summary>
internal sealed class AggroMarks : IAggroMarks
{
    public void Show(IEnemy enemy)
    {
        if (enemy is not Enemy { IsDestroyed: false } shown) return;
        var mark = shown.SceneObject.AddChild("AggroMark", new(0, shown.SceneObject.Get<UnitFigure>().Top));
        mark.Add(new SpriteRenderer { Picture = "fx/aggro", Layer = Layers.AboveUnits });
        mark.Add(new AggroMark());
        shown.SceneObject.Get<EnemyVoice>().Alert();
    }

    public void ShowNotice(IEnemy enemy)
    {
        if (!enemy.Entity.Exists || enemy.Entity.Has<HasNoticedTag>()) return;
        enemy.Entity.Add<HasNoticedTag>();
        Show(enemy);
    }
}
