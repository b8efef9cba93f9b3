namespace Client.Ui;

/// <summary>The panel of the scripts that tells what something is, for the scenes that have it.</summary>
public partial class NViewContainerBase
{
    private const string DescTips = "UI/Lobby/Lua/UILuaCommonDescTips";
    private const int DescTipsDepth = 5000;

    private NViewBase? m_commonDescTips;

    public void OpenCommonDescTips(NIntent intent) => CallDescTips("OnOpen", intent);

    public void CloseCommonDescTips() => CallDescTips("OnClose");

    protected async Task LoadDescTips()
    {
        if (Templates.Exist(DescTips))
            m_commonDescTips = await RegisterViewBaseByPerfabPath(DescTips, default, DescTipsDepth);
    }

    private void CallDescTips(string function, params object?[] args)
    {
        if (m_commonDescTips != null)
            LuaScriptMgr.Instance?.CallOjectLuaFunction(m_commonDescTips, function, args);
    }
}
