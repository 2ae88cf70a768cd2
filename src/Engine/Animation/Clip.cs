using Brevane.Engine.Drawing;

namespace Brevane.Engine.Animation;

/// <summary>A movement: for each part its keys over time, and the moments at which something happens.</summary>
public sealed record Clip(float Length, bool Loop, ClipEvent[] Events, Dictionary<string, ClipKey[]> Tracks)
{
    private (int Part, ClipKey[] Keys)[] _tracks = [];

    /// <summary>The same clip with its tracks led to a rig's parts. Tracks for parts that the rig lacks are left out.</summary>
    internal Clip For(Rig rig) => this with
    {
        _tracks = [.. from track in Tracks
                      let part = track.Key == "root" ? Rig.Root : rig.Find(track.Key)
                      where part is not null
                      select (part.Value, track.Value)],
    };

    /// <summary>Adds the clip's movement at a time to a pose.</summary>
    public void AddTo(Pose pose, float time)
    {
        time = Loop ? (time % Length + Length) % Length : Math.Clamp(time, 0, Length);
        foreach (var (part, keys) in _tracks) pose[part] += Sample(keys, time);
    }

    private static PartPose Sample(ClipKey[] keys, float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].T <= time) next++;
        if (next == 0) return keys[0].Pose;
        if (next == keys.Length) return keys[^1].Pose;
        var (from, to) = (keys[next - 1], keys[next]);
        return PartPose.Mix(from.Pose, to.Pose, to.Eased((time - from.T) / (to.T - from.T)));
    }
}

public sealed record ClipEvent(float T, string Name);

/// <summary>The clips for all figures of one build.</summary>
public sealed record ClipFile(string Rig, Dictionary<string, Clip> Clips)
{
    public static ClipFile Read(string path) => BakedJson.Read(path, BakedJson.Default.ClipFile);
}
