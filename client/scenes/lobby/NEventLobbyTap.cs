namespace Client.Scene;

/// <summary>A button of the lower bar. From one of its panels to another there is no way back in between.</summary>
public sealed class NEventLobbyTap : NTreeLeaf
{
    [Authored] public string openViewName { get; set; } = "";

    /// <summary>Two further buttons, for treasures and talents.</summary>
    [Authored(Optional = true)] public Panel? treasureTalentPanel { get; set; }

    public void ButtonTap() => NRequest.RequestPlayerActorListOwnedCardAfter(() =>
    {
        if (NContainerLobby.Instance is not { } lobby || lobby.TopViewName() == openViewName)
            return;

        CloseTreasureTalentPanel();
        if (lobby.IsRunView(openViewName))
            lobby.ReturnTo(openViewName);
        else if (LobbyPanels.Of(lobby.TopViewName()) is not { IsTab: true })
            lobby.ReplaceView(openViewName);
        else if (lobby.CheckIsOpen(openViewName))
            lobby.TapView(openViewName);
    });

    public void OpenTreasureTalentPanel()
    {
        // Asked first, since going back closes the panel as well.
        bool wasOpen = treasureTalentPanel is not { Alpha: 0 };
        if (NContainerLobby.Instance?.TopViewName() != "UILuaStormLandPanel")
            NContainerLobby.Instance?.BackToMenu();
        if (wasOpen)
        {
            CloseTreasureTalentPanel();
            return;
        }

        treasureTalentPanel?.Alpha = 1;
        Push("_growthOpens");
    }

    public void CloseTreasureTalentPanel() => treasureTalentPanel?.Alpha = 0;

    public void OpenTreasurePanel() => OpenFromPanel("UILuaTreasurePanel");

    public void OpenTalentPanel() => OpenFromPanel("UILuaTalent");

    private void OpenFromPanel(string view)
    {
        if (treasureTalentPanel is null)
            return;

        CloseTreasureTalentPanel();
        Views.Over(view);
    }
}
