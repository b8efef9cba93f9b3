namespace Client.Presentation;

/// <summary>The file of a sound that many panels make, such as a click.</summary>
public sealed class SoundClip
{
    [Authored] public UsuallySound type { get; set; }
    [Authored] public string clipName { get; set; } = "";

    /// <summary>Loaded when it is first played.</summary>
    public AudioClip? clip { get; set; }
}
