using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>The animation of this preparation has begun.</summary>
public struct AnnouncedTag : IComponent;

internal static class Announcing
{
    /// <summary>Starts the animation of an attack, so that its announcement lasts as long as the enemy's values say.</summary>
    public static void AnnounceAttack(this Entity enemy, Animator animator)
    {
        var seconds = enemy.Read<AttackPrepareDuration>().Value;
        animator["AttackPrepareSpeedMult"] = enemy.Read<UnitAnimationClipsInfo>().AttackPrepareClipLength / (seconds == 0 ? 1 : seconds);
        animator.SetTrigger("IsAttack");
        enemy.Add<AnnouncedTag>();
    }

    public static void LookAt(this Entity enemy, Vector2 place)
    {
        var way = place - enemy.WorldPosition();
        if (way != default && enemy.Has<CharacterScaledDirection>()) enemy.Change(new CharacterScaledDirection(Vector2.Normalize(way)));
    }
}
