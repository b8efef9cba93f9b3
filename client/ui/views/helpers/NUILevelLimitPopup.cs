namespace Client.Ui;

/// <summary>Tells who may play a level. The scripts fill it.</summary>
public sealed class NUILevelLimitPopup : NLuaWidgetBase
{
    public void SetVisible(bool visible) => Node.SetActive(visible);

    public void OnClose() => SetVisible(false);

    public void SetInfo(NMapInfo mapinfo)
    {
        // It may never have been shown.
        InitLua();
        CallLua("SetInfo", mapinfo);
    }
}
