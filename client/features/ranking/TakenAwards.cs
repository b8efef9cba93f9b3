namespace Client.Features;

/// <summary>The money that a ranking's rewards have brought so far. The value says which ranking.</summary>
public sealed class TakenAwards : NTreeLeaf
{
    /// <summary>Seen once there is something to tell.</summary>
    [Authored] public Node word { get; set; } = null!;
    [Authored] public AwardItem[] money { get; set; } = [];

    /// <summary>Counts one kind of it.</summary>
    public static int Sum(int ranking, CommonAwardType money) => Taken(ranking).Sum(award => award.AwardCountByType((int)money));

    protected override void TreeData(string? eventKey, object? data)
    {
        List<(int Type, int Count)> sums =
        [
            .. from award in Taken(data.AsInt() ?? 0)
               from part in award.AwardList
               where part.AwardType != (int)CommonAwardType.ITEM
               group part.AwardCount by part.AwardType into same
               orderby same.Key
               select (same.Key, same.Sum()),
        ];
        word.SetActive(sums.Count > 0);
        for (int i = 0; i < money.Length; i++)
        {
            money[i].Node.SetActive(i < sums.Count);
            if (i < sums.Count)
                money[i].SetAward(sums[i].Type, sums[i].Count, isHave_x: false);
        }
    }

    private static IEnumerable<NSysRankingAward> Taken(int ranking) =>
        (NGlobal.SysRankingAwardList.GetRankingAwardByType(ranking) ?? []).Where(static award => RankAwardCell.StateOf(award) == EAwardStatus.IsGet);
}
