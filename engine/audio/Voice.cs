namespace Engine;

/// <summary>One sound on its way. It ends by the clock, whether or not a device makes it heard.</summary>
public sealed class Voice
{
    private double _played;

    internal Voice(AudioClip clip, AudioChannel channel, bool loops)
    {
        Clip = clip;
        Channel = channel;
        Loops = loops;
    }

    public AudioClip Clip { get; }
    public bool Loops { get; internal set; }
    public bool Playing { get; internal set; } = true;
    public float Volume => Channel.Volume;
    public float Pitch => Channel.Pitch;

    /// <summary>The device's own handle.</summary>
    public object? Sounding { get; set; }

    internal AudioChannel Channel { get; }

    internal void Advance(float seconds)
    {
        _played += seconds * Math.Max(0, Pitch);
        if (!Loops && _played >= Clip.Length)
            Playing = false;
    }
}
