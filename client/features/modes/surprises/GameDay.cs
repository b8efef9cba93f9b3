namespace Client.Features;

/// <summary>The day of surprise levels, which ends early in the morning by the server's clock.</summary>
internal static class GameDay
{
    public const int Length = 86400;
    public const int Begins = 5 * 3600;

    /// <summary>When the present one has begun, in server time.</summary>
    public static int Start
    {
        get
        {
            var game = NGlobal.MGame;
            int day = game.ServerDayTime();
            return game.ServerTime() - day + Begins - (day <= Begins ? Length : 0);
        }
    }
}
