namespace Client.Scene;

/// <summary>The lobby's panels.</summary>
public partial class NContainerLobby : NViewContainerBase
{
    private const int SoundSetting = 0x8000;
    private const int MusicSetting = 0x10000;
    private const string Music = "Audio/BGM/";

    /// <summary>Tells what something is; a panel of the scripts.</summary>
    private NViewBase? m_commonDescTips;

    [Authored(Optional = true)] public AudioChannel? musicSource { get; set; }
    [Authored] public string musicSourceName { get; set; } = "";

    /// <summary>Empty outside the lobby.</summary>
    public static new NContainerLobby? Instance => NViewContainerBase.Instance as NContainerLobby;

    public void OpenCommonDescTips(NIntent intent) => CallTips("OnOpen", intent);

    public void CloseCommonDescTips() => CallTips("OnClose");

    /// <summary>Applies a setting that can be heard.</summary>
    public void SettingSound(int type, bool on)
    {
        if (type == SoundSetting)
            NManagerSoundEffect.Instance?.OpenSound = on;
        if (type != MusicSetting || musicSource is null)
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

    protected override void Awake()
    {
        base.Awake();
        Forget(CreateTips());
    }

    private async Task CreateTips() =>
        m_commonDescTips = await RegisterViewBaseByPerfabPath("UI/Lobby/Lua/UILuaCommonDescTips", default, 5000);

    private void CallTips(string function, params object?[] args)
    {
        if (m_commonDescTips != null)
            LuaScriptMgr.Instance?.CallOjectLuaFunction(m_commonDescTips, function, args);
    }
}
