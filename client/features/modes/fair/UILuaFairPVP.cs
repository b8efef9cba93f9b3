/*
 * Shows the state of the search by one value, the match package's EnemyInfo: null means still
 * searching, anything else is the opponent to draw. The package fills it before it raises
 * MatchSuccess, so the listener set up on opening only has to redraw. Leaving goes through Cancel,
 * which waits for the request's outcome before it closes the panel.
 */
namespace Client.Features;

/// <summary>Waits for an opponent of equal strength, and shows who it is.</summary>
public sealed class UILuaFairPVP : NViewBase
{
    [Authored] public PlayerHeadIcon own { get; set; } = null!;
    [Authored] public Label ownName { get; set; } = null!;
    [Authored] public PlayerHeadIcon rival { get; set; } = null!;
    [Authored] public Label rivalName { get; set; } = null!;

    /// <summary>Shown until somebody is found.</summary>
    [Authored] public Node searching { get; set; } = null!;
    [Authored] public Node cancel { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var player = Game.playerInfo;
        own.SetPlayerHeadIcon(player.Icon, player.Iconkuang, player.Level);
        ownName.Text = player.NickName;
        // Registering replaces the listener of an earlier panel. Nothing here removes it, so it
        // can be called after this panel is gone, hence the check.
        Game.FairPVPPackage.RegisterEvent(MFairPVPEventStatus.MatchSuccess, _ =>
        {
            if (this.Alive())
                ShowRival();
            return null;
        });
        // An opponent may have been found before the listener stood; this draws him then.
        ShowRival();
    }

    /// <summary>Once an opponent is found, nobody goes back.</summary>
    public override void KeyBack()
    {
        if (cancel.ActiveSelf)
            Cancel();
    }

    /// <summary>
    /// The callback runs after a refusal as well as after an answer, so the panel closes either
    /// way.
    /// </summary>
    public void Cancel() => NRequest.RequestCancelMatchFairBattle(static () =>
    {
        // Somebody was found meanwhile, and the match begins.
        if (Game.FairPVPPackage.EnemyInfo != null)
            return;

        Game.FairPVPPackage.UnRegisterPush();
        NContainerLobby.Instance?.BackView();
    });

    private void ShowRival()
    {
        var found = Game.FairPVPPackage.EnemyInfo;
        searching.SetActive(found is null);
        cancel.SetActive(found is null);
        rival.Node.SetActive(found != null);
        rivalName.Text = found?.NickName ?? NManagerLanguage.TextByKeyAndValue("fair_searching");
        if (found != null)
            rival.SetPlayerHeadIcon(found.Icon, found.IconKuang, found.UserRank);
    }
}
