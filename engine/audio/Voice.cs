namespace Engine;

/// <summary>One sound on its way. It ends by the clock, whether or not a device makes it heard.</summary>
public sealed class Voice
{
    private readonly AudioChannel _channel;
    private double _played;

    internal Voice(AudioClip clip, AudioChannel channel, bool loops)
    {
        Clip = clip;
        _channel = channel;
        Loops = loops;
    }

    public AudioClip Clip { get; }
    public bool Loops { get; internal set; }
    public bool Playing { get; internal set; } = true;
    public float Volume => _channel.Volume;
    public float Pitch => _channel.Pitch;

    /// <summary>The device's own handle.</summary>
    public object? Sounding { get; set; }

    internal void Advance(float seconds)
    {
        _played += seconds * Math.Max(0, Pitch);
        if (!Loops && _played >= Clip.Length)
            Playing = false;
    }
}
