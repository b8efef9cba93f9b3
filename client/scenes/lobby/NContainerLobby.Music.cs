using System.Collections;

namespace Client.Scene;

/// <summary>The lobby's music, which steps back while others speak.</summary>
public partial class NContainerLobby
{
    private const string Music = "Audio/BGM/";
    private const string Quiet = "chat_background_volume";

    /// <summary>Seconds in which an answer leads on if it does.</summary>
    private const float AnswerTime = 0.5f;

    private float _wantedVolume = 1;

    [Authored(Optional = true)] public AudioChannel? musicSource { get; set; }
    [Authored] public string musicSourceName { get; set; } = "";

    /// <summary>Applies a setting that can be heard.</summary>
    public void SettingSound(int type, bool on)
    {
        if (type == PlayerSetting.Sound)
            NManagerSoundEffect.Instance?.OpenSound = on;
        if (type != PlayerSetting.Music || musicSource is null)
            return;

        if (!on)
        {
            musicSource.Stop();
            return;
        }

        musicSource.Clip = AudioClip.Load(Music + musicSourceName);
        musicSource.Volume = 1;
        musicSource.Play();
    }

    public void PauseBackGroundMusicImmediately(bool isPause) => musicSource?.Volume = VolumeFor(isPause);

    public void PauseAndContinueBackGroundMusic(bool isPause, bool isImmediately)
    {
        if (isImmediately)
            PauseBackGroundMusicImmediately(isPause);
        else if (musicSource is { } music)
            StartRoutine(PauseBackGroundMusicGradually(music, VolumeFor(isPause)));
    }

    /// <summary>
    /// Brings back the music that has made room for a battle if the player stays here, since the server refuses the battle or has it
    /// over at once. Call it before the battle is asked for.
    /// </summary>
    public void ExpectBattle() => StartRoutine(ResumeMusic(NGlobal.MScene.TopSceneName()));

    private static float VolumeFor(bool isPause) => isPause ? NGlobal.SysConfig.GetFloatValue(Quiet) : 1;

    private IEnumerator ResumeMusic(string? here)
    {
        do
            yield return AnswerTime;
        while (IsWaitting());

        if (NGlobal.MScene.TopSceneName() == here && musicSource is { IsPlaying: false } && NGlobal.MGame.PopSetValue(PlayerSetting.Music))
            musicSource.Play();
    }

    /// <summary>From silence to full in a second. Whoever wants another volume meanwhile has the last word.</summary>
    private IEnumerator PauseBackGroundMusicGradually(AudioChannel music, float target)
    {
        _wantedVolume = target;
        while (_wantedVolume == target && music.Volume != target)
        {
            music.Volume = music.Volume > target ? Math.Max(target, music.Volume - Time.Delta) : Math.Min(target, music.Volume + Time.Delta);
            yield return null;
        }
    }
}
