namespace Client.Presentation;

/// <summary>Plays the sounds of the interface, the heroes' voices and the lobby's music.</summary>
[Requires(typeof(AudioChannel))]
public sealed class NManagerSoundEffect : Component
{
    private const string Sounds = "Audio/UI/";
    private const string GameSounds = "Audio/Game/";
    private const string Music = "Audio/BGM/";

    public static NManagerSoundEffect? Instance { get; private set; }

    /// <summary>The player's switch.</summary>
    public bool OpenSound { get; set; } = true;

    [Authored] public List<SoundClip> ListUsuallySound { get; set; } = [];
    [Authored(Optional = true)] public AudioChannel? heroSource { get; set; }
    [Authored(Optional = true)] public AudioChannel? musicSource { get; set; }

    public void PlayUsuallySound(UsuallySound type)
    {
        if (!OpenSound || ListUsuallySound.Find(s => s.type == type) is not { clipName.Length: > 0 } sound)
            return;

        sound.clip ??= AudioClip.Load(Sounds + sound.clipName);
        if (sound.clip != null)
            Get<AudioChannel>()?.PlayOnce(sound.clip);
    }

    public void PlaySound(string soundname) => PlayOnce(Sounds + soundname);

    public void PlayGameSound(string soundname) => PlayOnce(GameSounds + soundname);

    /// <summary>Cuts off the voice that was speaking.</summary>
    public void PlayerHeroSound(string soundname)
    {
        if (!OpenSound || heroSource is null)
            return;

        heroSource.Stop();
        if (AudioClip.Load(GameSounds + soundname) is { } clip)
            heroSource.PlayOnce(clip);
    }

    /// <summary>False when the player wants no music.</summary>
    public bool PlayMusic(string musicSourceName)
    {
        if (musicSource is null || !NGlobal.MGame.PopSetValue(PlayerSetting.Music))
            return false;

        musicSource.Clip = AudioClip.Load(Music + musicSourceName);
        musicSource.Play();
        return true;
    }

    protected override void Awake()
    {
        Instance = this;
        OpenSound = NGlobal.MGame.PopSetValue(PlayerSetting.Sound);
    }

    protected override void OnDestroy()
    {
        // The next scene's may be there already.
        if (Instance == this)
            Instance = null;
    }

    private void PlayOnce(string address)
    {
        if (OpenSound && AudioClip.Load(address) is { } clip)
            Get<AudioChannel>()?.PlayOnce(clip);
    }
}
