/*
 * Answers whether the sign-up or the competition of some guild war season is running by the
 * server's clock. Each season keeps its dates as text and converts them whenever they are read;
 * one season whose span holds the present is enough.
 */
namespace Client.Features;

/// <summary>The dates of a season of the guild war.</summary>
public sealed partial class NSysGuildBattleSeason : NDataElement
{
    [Column("SEASON_NUMBER")] public int SeasonNumber { get; init; }
    [Column("SEQUENCE")] public int Sequence { get; init; } = 1;

    public int SignUpStartTime => NUtils.DateToLocalTime(SignUpStart);
    public int SignUpEndTime => NUtils.DateToLocalTime(SignUpEnd);
    public int CompetitionStartTime => NUtils.DateToLocalTime(CompetitionStart);
    public int CompetitionEndTime => NUtils.DateToLocalTime(CompetitionEnd);

    [Column("SIGNUP_START_TIME")] private string SignUpStart { get; init; } = "";
    [Column("SIGNUP_END_TIME")] private string SignUpEnd { get; init; } = "";
    [Column("COMPETITION_START_TIME")] private string CompetitionStart { get; init; } = "";
    [Column("COMPETITION_END_TIME")] private string CompetitionEnd { get; init; } = "";
}

public sealed class NSysGuildBattleSeasonList : NData<NSysGuildBattleSeason>
{
    public bool IsInSignUp() => ElementList.Exists(static season => IsNow(season.SignUpStartTime, season.SignUpEndTime));

    /// <summary>
    /// Stays false while the Society function isn't displayed, whatever the dates say.
    /// </summary>
    public bool IsInCompetition() => NGlobal.FunctionList.IsDisplayByFunctionType((int)EFunctionType.Society)
        && ElementList.Exists(static season => IsNow(season.CompetitionStartTime, season.CompetitionEndTime));

    /// <summary>
    /// The start counts and the end doesn't: a span from 100 to 200 holds at 100 and 199 but not at
    /// 200.
    /// </summary>
    private static bool IsNow(int start, int end) => NGlobal.MGame.ServerTime() is var now && start <= now && now < end;
}
