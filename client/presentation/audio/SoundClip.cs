namespace Client.Presentation;

/// <summary>Which sound a frequent one is.</summary>
public sealed class SoundClip
{
    [Authored] public UsuallySound type { get; set; }
    [Authored] public string clipName { get; set; } = "";

    /// <summary>Loaded when it is first played.</summary>
    public AudioClip? clip { get; set; }
}
