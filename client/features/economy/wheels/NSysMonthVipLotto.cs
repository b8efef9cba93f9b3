/*
 * Tells which hero and items the VIP draw features on a given day, from a table with one date to a
 * row. The list searches its rows for the date and returns the prizes that the row puts together,
 * or null if no row has that date.
 */
namespace Client.Features;

/// <summary>The hero and the items that a day features.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysMonthVipLotto : NDataElement
{
    [Column("AWARD_YEAR")] public int AwardYear { get; init; }
    [Column("AWARD_MONTH")] public int AwardMonth { get; init; }
    [Column("AWARD_DAY")] public int Award_day { get; init; }
    [Column("REWARD_ACTOR_ID")] public int AwardActorId { get; init; }

    [Column("REWARD_ITEM_ID_1")] public int FirstItem { get; init; }
    [Column("REWARD_ITEM_ID_2")] public int SecondItem { get; init; }
    [Column("REWARD_ITEM_ID_3")] public int ThirdItem { get; init; }

    /// <summary>
    /// Built at first use and kept, with empty slots left out: ids 7, 0 and 9 give 7 and 9, so
    /// AwardList still gets two items.
    /// </summary>
    public List<int> Award_items => field ??= [.. new[] { FirstItem, SecondItem, ThirdItem }.Where(static id => id != 0)];

    /// <summary>The hero, then the first two items.</summary>
    public List<NRewardItemData> AwardList =>
    [
        new() { AwardType = (int)CommonAwardType.ACTOR, AwardId = AwardActorId, AwardCount = 1 },
        .. Award_items.Take(2).Select(static item => new NRewardItemData { AwardType = (int)CommonAwardType.ITEM, AwardId = item }),
    ];
}

public sealed class NSysMonthVipLottoList : NData<NSysMonthVipLotto>
{
    public List<NRewardItemData>? GetVipLottoAwardsByDate(int years, int month, int days) =>
        ElementList.Find(row => row.AwardYear == years && row.AwardMonth == month && row.Award_day == days)?.AwardList;

    public List<NRewardItemData>? GetVipLottoAwardsOfToday()
    {
        // The day follows the server's time, so the device's clock has no say in it.
        var today = NUtils.GetDateTimeByTimestamps(NGlobal.MGame.ServerTime());
        return GetVipLottoAwardsByDate(today.Year, today.Month, today.Day);
    }
}
