namespace Client.Presentation;

/// <summary>The sounds and the music of a battle.</summary>
public sealed class NManagerAudio : Component
{
    private const string Sounds = "Audio/Game/";
    private const string Music = "Audio/BGM/";

    private readonly Dictionary<string, (AudioClip Clip, NAudioInfo Info)> _baked = [];

    /// <summary>The player's own switches, as they were when the battle began.</summary>
    private bool _playsAudio = true;
    private bool _playsMusic = true;

    private AudioClip? _music;
    private AudioClip? _bossMusic;
    private AudioClip? _next;
    private bool _fadeOut;
    private float _elapsed;

    [Authored] public AudioChannel m_pBGM { get; set; } = null!;

    /// <summary>The channels that all sounds share, in the order in which they are looked through.</summary>
    [Authored] public NAudioSource[] m_pGames { get; set; } = [];

    public static Dictionary<string, string[]> AudioDict(string sAudio) => EffectTexts.AudioDict(sAudio);

    /// <summary>Begins to read a sound beside the frames.</summary>
    public static void Prepare(string name)
    {
        if (NGlobal.AudioInfoList[name] != null)
            AudioClip.Prepare(Sounds + name);
    }

    public void BakeAudio(IEnumerable<string> pAudios)
    {
        if (!_playsAudio)
            return;

        foreach (var name in pAudios)
        {
            if (name.Length > 0 && !_baked.ContainsKey(name) && NGlobal.AudioInfoList[name] is { } row && AudioClip.Load(Sounds + name) is { } clip)
                _baked[name] = (clip, row);
        }
    }

    /// <summary>Loads the tunes of a level, with the sound that warns of its boss, and begins with the normal one.</summary>
    public void BakeBGM(NMapInfo level)
    {
        BakeAudio([NGlobal.ParameterInfo.WarningAudio]);
        if (!_playsMusic)
            return;

        if (level.NormalBGM.Length > 0)
            _music = AudioClip.Load(Music + level.NormalBGM);
        else
            Log.Warning($"{level.ID} has no NormalBGM!");
        if (level.BossBGM.Length > 0)
            _bossMusic = AudioClip.Load(Music + level.BossBGM);
        else
            Log.Warning($"{level.ID} has no BossBGM!");

        PlayBGM(EBGMType.EBGMT_Normal);
    }

    public void CullAudio(IEnumerable<string> pCullAudioList)
    {
        foreach (var name in pCullAudioList)
        {
            if (!_baked.Remove(name) && _playsAudio)
                Log.Warning($"m_pBakeAudioGameDict has no key {name}!");
        }
    }

    /// <summary>Plays a sound on the channel that can best do without its own; tells the name to stop it by.</summary>
    public string PlayAudio(string sAudio, EAudioType eType = EAudioType.EAT_AudioClip)
    {
        if (!_playsAudio || sAudio.Length == 0)
            return "";
        if (eType != EAudioType.EAT_AudioClip)
            return sAudio;

        if (!_baked.TryGetValue(sAudio, out var sound))
            Log.Warning($"m_pBakeAudioGameDict has no \"{sAudio}\"");
        else if (!BeginsNow(sound.Clip))
            Channel(sound.Clip, sound.Info)?.Play(sound.Info.Volume.AsFloat());
        return sAudio;
    }

    /// <summary>Plays one of several sounds.</summary>
    public string PlayAudio(string[] pAudios, EAudioType eType = EAudioType.EAT_AudioClip) =>
        _playsAudio && pAudios.Length > 0 ? PlayAudio(pAudios[Random.Shared.Next(pAudios.Length)], eType) : "";

    public void StopAudio(string sAudio)
    {
        foreach (var channel in m_pGames)
        {
            if (channel is { IsPlaying: true, IsStoping: false } && channel.Clip?.Name == sAudio)
            {
                channel.Stop(false);
                return;
            }
        }
    }

    /// <summary>Fades the present tune out and begins the other.</summary>
    public void PlayBGM(EBGMType eBT)
    {
        if (!_playsMusic || _music is null)
            return;

        _fadeOut = true;
        _elapsed = 0;
        _next = eBT == EBGMType.EBGMT_Boss ? _bossMusic : _music;
    }

    public void BGMVolume(float fVol) => m_pBGM.Volume = fVol;

    public void AudioSoundVolume(float fVol)
    {
        foreach (var channel in m_pGames)
            channel.Volume = fVol;
    }

    protected override void Awake()
    {
        NGlobal.MAudio = this;
        _playsAudio = NGlobal.MGame.PopSetValue(PlayerSetting.Sound);
        _playsMusic = NGlobal.MGame.PopSetValue(PlayerSetting.Music);
    }

    protected override void OnDestroy() => NGlobal.MAudio = null;

    protected override void Update()
    {
        if (!_fadeOut)
            return;

        float time = NGlobal.ParameterInfo.BGMFadeOutTime.AsFloat();
        m_pBGM.Volume = Math.Clamp(1 - _elapsed / time, 0, 1);
        if (_elapsed > time)
        {
            m_pBGM.Volume = 1;
            m_pBGM.Clip = _next;
            m_pBGM.Loop = true;
            m_pBGM.Play();
            _fadeOut = false;
        }

        _elapsed += Time.Delta;
    }

    /// <summary>The same sound again in the same frame, as of four heroes who land together, would add nothing but loudness.</summary>
    private bool BeginsNow(AudioClip clip)
    {
        foreach (var channel in m_pGames)
        {
            if (channel.IsPlaying && channel.Began == Time.Unscaled && channel.Clip == clip)
                return true;
        }

        return false;
    }

    /// <summary>One that held this sound, else a free one, else one whose sound matters no more than this.</summary>
    private NAudioSource? Channel(AudioClip clip, NAudioInfo info)
    {
        foreach (var channel in m_pGames)
        {
            if (!channel.IsPlaying && channel.Clip?.Name == clip.Name)
                return channel;
        }

        var taken = Array.Find(m_pGames, static c => !c.IsPlaying) ?? Array.Find(m_pGames, c => c.Priority <= info.Priority);
        if (taken is null)
            return null;

        taken.Clip = clip;
        taken.Priority = info.Priority;
        return taken;
    }
}
