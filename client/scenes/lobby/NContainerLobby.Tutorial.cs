namespace Client.Scene;

/// <summary>What the tutorial wants to know of the panel on top. While it is another one, the answer is no.</summary>
public partial class NContainerLobby
{
    /// <summary>Nothing lies over the menu.</summary>
    public bool LobbyMenuCanClick() =>
        !IsMessageOpen() && (TopViewName() is not { } top || ViewByNameSyn(top) is not { } panel || panel.Depth < (ViewByNameSyn("UILobbyMenu")?.Depth ?? int.MaxValue));

    public bool ProfitWin() => Top<BattleView.NUIPanelProfit>("UIProfit")?.Win() == true;

    public bool ProfitFailure() => Top<BattleView.NUIPanelProfit>("UIProfit")?.Win() == false;

    /// <summary>The tab of the arena's page; -1 while another panel is on top.</summary>
    public int PVPTab() => Top<UIPVPPanel>("UIPVPPanel")?.TabIndex() ?? -1;

    public bool IsTopView(string panelName) => TopViewName() == panelName;

    private T? Top<T>(string name) where T : NViewBase => TopViewName() == name ? ViewByNameSyn(name) as T : null;
}
