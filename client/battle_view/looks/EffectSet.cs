namespace Client.BattleView;

/// <summary>The effects and sounds that a row names by moment, as one unit or action plays them.</summary>
/// <param name="size">Asked each time: a unit may have its size only after its looks.</param>
public sealed class EffectSet(Node parent, string effects, string audios, Func<ESizeType> size)
{
    private readonly Dictionary<string, string> _effects = EffectTexts.EffectDict(effects);
    private readonly Dictionary<string, string[]> _audios = EffectTexts.AudioDict(audios);
    private readonly Dictionary<string, List<Playing>> _played = [];
    private readonly Dictionary<string, string> _sounds = [];

    /// <summary>Where effects can hang that ask for a certain part of the model.</summary>
    public IReadOnlyList<NActorPoint> Points { get; init; } = [];

    /// <param name="on">A part of the unit that it marks, instead of the whole with its size.</param>
    public void Play(string key, Double3? place = null, Node? on = null)
    {
        if (_effects.TryGetValue(key, out var name))
            PlayNamed(key, name, place, on);
    }

    public NEffectAssemble? PlayNamed(string key, string name, Double3? place = null, Node? on = null)
    {
        if (NGlobal.MEffect?.PlayEffect(on ?? parent, name, on is null ? size() : ESizeType.EST_1, parent.Rotation, Points, place) is not { } effect)
            return null;

        if (!_played.TryGetValue(key, out var running))
            _played[key] = running = [];
        running.Add(new(effect, effect.Parent));
        return effect;
    }

    public void Stop(string key, bool immediately = false) =>
        End(key, immediately ? static effect => effect.Stop(true) : static effect => effect.Stop(false));

    public void StopOnceSeen(string key) => End(key, static effect => effect.StopOnceSeen());

    /// <summary>Stops whatever lasts. The rest ends by itself and may be about to tell of a fall.</summary>
    public void Clear()
    {
        foreach (var running in _played.Values)
        {
            foreach (var playing in running)
            {
                if (playing.IsOurs && playing.Effect.Duration <= 0)
                    playing.Effect.Stop(false);
            }

            running.Clear();
        }
    }

    public void PlayAudio(string key)
    {
        if (_audios.TryGetValue(key, out var names) && NGlobal.MAudio is { } audio)
            _sounds[key] = audio.PlayAudio(names);
    }

    public void StopAudio(string key)
    {
        if (_sounds.Remove(key, out var name))
            NGlobal.MAudio?.StopAudio(name);
    }

    private void End(string key, Action<NEffectAssemble> stop)
    {
        if (!_played.TryGetValue(key, out var running))
            return;

        foreach (var playing in running)
        {
            if (playing.IsOurs)
                stop(playing.Effect);
        }

        running.Clear();
    }

    private readonly record struct Playing(NEffectAssemble Effect, Node? On)
    {
        /// <summary>A copy that has died meanwhile may play for somebody else.</summary>
        public bool IsOurs => Effect.Alive() && Effect.Parent == On;
    }
}
