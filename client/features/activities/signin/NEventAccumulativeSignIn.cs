/*
 * Shows the next reward for the total of days signed in and lets the player claim it. The lobby
 * chooses the reward, and SignInRewardIDs tells whether it waits; NDataSignInPackage adds ids
 * there as days are signed in. A claim goes to the server first, and only its reply removes the id
 * and opens the reward window.
 */
namespace Client.Features;

/// <summary>The next reward for many days signed in, whatever their months.</summary>
public sealed class NEventAccumulativeSignIn : NTreeLeaf
{
    private const string Ready = "c1bt08";
    private const int SoManyOf = 422;

    [Authored] public NCommonObject[] m_rewards { get; set; } = [];
    [Authored] public Button m_button { get; set; } = null!;

    /// <summary>Shines while the reward waits.</summary>
    [Authored] public Node m_effect { get; set; } = null!;
    [Authored] public Label m_total { get; set; } = null!;

    private static NDataSignInPackage Package => NGlobal.MGame.SignInPackage;

    /// <summary>
    /// Asked anew at each read, and null without a lobby; then neither a tap nor an update does
    /// anything.
    /// </summary>
    private static NSysRankingAward? Award => NContainerLobby.Instance?.CheckAwardData();

    public void Claim()
    {
        if (Award is not { } award)
            return;

        // The waiting list is asked before the total. With rank_up 30 and 28 days signed in the
        // tip names 30; with 30 days and no waiting id, the reward counts as taken.
        if (Package.SignInRewardIDs.Contains(award.ID))
            Take(award);
        else if (Package.SignInAll < award.rank_up)
            Views.Tip("signin_accumulative", award.rank_up);
        else
            Views.Tip("signin_have_get");
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (Award is not { } award)
            return;

        bool waits = Package.SignInRewardIDs.Contains(award.ID);
        m_total.Text = NManagerLanguage.TextByKeyAndValue(SoManyOf, Package.SignInAll, award.rank_up);
        m_button.ShowReady(waits, Ready);
        m_effect.SetActive(waits);
        NCommonObject.Show(m_rewards, award.AwardList);
    }

    private void Take(NSysRankingAward award) => NRequest.RequestRewardRankingAward(award.ID, RankingType.SUM_REGISTER, given =>
    {
        // Removed before the window opens, so a further tap can't request the same reward again.
        Package.SignInRewardIDs.RemoveAll(id => id == award.ID);
        NContainerLobby.Instance?.OpenRewardInfo(award.AwardList, ERewardTip.GetRewards, () =>
        {
            NRequest.Take(given);
            NForestRoot.Broadcast("_dailyCheckPoint");
            Event();
        });
    });
}
