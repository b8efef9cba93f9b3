namespace Client.Presentation;

/// <summary>Plays the sounds of the interface.</summary>
[Requires(typeof(AudioChannel))]
public sealed class NManagerSoundEffect : Component
{
    private const string Sounds = "Audio/UI/";

    public static NManagerSoundEffect? Instance { get; private set; }

    /// <summary>The player's switch.</summary>
    public bool OpenSound { get; set; } = true;

    [Authored] public List<SoundClip> ListUsuallySound { get; set; } = [];

    public void PlayUsuallySound(UsuallySound type)
    {
        if (!OpenSound || ListUsuallySound.Find(s => s.type == type) is not { clipName.Length: > 0 } sound)
            return;

        sound.clip ??= AudioClip.Load(Sounds + sound.clipName);
        if (sound.clip != null)
            Get<AudioChannel>()?.PlayOnce(sound.clip);
    }

    protected override void Awake() => Instance = this;

    protected override void OnDestroy() => Instance = null;
}
