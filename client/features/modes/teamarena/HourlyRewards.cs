using System.Collections;

namespace Client.Features;

/// <summary>What the player's place in the arena of three teams has brought since it was last taken.</summary>
public sealed class HourlyRewards : NTreeLeaf
{
    [Authored] public AwardItem[] rewards { get; set; } = [];

    /// <summary>When the next hour is full.</summary>
    [Authored] public Label next { get; set; } = null!;
    [Authored] public Button take { get; set; } = null!;

    private static NDataAPVPPackage Trio => NGlobal.MGame.APvpPackage;

    public void Take()
    {
        var gathered = Trio.GetCumulativeRewardList();
        if (gathered.Count == 0)
        {
            Views.Tip("hourly_none");
            return;
        }

        NRequest.RequestGetCumulativeRewards(() =>
        {
            Event();
            NContainerLobby.Instance?.OpenRewardInfo(gathered, ERewardTip.RankReward);
        });
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        var gathered = Trio.GetCumulativeRewardList();
        for (int i = 0; i < rewards.Length; i++)
        {
            rewards[i].Node.SetActive(i < gathered.Count);
            if (i < gathered.Count)
                rewards[i].SetAward(gathered[i].AwardType, gathered[i].AwardCount, isHave_x: false);
        }

        take.ShowReady(gathered.Count > 0, "btn_positive");
    }

    protected override void OnEnable() => StartRoutine(CountDown());

    /// <summary>With a full hour the page is loaded anew, for it holds more.</summary>
    private IEnumerator CountDown()
    {
        while (true)
        {
            int seconds = Trio.SubLeftTime();
            next.Text = NManagerLanguage.TextByKeyAndValue("hourly_next", NUtils.ShortClock(seconds));
            yield return 1f;
            if (Trio.SubLeftTime() > seconds)
                NManagerNet.Instance.Look(() => NRequest.ShowAPvpPanelRequest(Event));
        }
    }
}
