namespace Client.Scene;

/// <summary>Who the player is, and the way to the settings.</summary>
public sealed class UIPlayerInfoPanel : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        PlayerValues.Push(TreeRoot);
        Push("_cardMaxLv", NGlobal.MGame.CardInfoPackage.CardMaxLevel());
        Push("_userId", NGlobal.MGame.UserID);
    }

    /// <summary>The face or its frame has changed.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        PlayerValues.Push(TreeRoot);
    }

    public void OpenSetting() => NContainerLobby.Instance?.OverLayerView("UIPlayerSetting");
}
