namespace Client.Scene;

/// <summary>The lobby's panels.</summary>
public class NContainerLobby : NViewContainerBase
{
    /// <summary>Tells what something is; a panel of the scripts.</summary>
    private NViewBase? m_commonDescTips;

    /// <summary>Empty outside the lobby.</summary>
    public static new NContainerLobby? Instance => NViewContainerBase.Instance as NContainerLobby;

    public void OpenCommonDescTips(NIntent intent) => CallTips("OnOpen", intent);

    public void CloseCommonDescTips() => CallTips("OnClose");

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
