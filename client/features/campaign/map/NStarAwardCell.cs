/*
 * Fills one box from its row in the table of star awards and from the stars the player has in that
 * chapter. SetCurStarAwardCell also stores chapter, type and index, which OnClickGetAward sends
 * with its request and uses again to redraw the cell once the answer is there.
 */
namespace Client.Features;

/// <summary>A box for the stars of a chapter: how near it is, what it gives, and the button that opens it.</summary>
public sealed class NStarAwardCell : Component
{
    private int _chapter;
    private int _eliteOrCommonType;
    /// <summary>
    /// Counts from 0, while the table and the request count grades from 1, hence the + 1 wherever
    /// it is used.
    /// </summary>
    private int _curIndex;

    [Authored] public Label m_starCountLabel { get; set; } = null!;
    [Authored] public Bar m_starSlider { get; set; } = null!;
    [Authored] public Sprite m_icon { get; set; } = null!;
    [Authored] public Button m_getAwardBtn { get; set; } = null!;

    /// <summary>The first of its rewards.</summary>
    [Authored] public AwardItem m_awardItem { get; set; } = null!;
    [Authored] public Label m_btnLabel { get; set; } = null!;

    /// <summary>What shows before it was opened, and after.</summary>
    [Authored] public Node[] m_isCompitly { get; set; } = [];

    public void SetCurStarAwardCell(int chapter, int type, int m_curIndex)
    {
        (_chapter, _eliteOrCommonType, _curIndex) = (chapter, type, m_curIndex);
        int grade = m_curIndex + 1;
        var game = NGlobal.MGame;
        var row = NGlobal.SysChapterStarAward.GetSingleChapterStarAward(chapter, type, grade);
        // A grade without a row hides the cell, and a later call with a row brings it back.
        Node.SetActive(row != null);
        if (row is null)
            return;

        // Stars beyond the need are cut off: 14 stars for a box of 10 show "10/10" and a full bar.
        // The state of the button is worked out from this cut number too.
        int stars = Math.Min(game.LevelDataPackageByType((LevelType)type)?.LevelCompleteStarCount(chapter) ?? 0, row.Star_Req);
        m_icon.SpriteName = NManagerGame.SetBigRmbIcon(grade);
        m_starCountLabel.Text = $"{stars}/{row.Star_Req}";
        m_starSlider.Value = (float)stars / row.Star_Req;
        m_awardItem.SetAward(row.Award_Type_1, row.Award_Count_1, false);

        var state = game.StarAwardPackage.SetBtnState(chapter, type, grade, stars);
        // Needs two nodes in this order, of which exactly one shows.
        m_isCompitly[0].SetActive(state != EAwardStatus.IsGet);
        m_isCompitly[1].SetActive(state == EAwardStatus.IsGet);
        m_getAwardBtn.IsEnabled = state == EAwardStatus.CanGet;
        m_btnLabel.Text = state.Word();
    }

    public void OnClickGetAward() => NRequest.GetChapterStarRequest((ChapterStarAwardType)(_curIndex + 1), _eliteOrCommonType, _chapter, () =>
    {
        // The state is read anew first, so the button and the opened sign are up to date before
        // the rewards come up.
        SetCurStarAwardCell(_chapter, _eliteOrCommonType, _curIndex);
        if (NGlobal.SysChapterStarAward.GetSingleChapterStarAward(_chapter, _eliteOrCommonType, _curIndex + 1) is { } row)
            NContainerLobby.Instance?.OpenRewardInfo(row.AwardList, ERewardTip.GetRewards);
    });
}
