/*
 * Walks through each day from the start of one year to the end of another and adds a row for it to
 * both tables. The first line given holds the two years, the lines named feature take turns on the
 * wheel, and the rest are the gifts, found by the day of the month. Both tables are saved only
 * after the last day, so a fault thrown on the way leaves them unsaved.
 */
namespace Content;

/// <summary>
/// Makes the gifts for signing in, which all months give alike, each as many as it has days, and what the wheel of the VIPs
/// features, one line a day, again and again.
/// </summary>
public static class CalendarMaker
{
    private const string Feature = "feature";
    private const int Diamonds = 1, Gold = 2, Item = 10;
    private const int LongestMonth = 31;

    public static void Make(List<Line> lines, string text)
    {
        const string origin = "made from calendar.txt, where changes belong";
        var gifts = new TableFile(Path.Combine(text, "Data/DataMonthRegister.bytes"), origin);
        var wheel = new TableFile(Path.Combine(text, "Data/DataMonthVipLotto.bytes"), origin);
        var years = lines[0];
        var features = lines.FindAll(static line => line.Name == Feature);
        var each = lines[1..].FindAll(static line => line.Name != Feature);
        // Day 31 takes the last gift, so there must be exactly 31; shorter months just don't reach
        // the last ones.
        if (each.Count != LongestMonth)
            throw years.Fault($"there are {each.Count} gifts, but {LongestMonth} days in a month");

        if (features.Count == 0)
            throw years.Fault($"a line '{Feature}' is needed for the wheel of the VIPs");

        int first = (int)years.ToNumber(years.Word(1)), last = (int)years.ToNumber(years.Word(2));
        if (first > last)
            throw years.Fault($"the year {last} is before {first}");

        for (var day = new DateOnly(first, 1, 1); day.Year <= last; day = day.AddDays(1))
        {
            gifts.Add(each[day.Day - 1].Make(gift => Row(day, gift)));
            // DayNumber runs on over the ends of months and years, so with 3 features each comes
            // every third day without a break.
            var feature = features[day.DayNumber % features.Count];
            wheel.Add(new()
            {
                ["ID"] = Id(day), ["AWARD_YEAR"] = day.Year, ["AWARD_MONTH"] = day.Month, ["AWARD_DAY"] = day.Day,
                ["REWARD_ACTOR_ID"] = feature.Word(1), ["REWARD_ITEM_ID_1"] = feature.Word(2), ["REWARD_ITEM_ID_2"] = feature.Word(3),
            });
        }

        gifts.Save();
        wheel.Save();
    }

    /// <summary>
    /// The fifth of March 2024 gives (2024 * 100 + 3) * 100 + 5 = 20240305.
    /// </summary>
    private static int Id(DateOnly day) => (day.Year * 100 + day.Month) * 100 + day.Day;

    private static Dictionary<string, object> Row(DateOnly day, Line gift)
    {
        // Diamonds and gold need no id, so their first word is the count; an item has its id
        // first.
        var (type, id, count) = gift.Name switch
        {
            "diamonds" => (Diamonds, "0", gift.Word(1)),
            "gold" => (Gold, "0", gift.Word(1)),
            "item" => (Item, gift.Word(1), gift.Word(2)),
            _ => throw gift.Fault($"'{gift.Name}' is no gift"),
        };
        float vip = gift.Get("vip", 0);
        return new()
        {
            ["ID"] = Id(day), ["AWARD_YEAR"] = day.Year, ["AWARD_MONTH"] = day.Month, ["AWARD_DAY"] = day.Day,
            ["VIP_LEVEL"] = vip, ["AWARD_TYPE"] = type, ["AWARD_ID"] = id, ["AWARD_COUNT"] = count, ["VIP_COUNT"] = vip > 0 ? 2 : 1,
        };
    }
}
