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

        foreach (var effect in running)
        {
            if (IsOurs(effect))
                effect.Stop(immediately);
        }

        running.Clear();
    }

    /// <summary>Stops whatever lasts. The rest ends by itself and may be about to tell of a fall.</summary>
    public void Clear()
    {
        foreach (var running in _played.Values)
        {
            foreach (var effect in running)
            {
                if (effect.Duration <= 0 && IsOurs(effect))
                    effect.Stop(false);
            }

            running.Clear();
        }
    }

    public void PlayAudio(string key)
    {
        if (_audios.TryGetValue(key, out var names))
            NGlobal.MAudio?.PlayAudio(names);
    }

    /// <summary>A copy that has died meanwhile may play for somebody else.</summary>
    private bool IsOurs(NEffectAssemble effect)
    {
        if (!effect.Alive())
            return false;
        if (effect.Parent == parent)
            return true;

        foreach (var point in Points)
        {
            if (point.Node == effect.Parent)
                return true;
        }

        return false;
    }
}
