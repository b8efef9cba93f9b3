namespace Client.Features;

/// <summary>A day of the calendar with its gift. A tap takes today's; of all others it tells what they are.</summary>
public sealed class NSignInCell : Component
{
    private NSysMonthRegister m_gift = new();

    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;
    [Authored] public NSignInCellStatus m_status { get; set; } = null!;
    [Authored] public NCommonObject m_reward { get; set; } = null!;
    [Authored] public Label m_day { get; set; } = null!;

    /// <summary>Shines while today's gift waits.</summary>
    [Authored] public Node m_effect { get; set; } = null!;

    [Authored] public NSignInCellVip m_vip { get; set; } = null!;

    private static NDataSignInPackage Package => NGlobal.MGame.SignInPackage;

    private bool IsToday => m_gift.AwardDay == Package.TodayDay;

    public void Event(int id)
    {
        if (NGlobal.SysMonthRgister[id] is not { } gift)
            return;

        m_gift = gift;
        m_status.Event(gift);
        m_day.Text = $"{gift.AwardDay}";
        m_effect.SetActive(IsToday && Package.SignTimes == 0);
        m_vip.Event(gift.VipLevel);
        m_reward.ShowReward(gift.AwardType, gift.AwardId, gift.AwardCount);
    }

    internal void OnClick()
    {
        if (!IsToday)
            OpenTip();
        else if (Package.NeedsVip(m_gift))
            NContainerLobby.Instance?.VipLack(NManagerLanguage.TextByKeyAndValue("signin_no_vip", m_gift.VipLevel));
        else if (Package.Claimable(m_gift) is { Count: > 0 } rewards)
            Claim(rewards);
        else
            OpenTip();
    }

    /// <summary>Shows only what the server has given: it refuses at midnight, and the game may be closed while the rewards show.</summary>
    private void Claim(List<NRewardItemData> rewards)
    {
        var gift = m_gift;
        NRequest.SendSignMessage(gift.ID, () =>
        {
            if (Package.SignTimes == 0)
                NGlobal.MBehavior.SignIn(1);
            Package.SignedIn(gift);
            m_treeRoot.Push("_accumulativeSignIn");
            m_treeRoot.Push("_signInTimesLabel", Package.SignInDays);
            Event(m_gift.ID);
            NForestRoot.Broadcast("_dailyCheckPoint");
            NContainerLobby.Instance?.OpenRewardInfo(rewards, ERewardTip.Sign);
        });
    }

    private void OpenTip() =>
        Views.Explain(NIntent.With(("rewardItemData", m_gift.AwardData), ("iconGO", Node), ("oriention", 2)));
}
