namespace Client.Features;

/// <summary>The day of surprise levels, which ends early in the morning by the server's clock.</summary>
internal static class GameDay
{
    public const int Length = NConstValue.OneDay;
    public const int Begins = 5 * NConstValue.OneHour;

    /// <summary>When the present one has begun, in server time.</summary>
    public static int Start
    {
        get
        {
            var game = NGlobal.MGame;
            return game.ServerTime() - game.ServerDayTime() + Begins - (game.IsSecondDay() ? Length : 0);
        }
    }
}
