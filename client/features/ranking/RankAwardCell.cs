/*
 * Shows what a range of ranks gives and lets the player take it. StateOf asks the ladder's own
 * package for a number, State turns that into an EAwardStatus, and DrawCell chooses the card,
 * button and mark by it. Take works on the row drawn last: it sends the request, opens the reward
 * window, and hands it a callback that takes the goods and broadcasts the ladder's type.
 */
namespace Client.Features;

/// <summary>What reaching a rank brings, and the button that takes it.</summary>
public sealed class RankAwardCell : NTableCell
{
    private NSysRankingAward _award = new();

    [Authored] public Sprite card { get; set; } = null!;
    [Authored] public Sprite cup { get; set; } = null!;
    [Authored] public Label word { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public NCommonObject[] rewards { get; set; } = [];
    [Authored] public Button take { get; set; } = null!;

    /// <summary>Says that it is out of reach, or taken.</summary>
    [Authored] public Sprite mark { get; set; } = null!;

    /// <summary>
    /// The packages are asked with rank_down, the range's largest rank number: a range from 11 to
    /// 20 is reached at 20. Other types, such as signing in, give None, which is drawn like a
    /// locked row.
    /// </summary>
    public static EAwardStatus StateOf(NSysRankingAward award) => (RankingType)award.ranking_type switch
    {
        RankingType.COMPETITION_RANKING => State(NGlobal.MGame.CompetionPackage.GetAwardStateById(award.rank_down, award.ID)),
        RankingType.ALL_DEMON_TOWER => State(NGlobal.MGame.PataPackage.GetPataAwardStateById(award.rank_down, award.ID)),
        RankingType.APVP_RANKING => State(NGlobal.MGame.APvpPackage.GetAPvpAwardStateById(award.rank_down, award.ID)),
        _ => EAwardStatus.None,
    };

    public override void DrawCell(int index, object? data)
    {
        // The table has to hand over an NSysRankingAward; the cast throws on another kind.
        _award = (NSysRankingAward)data!;
        var state = StateOf(_award);
        card.SpriteName = state switch { EAwardStatus.CanGet => "card_gold", EAwardStatus.IsGet => "card_off", _ => "card" };
        bool tower = _award.ranking_type == (int)RankingType.ALL_DEMON_TOWER;
        cup.SpriteName = tower ? "cur_tower" : "ui_trophy";
        word.Text = NManagerLanguage.TextByKeyAndValue(tower ? "tower_reach" : "arena_rank");
        rank.Text = _award.rank_down.AsText();
        // Button and mark exclude each other, so the mark needs a sprite for just two cases, taken
        // and locked.
        take.Node.SetActive(state == EAwardStatus.CanGet);
        mark.Node.SetActive(state != EAwardStatus.CanGet);
        mark.SpriteName = state == EAwardStatus.IsGet ? "ui_check" : "ui_lock";
        NCommonObject.Show(rewards, _award.AwardList);
    }

    /// <summary>
    /// The window lists the table's rewards, but what is taken is the server's reply.
    /// </summary>
    public void Take() => NRequest.RequestRewardRankingAward(_award.ID, (RankingType)_award.ranking_type, given =>
        NContainerLobby.Instance?.OpenRewardInfo(_award.AwardList, ERewardTip.RankReward, () =>
        {
            NRequest.Take(given);
            NForestRoot.Broadcast("_rankAwards", _award.ranking_type);
        }));

    /// <summary>
    /// A number other than 0 and 1 counts as not reached, so an unknown state never offers the
    /// button.
    /// </summary>
    private static EAwardStatus State(int state) => state switch
    {
        AwardState.Taken => EAwardStatus.IsGet,
        AwardState.Waits => EAwardStatus.CanGet,
        _ => EAwardStatus.NoComplete,
    };
}
