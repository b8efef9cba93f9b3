namespace Client.Scene;

/// <summary>What the tutorial wants to know of the panel on top. While it is another one, the answer is no.</summary>
public partial class NContainerLobby
{
    private int equipLevel;

    /// <summary>Nothing lies over the menu.</summary>
    public bool LobbyMenuCanClick() =>
        !IsMessageOpen() && (TopViewName() is not { } top || ViewByNameSyn(top) is not { } panel || panel.Depth < (ViewByNameSyn("UILobbyMenu")?.Depth ?? int.MaxValue));

    public bool ProfitWin() => Top<BattleView.NUIPanelProfit>("UIProfit")?.Win() == true;

    public bool ProfitFailure() => Top<BattleView.NUIPanelProfit>("UIProfit")?.Win() == false;

    /// <summary>The tab of the arena's page; -1 while another panel is on top.</summary>
    public int PVPTab() => Top<UIPVPPanel>("UIPVPPanel")?.TabIndex() ?? -1;

    /// <summary>The player could sweep for the thing that the open page tells of.</summary>
    public bool IsOpenGetEquipWay()
    {
        if (Top<UIEquipment>("UIEquipment") is not { } page)
            return false;

        equipLevel = page.GetEquipLevelId();
        return page.isOpenGetWay();
    }

    /// <summary>Where that thing is found, as long as the player is on the way there.</summary>
    public int GetEquipLevelId() => equipLevel;

    public bool IsTopView(string panelName) => TopViewName() == panelName;

    private T? Top<T>(string name) where T : NViewBase => TopViewName() == name ? ViewByNameSyn(name) as T : null;
}
