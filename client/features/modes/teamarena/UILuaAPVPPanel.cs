namespace Client.Features;

/// <summary>The arena in which three teams fight three others.</summary>
public sealed class UILuaAPVPPanel : NViewBase
{
    [Authored] public TeamArenaTabs tabs { get; set; } = null!;

    /// <summary>Asks for the page and opens it.</summary>
    public static void Show() => NRequest.ShowAPvpPanelRequest(static () => NContainerLobby.Instance?.ReplaceView("UILuaAPVPPanel"));

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        RefreshPanel();
        tabs.ChangTab(0);
    }

    public override void RefreshPanel()
    {
        var arena = NGlobal.MGame.APvpPackage;
        Push("_rank", arena.CurRank);
        Push("_best", NGlobal.MGame.playerInfo.APVPMaxRank);
        Push("_content1");
        Push("_apvpTeams");
        Push("_apvpPonit", arena.IsAttackedAPVP);
        Push("_apvpAwardPoint", arena.SyncAPvpAwardsId.Count > 0);
    }

    /// <summary>An attack may have cost the player's place. Who is looking at the record sees it there.</summary>
    public void HearOfAttack()
    {
        NRequest.RefreshAPvpRequest();
        if (tabs.pages[TeamArenaTabs.Records].ActiveSelf)
            tabs.ChangTab(TeamArenaTabs.Records);
    }
}
