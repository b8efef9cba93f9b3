using System.Diagnostics.CodeAnalysis;

namespace Client.Presentation;

/// <summary>Plays the sounds of the interface, the heroes' voices and the lobby's music.</summary>
[Requires(typeof(AudioChannel))]
public sealed class NManagerSoundEffect : Component
{
    private const string Sounds = "Audio/UI/";
    private const string GameSounds = "Audio/Game/";
    private const string GuideSounds = "Audio/Guide/";
    private const string Music = "Audio/BGM/";

    private string m_oldmusic = "";

    public static NManagerSoundEffect? Instance { get; private set; }

    /// <summary>The player's switch.</summary>
    public bool OpenSound { get; set; } = true;

    [Authored] public List<SoundClip> ListUsuallySound { get; set; } = [];
    [Authored(Optional = true)] public AudioChannel? heroSource { get; set; }
    [Authored(Optional = true)] public AudioChannel? guideAudioSource { get; set; }
    [Authored(Optional = true)] public AudioChannel? musicSource { get; set; }

    /// <summary>Where the sounds since the last <see cref="ClearSound"/> were played.</summary>
    public AudioChannel? NormalAudioSource { get; private set; }

    public AudioClip? GetUsuallySound(UsuallySound type) =>
        ListUsuallySound.FindLast(s => s.type == type) is { clipName.Length: > 0 } sound ? sound.clip ??= AudioClip.Load(Sounds + sound.clipName) : null;

    public void PlayUsuallySound(UsuallySound type)
    {
        if (OpenSound)
            PlayOnce(GetUsuallySound(type));
    }

    public void PlaySound(string soundname) => Load(Sounds + soundname);

    public void PlayGameSound(string soundname) => Load(GameSounds + soundname);

    /// <summary>Breaks off the sounds of the interface, whichever they are.</summary>
    public void SetStopSoundBySoundName(string soundName) => NormalAudioSource?.Stop();

    public void ClearSound() => NormalAudioSource = null;

    /// <summary>Cuts off the hero that was speaking.</summary>
    public void PlayerHeroSound(string soundname)
    {
        if (OpenSound)
            Speak(heroSource, AudioClip.Load(GameSounds + soundname));
    }

    /// <summary>Cuts off the lesson's line before, unless there is nothing to say instead.</summary>
    public void PlayGuideSound(string guidename)
    {
        if (OpenSound && AudioClip.Load(GuideSounds + guidename) is { } line)
            Speak(guideAudioSource, line);
    }

    /// <summary>Puts other music in place of the present one, which <see cref="PlayOldMusic"/> brings back. False when the player wants none.</summary>
    public bool PlayMusic(string musicSourceName)
    {
        if (!MayPlay(musicSource))
            return false;

        if (musicSource.Clip is { } before)
            m_oldmusic = before.Name;
        Begin(musicSource, AudioClip.Load(Music + musicSourceName));
        return true;
    }

    /// <summary>Goes back to the music that was replaced last; false when there is none.</summary>
    public bool PlayOldMusic()
    {
        if (!MayPlay(musicSource) || m_oldmusic.Length == 0)
            return false;

        // Music that can't be found leaves the present one on.
        if (AudioClip.Load(Music + m_oldmusic) is { } old)
        {
            m_oldmusic = "";
            Begin(musicSource, old);
        }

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

    private static bool MayPlay([NotNullWhen(true)] AudioChannel? music) => music != null && NGlobal.MGame.PopSetValue(PlayerSetting.Music);

    private static void Begin(AudioChannel music, AudioClip? clip)
    {
        music.Clip = clip;
        music.Play();
    }

    private static void Speak(AudioChannel? voice, AudioClip? line)
    {
        voice?.Stop();
        if (line != null)
            voice?.PlayOnce(line);
    }

    private void Load(string address)
    {
        if (OpenSound)
            PlayOnce(AudioClip.Load(address));
    }

    private void PlayOnce(AudioClip? clip)
    {
        if (clip is null)
            return;

        NormalAudioSource ??= Get<AudioChannel>();
        NormalAudioSource?.PlayOnce(clip);
    }
}
