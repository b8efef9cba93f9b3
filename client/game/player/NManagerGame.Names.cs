/*
 * Turns ids, timestamps and counts into the text that panels show. Names and most dates are looked
 * up through NManagerLanguage, names and icons of rewards are asked of the scripts through Ask,
 * and large numbers are formatted in place. All of it is static and keeps no state;
 * GetCompetitionedTime alone depends on the server's clock, which it reads through NGlobal.MGame.
 */
namespace Client.Game;

/// <summary>Texts of actors, dates and numbers.</summary>
public sealed partial class NManagerGame
{
    /// <summary>
    /// Taken off a monster's id to get the key of its text: monster 50012 has key 12.
    /// </summary>
    private const int MonsterTexts = 50000;
    private const int MinuteSeconds = 60;
    private const int Date = 514, FromDateToDate = 556;

    public static string GetMonsterName(int id) => NManagerLanguage.TextByKeyAndValue(id - MonsterTexts);

    /// <param name="id">The key of the name, such as 1110001 for hero 110001.</param>
    public static string GetPlayerActorName(int id) => NManagerLanguage.TextByKeyAndValue(id);

    /// <summary>
    /// The offset puts one more digit in front: 1000000 + 110001 gives key 1110001. A skin's id is
    /// used as it stands, whereas QualityNameText goes back to the base hero first.
    /// </summary>
    public static string HeroName(int actorid) => GetPlayerActorName(NUtils.NumberOffset(actorid, 1) + actorid);

    /// <summary>The sprite of a hero's class.</summary>
    public static string GetActorMoveType(int actorid) => NGlobal.HeroInfoList[actorid] is { } hero ? $"c2zy{(int)hero.ClassType}" : "";

    /// <summary>
    /// An id without a hero gives 0 instead of failing.
    /// </summary>
    public static int GetActorCareer(int actorid) => (int)(NGlobal.HeroInfoList[actorid]?.ClassType ?? 0);

    /// <summary>The names and the picture of a kind of reward, which the scripts know.</summary>
    public static string GetModelName(int awardType) => Ask<string>("GetModelNameByType", awardType) ?? "";

    /// <summary>
    /// A null answer from the script becomes empty text, so callers need no check.
    /// </summary>
    public static string GetCurrencyName(int awardType) => Ask<string>("GetCurrencyNameByType", awardType) ?? "";

    public static string LoadCurrencyIcon(int awardType) => Ask<string>("GetCurrencyIconByType", awardType) ?? "";

    public static string GetYearMonthDayStr(int sec)
    {
        var date = NUtils.GetDateTimeByTimestamps(sec);
        return NManagerLanguage.TextByKeyAndValue(Date, date.Year, date.Month, date.Day, date.Hour);
    }

    public static string GetMonthDayHoursStr(int sec1, int sec2)
    {
        // The text takes both dates before both hours: 3 May 10:00 to 5 May 22:00 is passed as 5,
        // 3, 5, 5, 10, 22.
        var (first, last) = (NUtils.GetDateTimeByTimestamps(sec1), NUtils.GetDateTimeByTimestamps(sec2));
        return NManagerLanguage.TextByKeyAndValue(FromDateToDate, first.Month, first.Day, last.Month, last.Day, first.Hour, last.Hour);
    }

    /// <summary>
    /// Formatted by .NET's "f" in the current culture, not by the language table.
    /// </summary>
    public static string GetYearMonthDayString(int value) => NUtils.GetDateTimeByTimestamps(value).ToString("f");

    /// <summary>How long ago something was, in its largest unit.</summary>
    public static string GetCompetitionedTime(int competitionedTime)
    {
        // Both are seconds of the server's clock. A time still ahead makes this negative, which
        // ends in the last case and reads as one minute.
        int ago = NGlobal.MGame.ServerTime() - competitionedTime;
        // The largest unit has to be tested first. Bounds are exclusive and division drops the
        // rest: 150 seconds read as 2 minutes, and 60 or fewer as 1.
        return ago switch
        {
            > NConstValue.OneDay => NManagerLanguage.TextByKeyAndValue("time_afterdays", ago / NConstValue.OneDay),
            > NConstValue.OneHour => NManagerLanguage.TextByKeyAndValue("time_afterHours", ago / NConstValue.OneHour),
            > MinuteSeconds => NManagerLanguage.TextByKeyAndValue("time_afterMins", ago / MinuteSeconds),
            _ => NManagerLanguage.TextByKeyAndValue("time_afterMins", 1),
        };
    }

    /// <summary>Large numbers as 100.0K, 1.50M and 2.00B.</summary>
    public static string ChangeNumberByValue(int value) => value switch
    {
        >= 1_000_000_000 => $"{value / 1e9:f2}B",
        >= 1_000_000 => $"{value / 1e6:f2}M",
        >= 100_000 => $"{value / 1e3:f1}K",
        _ => $"{value}",
    };
}
