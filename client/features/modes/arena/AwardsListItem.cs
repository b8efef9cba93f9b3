namespace Client.Features;

/// <summary>What a rank of the arena brings.</summary>
public sealed class AwardsListItem : Component
{
    private const int RankText = 1010009;

    [Authored] public AwardItem[] m_awardsItem { get; set; } = [];
    [Authored(Optional = true)] public Label? m_rankingNum { get; set; }

    /// <param name="mailId">The mail that holds the awards; 0 for the rank's own.</param>
    public void SetAwardsItem(int ranking, int mailId)
    {
        string text = NGlobal.SysStaticMail[mailId != 0 ? mailId : NGlobal.SysComptionrankUp[ranking]?.sys_static_mail_id ?? 0]?.currency ?? "";
        // What stands behind the last ";" isn't meant to be seen.
        var awards = NDataElement.ParseAward(text.AsSpan(0, text.LastIndexOf(';') + 1));
        for (int i = 0; i < m_awardsItem.Length; i++)
        {
            m_awardsItem[i].Node.SetActive(i < awards.Count);
            if (i < awards.Count)
                m_awardsItem[i].SetAward(awards[i].AwardType, awards[i].AwardCount, isHave_x: false);
        }

        m_rankingNum?.Text = NManagerLanguage.TextByKeyAndValue(RankText, ranking);
    }
}
