/*
 * Gives one gift a day and tells the client how many were taken this month. SignIn refuses a
 * second request by the flag in Today, then checks the row that the client names, and only after
 * that changes the player's record and gives the award.
 */
using static Protocol.RegisterErrorCode;

namespace Server;

/// <summary>A gift for each day that the player signs in, from the month's first on.</summary>
internal static class SignInRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetMonthRegisterReward, SignIn);
    }

    public static SyncMonthRegisterResponse State(Call call) => new()
    {
        RegisterDays = DaysOfMonth(call),
        TodayRegisterNum = call.Player.Today.SignedIn ? 1 : 0,
        RegisterCount = call.Player.SignIns.Ever,
    };

    private static GetMonthRegisterRewardResponse SignIn(Call call, GetMonthRegisterRewardRequest request)
    {
        if (call.Player.Today.SignedIn)
            return new() { RegisterErrorCode = HAVE_GET_REGISTER_BEFORE };

        var gift = call.Rules.Calendar[request.SysMonthRegisterId];
        int day = DaysOfMonth(call) + 1;
        // The gift due follows the days signed in, not the date: with 4 days noted, the row of day
        // 5 is due even on the 9th.
        if (gift.Number("AWARD_YEAR") * 100 + gift.Number("AWARD_MONTH") != Month(call) || gift.Number("AWARD_DAY") != day)
            return new() { RegisterErrorCode = REGISTER_CONFIGURATION_ERROR };

        var signIns = call.Player.SignIns;
        (signIns.Month, signIns.Days) = (Month(call), day);
        signIns.Ever++;
        call.Player.Today.SignedIn = true;
        call.Count(ActivityType.SIGN_IN);
        call.Give([new Award((CommonAwardType)gift.Number("AWARD_TYPE"), gift.Number("AWARD_ID"), gift.Number("AWARD_COUNT"))]);
        return new() { RegisterErrorCode = NONE_REGISTER_ERROR, PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } };
    }

    /// <summary>
    /// The stored days count only together with their month, so the first sign-in of a new month is
    /// day 1.
    /// </summary>
    private static int DaysOfMonth(Call call) => call.Player.SignIns.Month == Month(call) ? call.Player.SignIns.Days : 0;

    /// <summary>
    /// The year is part of the number, so the same month of another year differs.
    /// </summary>
    private static int Month(Call call) => call.LocalTime.Year * 100 + call.LocalTime.Month;
}
