using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Lets an enemy be heard when it comes, when it has seen the hero, before it strikes, and when it dies.</summary>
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

    public void Warn() => Play("BlowComes");

    /// <summary>The whole room hears a boss, wherever it stands.</summary>
    public void Land() => _sounds.PlayEvent("BossLands");

    public void Roar() => _sounds.PlayEvent("BossRoar");

    /// <summary>Its blow lands without a shot that could be heard.</summary>
    public void Hit()
    {
        if (_enemy.EnemyVisualModel.AmmoSounds.TryGetValue(AmmoFxEvent.OnHit, out var sound)) Play(sound);
    }

    public void OnDie()
    {
        if (!_enemy.IsBoss) Play(Array.Find(Deaths, death => _enemy.EnemyId.Contains(death.Word)).Sound ?? "BeastDie");
    }

    protected override void OnStarted()
    {
        _enemy = SceneObject.Get<Enemy>();
        if (!_enemy.IsBoss)
        {
            Play("EnemySpawn");
            return;
        }
        SceneObject.Get<UnitFigure>().Animator.Entered += HearFall;
    }

    /// <summary>A boss dies aloud as it falls, not when it has gone.</summary>
    private void HearFall(string state)
    {
        if (state == "Death") _sounds.PlayEvent("BossDie");
    }

    private void Play(string sound) => _sounds.PlayEvent(sound, SceneObject);
}
