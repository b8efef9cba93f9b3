namespace Engine;

/// <summary>
/// Plays clips on the nodes at and below its own. Clips of one layer mix by weight; higher layers cover lower ones
/// as far as their weight goes.
/// </summary>
public sealed class ClipPlayer : Component, IMoves
{
    private readonly List<ClipState> _states = [];
    private readonly List<ClipState> _active = [];
    private ClipMixer? _mixer;

    /// <summary>The clip that <see cref="Play"/> takes without a name; the first one if it isn't set.</summary>
    [Authored] public string? Default { get; set; }

    [Authored] public bool PlayAutomatically { get; set; }

    public bool IsPlaying => _states.Exists(static s => s.Playing);

    public bool IsMoving => Running && _states.Exists(static s => s.IsMoving);

    /// <summary>The pose of whatever no playing clip moves; without it such things stay where they are.</summary>
    [Copied] public Clip? Rest { get; set; }

    public IReadOnlyList<ClipState> States => _states;

    [Copied]
    public IEnumerable<Clip> Clips
    {
        get => _states.Select(s => s.Clip);
        set
        {
            _states.Clear();
            _states.AddRange(value.Select(c => new ClipState(c)));
            _mixer = null;
        }
    }

    public ClipState? this[string name]
    {
        get
        {
            foreach (var state in _states)
            {
                if (state.Name == name)
                    return state;
            }

            return null;
        }
    }

    /// <summary>Starts a clip at once. One that plays already goes on from where it is.</summary>
    /// <returns>False when there is no such clip.</returns>
    public bool Play(string? name = null, StopMode mode = StopMode.SameLayer)
    {
        if (Find(name) is not { } state)
            return false;

        foreach (var other in _states)
        {
            if (other != state && (mode == StopMode.All || other.Layer == state.Layer))
                other.Stop();
        }

        state.Start();
        return true;
    }

    /// <summary>Lets a clip come in while the others go. It is there at once when it would come out of the pose of rest.</summary>
    public void CrossFade(string name, float seconds = 0.3f, StopMode mode = StopMode.SameLayer)
    {
        if (seconds <= 0 || Rest != null && !IsPlaying)
        {
            Play(name, mode);
            return;
        }

        if (Find(name) is not { } state)
            return;

        foreach (var other in _states)
        {
            if (other != state && other.Playing && (mode == StopMode.All || other.Layer == state.Layer))
                other.Fade(0, seconds);
        }

        state.Fade(1, seconds);
    }

    /// <summary>Ends one clip or all and winds them back; the nodes stay as they are.</summary>
    public void Stop(string? name = null)
    {
        foreach (var state in _states)
        {
            if (name is null || state.Name == name)
                state.Stop();
        }
    }

    /// <summary>Shows the playing clips at their present times without waiting for the frame.</summary>
    public void Sample()
    {
        _active.Clear();
        foreach (var state in _states)
        {
            if (state.Playing && state.Weight > 0)
                _active.Add(state);
        }

        if (_active.Count == 0)
            return;

        _active.Sort(static (a, b) => b.Layer - a.Layer);
        (_mixer ??= new(Node, _states, Rest)).Mix(_active);
    }

    internal void Advance()
    {
        foreach (var state in _states)
        {
            if (state.Playing)
                state.Advance(Time.Delta, Node);
        }

        Sample();
        foreach (var state in _states)
        {
            if (state.Ended)
                state.Stop();
        }
    }

    protected internal override void OnEnable()
    {
        Loop.Current.Part<ClipPlayers>().Add(this);
        if (PlayAutomatically)
            Play();
    }

    protected internal override void OnDisable() => Loop.Current.Part<ClipPlayers>().Remove(this);

    private ClipState? Find(string? name) =>
        (name ?? Default) is { } wanted ? this[wanted] : _states.Count > 0 ? _states[0] : null;
}
