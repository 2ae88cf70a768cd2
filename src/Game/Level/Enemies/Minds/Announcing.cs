using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>The animation of this preparation has begun.</summary>
internal struct AnnouncedTag : IComponent;

internal static class Announcing
{
    /// <summary>Starts the animation of an attack.</summary>
    public static void AnnounceAttack(this Entity enemy, Animator animator)
    {
        enemy.PaceAnnouncement(animator, enemy.Read<UnitAnimationClipsInfo>().AttackPrepareClipLength);
        animator.SetTrigger("IsAttack");
        enemy.Add<AnnouncedTag>();
    }

    /// <summary>Lets the announcement of an attack last as long as the enemy's values say.</summary>
    public static void PaceAnnouncement(this Entity enemy, Animator animator, float clipLength)
    {
        var seconds = enemy.Has<AttackPrepareDuration>() ? enemy.Read<AttackPrepareDuration>().Value : 0;
        animator["AttackPrepareSpeedMult"] = clipLength / (seconds == 0 ? 1 : seconds);
    }

    public static void LookAt(this Entity enemy, Vector2 place)
    {
        var way = place - enemy.WorldPosition();
        if (way != default && enemy.Has<CharacterScaledDirection>()) enemy.Change(new CharacterScaledDirection(Vector2.Normalize(way)));
    }
}
