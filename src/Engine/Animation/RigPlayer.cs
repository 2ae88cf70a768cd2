namespace Brevane.Engine.Animation;

/// <summary>Plays the clips of one figure: one at a time, blended at the change, and a second one laid over it.</summary>
public sealed class RigPlayer(Rig rig)
{
    private const float BlendTime = .08f;

    private readonly Pose _before = new(rig);
    private Clip? _clip, _over;
    private float _time, _overTime, _sinceChange = BlendTime;

    /// <summary>Told the name of each event of the clip as its time is passed.</summary>
    public Action<string>? Reached { get; set; }

    public Pose Pose { get; } = new(rig);

    public string Playing { get; private set; } = "";

    /// <summary>Below zero the clip runs backwards.</summary>
    public float Speed { get; set; } = 1;

    public bool IsLooping => _clip is { Loop: true };

    // Only past the end: what happens on the last moment of a clip must have been told before.
    public bool HasEnded => _clip is { Loop: false } clip && _time > clip.Length;

    /// <summary>Goes over to a clip. If it is the one that was played last, only the speed changes.</summary>
    /// <param name="start">Where to begin; give walkers of one kind different ones.</param>
    /// <param name="again">Begin anew in any case, as for the next blow.</param>
    public void Play(string clip, float speed = 1, float start = 0, bool again = false)
    {
        Speed = speed;
        if (clip == Playing && !again) return;
        _before.CopyFrom(Pose);
        _sinceChange = _clip is null ? BlendTime : 0;
        (_clip, Playing, _time) = (Find(clip), clip, start);
    }

    /// <summary>Lays a short clip over the running one, at once.</summary>
    public void PlayOver(string clip) => (_over, _overTime) = (Find(clip), 0);

    public void Update(float seconds)
    {
        if (_clip is null) return;
        var before = _time;
        _time += seconds * Speed;
        _overTime += seconds;
        _sinceChange += seconds;
        SetPose(_clip);
        RaiseEvents(_clip, before);
    }

    private void SetPose(Clip clip)
    {
        Pose.Reset();
        clip.AddTo(Pose, _time);
        if (_sinceChange < BlendTime) Pose.Blend(_before, 1 - _sinceChange / BlendTime);
        if (_over is not null && _overTime < _over.Length) _over.AddTo(Pose, _overTime);
    }

    private void RaiseEvents(Clip clip, float before)
    {
        var passed = clip.Loop ? MathF.Floor(before / clip.Length) * clip.Length : 0;
        var now = _time;
        foreach (var moment in clip.Events)
        {
            var at = moment.T + passed;
            if (at < before) at += clip.Loop ? clip.Length : 0;
            if (at < before || at >= now) continue;
            Reached?.Invoke(moment.Name);
            if (_clip != clip) return;   // whoever heard it has begun something else
        }
    }

    private Clip Find(string clip) => rig.Clips.TryGetValue(clip, out var found)
        ? found
        : throw new KeyNotFoundException($"The figure {rig.Name} has no clip '{clip}'.");
}
