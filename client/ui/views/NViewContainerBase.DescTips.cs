/*
 * Loads the description panel if its template exists, and opens and closes it by calling its
 * script's functions by name.
 */
namespace Client.Ui;

/// <summary>Panels that scripts lay over everything: one tells what something is. Scenes and editions needn't have them.</summary>
public partial class NViewContainerBase
{
    private const string DescTips = "UI/Lobby/Lua/UILuaCommonDescTips";
    /// <summary>
    /// Above stacked panels, which start from 3000 and lie 100 apart, until the twentieth reaches
    /// 5000; below the guide at 9800.
    /// </summary>
    private const int DescTipsDepth = 5000;

    private NViewBase? m_commonDescTips;

    public void OpenCommonDescTips(NIntent intent) => CallPanel(m_commonDescTips, "OnOpen", intent);

    public void CloseCommonDescTips() => CallPanel(m_commonDescTips, "OnClose");

    protected async Task LoadDescTips() => m_commonDescTips = await LoadPanel(DescTips, DescTipsDepth);

    protected async Task<NViewBase?> LoadPanel(string address, int depth = 0) =>
        Templates.Exist(address) ? await RegisterViewBaseByPerfabPath(address, default, depth) : null;

    /// <summary>
    /// A null panel, not loaded yet or without a template, makes the call do nothing.
    /// </summary>
    protected static void CallPanel(NViewBase? panel, string function, params object?[] args)
    {
        if (panel != null)
            LuaScriptMgr.Instance?.CallOjectLuaFunction(panel, function, args);
    }
}
