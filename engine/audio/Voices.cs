namespace Engine;

/// <summary>All voices of a loop; they run on real time, since sounds don't slow down with the game.</summary>
internal sealed class Voices
{
    private readonly List<Voice> _all = [];

    public Voices() => Loop.Current.Every(Phase.Layout, Advance);

    public IAudioDevice? Device { get; set; }

    public void Start(Voice voice)
    {
        _all.Add(voice);
        Device?.Start(voice);
    }

    public void Stop(Voice voice)
    {
        if (!_all.Remove(voice))
            return;

        voice.Playing = false;
        Device?.Stop(voice);
    }

    public bool Plays(AudioClip clip) => _all.Exists(voice => voice.Clip == clip);

    private void Advance()
    {
        for (int i = _all.Count - 1; i >= 0; i--)
        {
            var voice = _all[i];
            voice.Advance(Time.UnscaledDelta);
            if (voice.Playing)
                Device?.Follow(voice);
            else
                Stop(voice);
        }
    }
}
