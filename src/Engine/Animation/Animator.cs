namespace Brevane.Engine.Animation;

/// <summary>
/// Leads a figure from state to state. A trigger waits until its state may begin or until it is taken back; while the animator is off,
/// and while time stands still, it waits too.
/// </summary>
/// <param name="states">The first one is where it begins.</param>
public sealed class Animator(Rig rig, IReadOnlyList<AnimatorState> states)
{
    /// <summary>The factor that sets the speed of all states, beside their own ones.</summary>
    public const string Overall = "AnimationSpeedMultiplier";

    // Walking a list that may be of any kind allocates, and a waiting trigger asks in every frame.
    private readonly AnimatorState[] _states = [.. states];
    private readonly RigPlayer _player = new(rig);
    private readonly List<string> _triggers = [];
    private readonly Dictionary<string, float> _factors = new(StringComparer.OrdinalIgnoreCase);
    private AnimatorState? _state;
    private bool _isAnnouncing;

    public bool Enabled { get; set; } = true;

    /// <summary>Told the name of each event of the clips as its time is passed.</summary>
    public event Action<string>? Reached;

    public event Action<string>? Entered;

    /// <summary>Told when another state follows, not when one begins anew.</summary>
    public event Action<string>? Left;

    public Rig Rig => rig;

    public Pose Pose => _player.Pose;

    public string State => _state?.Name ?? "";

    /// <summary>The seconds that the state takes from its beginning to its end if all factors stay as they are.</summary>
    public float StateLength
    {
        get
        {
            if (_state is null) return 0;
            var announced = _state.Until is { } until ? TimeOf(State, until.Event) : 0;
            var rest = (rig.Clips[_player.Playing].Length - announced) / MathF.Abs(PaceOf(_state, isAnnouncing: false));
            return announced == 0 ? rest : announced / PaceOf(_state, isAnnouncing: true) + rest;
        }
    }

    public float this[string factor]
    {
        get => _factors.GetValueOrDefault(factor, 1);
        set => _factors[factor] = value;
    }

    /// <summary>Whether it knows a factor or a trigger of this name.</summary>
    public bool HasProperty(string name) =>
        Same(Overall, name) || _states.Any(state => Same(state.Trigger, name) || Same(state.Speed, name) || Same(state.Until?.Factor, name));

    public void SetTrigger(string trigger)
    {
        if (!_triggers.Contains(trigger)) _triggers.Add(trigger);
    }

    public void ResetTrigger(string trigger) => _triggers.Remove(trigger);

    /// <summary>Lays a short clip over the running one, as a hit.</summary>
    public void PlayOver(string clip)
    {
        if (rig.Clips.ContainsKey(clip)) _player.PlayOver(clip);
    }

    /// <summary>The seconds from the start of a state's clip to one of its events, at the clip's own pace, or 0 without it.</summary>
    public float TimeOf(string state, string clipEvent)
    {
        if (Find(state) is { } found && ClipOf(found) is { } clip)
            foreach (var moment in rig.Clips[clip].Events)
                if (moment.Name == clipEvent) return moment.T;
        return 0;
    }

    public void Update(float seconds)
    {
        if (!Enabled || seconds == 0) return;
        if (_state is null) Enter(_states[0]);
        FollowTriggers();
        if (_player.HasEnded && _state!.Next is { } next) Enter(StateNamed(next));
        _player.Speed = PaceOf(_state!, _isAnnouncing);
        _player.Update(seconds);
    }

    private void FollowTriggers()
    {
        for (var index = 0; index < _triggers.Count && !_state!.IsLast; index++)
        {
            var state = StateOf(_triggers[index]);
            if (state is { IsPatient: true } && IsBusy) continue;
            _triggers.RemoveAt(index--);
            // A patient state that is there already goes on; any other begins anew.
            if (state is not null && (state != _state || !state.IsPatient)) Enter(state);
        }
    }

    private bool IsBusy => _state is { IsPatient: false } && !_player.HasEnded && !_player.IsLooping;

    private AnimatorState StateNamed(string name) =>
        Find(name) ?? throw new KeyNotFoundException($"The animator of {rig.Name} has no state '{name}'.");

    private AnimatorState? Find(string name)
    {
        foreach (var state in _states)
            if (state.Name == name) return state;
        return null;
    }

    private AnimatorState? StateOf(string trigger)
    {
        foreach (var state in _states)
            if (state.Trigger == trigger) return state;
        return null;
    }

    private void Enter(AnimatorState state)
    {
        if (ClipOf(state) is not { } clip) return;
        if (_state is { } left && left != state) Left?.Invoke(left.Name);
        _state = state;
        _isAnnouncing = state.Until is not null;
        _player.Reached ??= Reach;
        _player.Play(clip, again: true);
        Entered?.Invoke(state.Name);
    }

    private void Reach(string clipEvent)
    {
        if (_state?.Until?.Event == clipEvent) _isAnnouncing = false;
        Reached?.Invoke(clipEvent);
    }

    private float PaceOf(AnimatorState state, bool isAnnouncing) =>
        this[Overall] * (isAnnouncing ? this[state.Until!.Value.Factor] : state.Speed is { } factor ? this[factor] : 1);

    private string? ClipOf(AnimatorState state)
    {
        if (rig.Clips.ContainsKey(state.Clip)) return state.Clip;
        foreach (var other in state.Others)
            if (rig.Clips.ContainsKey(other)) return other;
        return null;
    }

    private static bool Same(string? name, string other) => string.Equals(name, other, StringComparison.OrdinalIgnoreCase);
}
