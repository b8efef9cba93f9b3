/*
 * Draws one reward of the day and claims it. DrawCell keeps the row's award in a field and picks
 * the card, button and mark by the status that the room package gives for its ID. Take sends that
 * ID, and the callback records the claim before it shows the rewards.
 */
namespace Client.Features;

/// <summary>What so many battles with others bring on one day, and the button that takes it.</summary>
public sealed class TogetherAwardCell : NTableCell
{
    private const int Waits = 1, Taken = 2;

    private NSysRankingAward _award = new();

    [Authored] public Sprite card { get; set; } = null!;
    [Authored] public Label battles { get; set; } = null!;
    [Authored] public NCommonObject[] rewards { get; set; } = [];
    [Authored] public Button take { get; set; } = null!;
    [Authored] public Sprite mark { get; set; } = null!;

    private static NDataMPVEPackage Room => NGlobal.MGame.MPVEPackage;

    public override void DrawCell(int index, object? data)
    {
        _award = (NSysRankingAward)data!;
        int status = Room.GetRewardStatueById(_award.ID);
        card.SpriteName = status switch { Waits => "card_gold", Taken => "card_off", _ => "card" };
        // The count is held between 0 and the goal, so 7 battles for a goal of 5 read 5/5.
        battles.Text = $"{Math.Min(Math.Max(0, Room.TodayOnlineCount), _award.rank_down)}/{_award.rank_down}";
        take.Node.SetActive(status == Waits);
        mark.Node.SetActive(status != Waits);
        mark.SpriteName = status == Taken ? "ui_check" : "ui_lock";
        NCommonObject.Show(rewards, _award.AwardList);
    }

    public void Take() => NRequest.GetBecomeDailyRewards(_award.ID, () =>
    {
        // Comes before the broadcast, so that rows drawn because of it read the new status.
        Room.SetMBecomeRewardList(_award.ID);
        NForestRoot.Broadcast("_togetherAwards", 0);
        NContainerLobby.Instance?.OpenRewardInfo(_award.AwardList, ERewardTip.RankReward, static () => { });
    });
}
