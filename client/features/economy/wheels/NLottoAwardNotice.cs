namespace Client.Features;

/// <summary>What the panel of a draw shows as its best prizes.</summary>
public sealed partial class NLottoAwardNotice : NDataElement
{
    [Column("LOTTO_TYPE")] public int lotto_type { get; init; }
    [Column("AWARD")] public string awards { get; init; } = "";
    [Column("AWARD")] public List<NRewardItemData> AwardList { get; init; } = [];
}

public sealed class NLottoAwardNoticeList : NData<NLottoAwardNotice>
{
    public List<NRewardItemData>? GetShowLottoAwardsByType(int lottoType) =>
        ElementList.Find(row => row.lotto_type == lottoType)?.AwardList;
}
