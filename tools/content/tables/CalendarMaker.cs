namespace Content;

/// <summary>Makes the gifts for signing in. All months give the same, each as many as it has days.</summary>
public static class CalendarMaker
{
    private const int Diamonds = 1, Gold = 2, Item = 10;

    public static void Make(List<Line> lines, string text)
    {
        var table = new TableFile(Path.Combine(text, "Data/DataMonthRegister.bytes"), "made from calendar.txt, where changes belong");
        var (years, gifts) = (lines[0], lines[1..]);
        for (var month = new DateOnly((int)years.ToNumber(years.Word(1)), 1, 1); month.Year <= years.ToNumber(years.Word(2)); month = month.AddMonths(1))
        {
            foreach (var (i, gift) in gifts.Take(DateTime.DaysInMonth(month.Year, month.Month)).Index())
                table.Add(Row(month, i + 1, gift));
        }

        table.Save();
    }

    private static Dictionary<string, object> Row(DateOnly month, int day, Line gift)
    {
        var (type, id, count) = gift.Name switch
        {
            "diamonds" => (Diamonds, "0", gift.Word(1)),
            "gold" => (Gold, "0", gift.Word(1)),
            "item" => (Item, gift.Word(1), gift.Word(2)),
            _ => throw gift.Fault($"'{gift.Name}' is no gift"),
        };
        return new()
        {
            ["ID"] = (month.Year * 100 + month.Month) * 100 + day, ["AWARD_YEAR"] = month.Year, ["AWARD_MONTH"] = month.Month, ["AWARD_DAY"] = day,
            ["VIP_LEVEL"] = 0, ["AWARD_TYPE"] = type, ["AWARD_ID"] = id, ["AWARD_COUNT"] = count, ["VIP_COUNT"] = 1,
        };
    }
}
