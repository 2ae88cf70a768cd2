using Brevane.Engine.Composition;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets an enemy be heard when it comes, when it has seen the hero, and when it dies.</summary>
internal sealed class EnemyVoice : SceneComponent, IDieHandler
{
    /// <summary>By words of the ids.</summary>
    private static readonly (string Word, string Sound)[] Deaths =
    [
        ("slime", "SlimeDie"), ("skeleton", "BonesDie"), ("cultist", "CultistDie"), ("golem", "StoneDie"), ("knight", "BonesDie"),
    ];

    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private Enemy _enemy = null!;

    public void Alert() => Play("EnemyAlert");

    public void OnDie()
    {
        if (!_enemy.IsBoss) Play(Array.Find(Deaths, death => _enemy.EnemyId.Contains(death.Word)).Sound ?? "BeastDie");
    }

    protected override void OnStarted()
    {
        _enemy = SceneObject.Get<Enemy>();
        Play(_enemy.IsBoss ? "BossRoar" : "EnemySpawn");
        if (_enemy.IsBoss) SceneObject.Get<UnitFigure>().Animator.Entered += HearFall;
    }

    /// <summary>A boss dies aloud as it falls, not when it has gone.</summary>
    private void HearFall(string state)
    {
        if (state == "Death") Play("BossDie");
    }

    private void Play(string sound) => _sounds.PlayEvent(sound, SceneObject);
}
