/*
 * Runs the page of fights for score: rivals, chests for the week and the day, and the purchase of
 * fights and new rivals. Load fetches a page and Show draws all of it; after a purchase, a sweep
 * or an opened chest, Load runs again instead of the figures being changed here. Clicks on rivals
 * and chests arrive as tree events, bound in OnStart. Fights themselves go on through the team
 * panel, which finds the rival in NGlobal.MGame.
 */
namespace Client.Features;

/// <summary>The week's fights for score.</summary>
public sealed class ScoreGamePage : NTreeLeaf
{
    /// <summary>
    /// The status of a chest that has been emptied; NScoreGameRewardItem uses the same value.
    /// </summary>
    private const int Taken = 2;
    private const int TakenTip = 202;
    private const int Free = 2005;

    /// <summary>
    /// An empty page until the first reply, so the figures derived from it can be read earlier.
    /// </summary>
    private ScoreGameFindEnemiesResponse _page = new();

    [Authored] public NScoreGameEnemyItem[] rivals { get; set; } = [];
    [Authored] public Node nobody { get; set; } = null!;
    [Authored] public NScoreGameRewardItem[] week { get; set; } = [];
    [Authored] public NScoreGameRewardItem[] day { get; set; } = [];

    /// <summary>Below the chests.</summary>
    [Authored] public Bar weekBar { get; set; } = null!;
    [Authored] public Bar dayBar { get; set; } = null!;
    [Authored] public Label score { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public Label left { get; set; } = null!;
    [Authored] public Label refreshPrice { get; set; } = null!;

    /// <summary>
    /// Buying lowers TodayChallengeCount, so it raises this without touching the free count. With 5
    /// free, 5 fought and 2 bought, the count is 3: 2 fights are left, and FightsToday gives 3 + 2
    /// = 5.
    /// </summary>
    private int FightsLeft => _page.FreeChallengeCount - _page.TodayChallengeCount;

    /// <summary>Fights that were bought took one off the count.</summary>
    private int FightsToday => _page.TodayChallengeCount + _page.BuyNumber;

    /// <summary>
    /// With three free refreshes set, counts 0, 1 and 2 cost nothing and the price holds from 3 on.
    /// </summary>
    private int RefreshPrice => _page.RefreshCount < Setting("abroad_refreshes") ? 0 : Setting("abroad_refresh_price");

    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    /// <summary>
    /// The page may be gone by the time the reply comes, and its labels with it.
    /// </summary>
    public void Load() => NRequest.RequestScoreGame(page =>
    {
        if (this.Alive())
            Show(page);
    });

    public void Refresh()
    {
        // Free refreshes go out without a question. Either way Load follows, to fetch the new
        // rivals.
        if (RefreshPrice == 0)
            NRequest.RequestUpdateEnemies(Load);
        else
            Pay("abroad_ask_rivals", RefreshPrice, () => NRequest.RequestUpdateEnemies(Load));
    }

    public void BuyFight() => Pay("abroad_ask_fight", Setting("abroad_fight_price"), () => NRequest.RequestBuyChallengeCount(1, Load));

    protected override void OnStart()
    {
        // The casts rest on what the items push: the enemy item itself for the first two, the
        // reward data for the third.
        TreeRoot?.AddListener("_challenge_enemy", (_, item) => Challenge((NScoreGameEnemyItem)item!));
        TreeRoot?.AddListener("_sweep_enemy", (_, item) => Sweep((NScoreGameEnemyItem)item!));
        TreeRoot?.AddListener("_get_week_reward", (_, reward) => Take((WeekScoreRewards)reward!));
    }

    private static int Setting(string key) => NGlobal.SysConfig.GetIntConfigValue(key);

    /// <summary>
    /// Asks first and compares the money only on agreement, so the balance at that moment counts.
    /// Nothing is deducted here; the requests bring back the new player data.
    /// </summary>
    private static void Pay(string question, int price, Callback agreed) =>
        Views.Ask(NManagerLanguage.TextByKeyAndValue(question, price), EMessageType.EMT_TWOBTN, () =>
        {
            if (NGlobal.MGame.playerInfo.Rmb >= price)
                agreed();
            else
                Lobby?.TipTopUp();
        });

    private void Show(ScoreGameFindEnemiesResponse page)
    {
        // Has to come first: FightsLeft, FightsToday and RefreshPrice below read it.
        _page = page;
        score.Text = page.MyCurScore.AsText();
        rank.Text = page.MyRanking.AsText();
        left.Text = NManagerLanguage.TextByKeyAndValue("abroad_left", FightsLeft);
        refreshPrice.Text = RefreshPrice == 0 ? NManagerLanguage.TextByKeyAndValue(Free) : RefreshPrice.AsText();
        nobody.SetActive(page.Enemy.Count == 0);
        for (int i = 0; i < rivals.Length; i++)
        {
            rivals[i].Node.SetActive(i < page.Enemy.Count);
            if (i >= page.Enemy.Count)
                continue;

            rivals[i].SetEnemyData(page.Enemy[i]);
            // Must follow SetEnemyData, which switches the button by status. A sweep is offered
            // only for an open fight and a rival no stronger than StrongestFight: at 5000, a rival
            // of 5000 qualifies and one of 5001 doesn't.
            rivals[i].sweep.SetActive(rivals[i].button.ActiveSelf && page.Enemy[i].FightingNum <= page.StrongestFight);
        }

        // Steps beyond the number of chests are cut off, so that bar and chests show the same
        // ones.
        weekBar.ShowSteps(page.MyCurScore, [.. page.WeekScoreRewards.Take(week.Length).Select(static reward => reward.TargetScore)]);
        dayBar.ShowSteps(FightsToday, [.. page.DailyGameCountRewards.Take(day.Length).Select(static reward => reward.TargetCount)]);
        for (int i = 0; i < Math.Min(week.Length, page.WeekScoreRewards.Count); i++)
            week[i].SetRewardData(page.MyCurScore, page.WeekScoreRewards[i]);
        // Those for a day's fights look and work the same.
        for (int i = 0; i < Math.Min(day.Length, page.DailyGameCountRewards.Count); i++)
        {
            var reward = page.DailyGameCountRewards[i];
            // Wrapped as a weekly reward with the count of fights as its target, so that one item
            // type and one Take serve both.
            day[i].SetRewardData(FightsToday, new()
            {
                RewardId = reward.RewardId, GetRewardsStatus = reward.GetRewardsStatus, TargetScore = reward.TargetCount, Rewards = { reward.Rewards },
            });
        }
    }

    /// <summary>
    /// With no fight left it offers to buy one and still returns false. The purchase doesn't resume
    /// the challenge or sweep; the player has to click again.
    /// </summary>
    private bool HasFight()
    {
        if (FightsLeft > 0)
            return true;

        BuyFight();
        return false;
    }

    private void Challenge(NScoreGameEnemyItem rival)
    {
        if (!HasFight())
            return;

        // Set before the team panel opens, because the Start of this team in TeamKinds reads the
        // rival from here.
        NGlobal.MGame.crossServerCurrentEnemyId = (int)rival.Enemy.Id;
        NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_Cross_Server_Score_Pvp, isRoomer: false);
    }

    private void Sweep(NScoreGameEnemyItem rival)
    {
        // The currency comes first in the list, then the contents of the cards with IsGet 1. The
        // reward is taken and the page loaded only in the callback given to the reward window.
        if (HasFight())
            NRequest.RequestSweepEnemy(rival.Enemy.Id, settled => Lobby?.OpenRewardInfo(
                [
                    new() { AwardType = (int)CommonAwardType.CSPVP_GOLD_CURRENCY, AwardCount = settled.RewardCron },
                    .. settled.RandomReward.Where(static card => card.IsGet == 1).SelectMany(static card => card.CommonReward).Select(NRewardItemData.Of),
                ], ERewardTip.GetRewards, () =>
                {
                    NRequest.Take(settled.CommonRewardRes);
                    Views.Tip("abroad_score_gain", settled.RewardScore);
                    Load();
                }));
    }

    /// <summary>Opens a chest, or shows what it holds.</summary>
    private void Take(WeekScoreRewards reward)
    {
        List<NRewardItemData> things = [.. reward.Rewards.Select(NRewardItemData.Of)];
        // The reward's id tells whether it is a daily one, and so whether its target is measured
        // in fights or in score. A daily chest for 5 fights only shows its contents at 4 and is
        // collected at 5.
        bool daily = _page.DailyGameCountRewards.Any(day => day.RewardId == reward.RewardId);
        if (reward.GetRewardsStatus == Taken)
            Views.Tip(TakenTip);
        else if (reward.TargetScore > (daily ? FightsToday : _page.MyCurScore))
            Views.Over("UILuaLevelMapBoxShow", NIntent.With(("_pvebox", things)));
        else
            NRequest.RequestRewardsCollect(reward.RewardId, given => Lobby?.OpenRewardInfo(things, ERewardTip.Box, () =>
            {
                NRequest.Take(given);
                Load();
            }));
    }
}
