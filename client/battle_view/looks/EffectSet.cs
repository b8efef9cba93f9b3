namespace Client.BattleView;

/// <summary>The effects and sounds that a row names by moment, as one unit or action plays them.</summary>
public sealed class EffectSet(Node parent, string effects, string audios, ESizeType size)
{
    private readonly Dictionary<string, string> _effects = EffectTexts.EffectDict(effects);
    private readonly Dictionary<string, string[]> _audios = EffectTexts.AudioDict(audios);
    private readonly Dictionary<string, List<NEffectAssemble>> _played = [];

    public IReadOnlyList<NActorPoint> Points { get; init; } = [];

    public void Play(string key, Double3? place = null)
    {
        if (_effects.TryGetValue(key, out var name))
            PlayNamed(key, name, place);
    }

    public void PlayNamed(string key, string name, Double3? place = null)
    {
        if (NGlobal.MEffect?.PlayEffect(parent, name, size, parent.Rotation, Points, place) is not { } effect)
            return;

        if (!_played.TryGetValue(key, out var running))
            _played[key] = running = [];
        running.Add(effect);
    }

    public void Stop(string key, bool immediately = false)
    {
        if (!_played.TryGetValue(key, out var running))
            return;

        // A copy that has died meanwhile may play for somebody else.
        foreach (var effect in running)
        {
            if (effect.Alive() && (effect.Parent == parent || Points.Any(p => p.Node == effect.Parent)))
                effect.Stop(immediately);
        }

        running.Clear();
    }

    public void Clear()
    {
        foreach (var key in _played.Keys)
            Stop(key);
    }

    public void PlayAudio(string key)
    {
        if (_audios.TryGetValue(key, out var names))
            NGlobal.MAudio?.PlayAudio(names);
    }
}
