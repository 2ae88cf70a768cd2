using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.LevelItems;

/// <summary>Lets an item that goes off be seen and heard: it flickers while its fuse burns, and ends in a blast.</summary>
/// <param name="fuse">The sound of its delay.</param>
/// <param name="blast">The sound of its end.</param>
/// <param name="effect">What is seen of its end.</param>
internal sealed class LevelItemPresenter(string? fuse, string blast, string effect) : SceneComponent
{
    private const float Flickers = 6;

    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;
    [Inject] private readonly ISkillCastSystem _skills = null!;

    private SpriteRenderer _picture = null!;
    private double? _lit;

    protected override void OnCreated() => _picture = SceneObject.GetBelow<SpriteRenderer>();

    protected override void Update()
    {
        var item = SceneObject.Entity;
        if (item.Has<ActiveTag>() && DoesHarm(item)) GoOff();
        else if (item.Has<ActivationItemCooldown>()) Burn();
        else _lit = null;
    }

    // What casts a skill tries again and again while the hero is there, but who burns already is not set on fire anew.
    private bool DoesHarm(Entity item) =>
        !item.Has<LevelItemSkill>() || _skills.CanCast(item.Read<LevelItemSkill>().SkillId, item.Read<InstanceId>());

    private void Burn()
    {
        if (_lit is null && fuse is not null) _sounds.PlayEvent(fuse, SceneObject);
        _lit ??= Time.Elapsed;
        _picture.Paint = Paint.Plain with { Flash = .3f - .3f * MathF.Cos((float)(Time.Elapsed - _lit.Value) * MathF.Tau * Flickers) };
    }

    private void GoOff()
    {
        (_lit, _picture.Paint) = (null, Paint.Plain);
        _sounds.PlayEvent(blast, SceneObject);
        _vfx.ShowBurst(effect, SceneObject.Position);
    }
}
