/*
 * Tells the client how the month's sign-ins stand and gives the gift of a day. SignIn checks the
 * row that the client names against the day that is due, notes the day, then gives the award.
 * Today's two flags say how often the gift was taken; the days in SignIns hold only for the month
 * stored with them.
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
        TodayRegisterNum = Taken(call),
        RegisterCount = call.Player.SignIns.Ever,
    };

    private static GetMonthRegisterRewardResponse SignIn(Call call, GetMonthRegisterRewardRequest request)
    {
        var (gift, today) = (call.Rules.Calendar[request.SysMonthRegisterId], call.Player.Today);
        // With 4 days noted, the first taking is for day 5. It stores 5, so a second taking the
        // same day adds nothing and is again for day 5.
        int taken = Taken(call), day = DaysOfMonth(call) + (taken == 0 ? 1 : 0);
        int times = call.VipLevel() >= gift.Number("VIP_LEVEL") ? gift.Number("VIP_COUNT") : 1;
        if (taken >= times)
            return new() { RegisterErrorCode = HAVE_GET_REGISTER_BEFORE };
        if (gift.Number("AWARD_YEAR") * 100 + gift.Number("AWARD_MONTH") != Month(call) || gift.Number("AWARD_DAY") != day)
            return new() { RegisterErrorCode = REGISTER_CONFIGURATION_ERROR };

        if (!today.SignedIn)
        {
            (call.Player.SignIns.Month, call.Player.SignIns.Days) = (Month(call), day);
            call.Player.SignIns.Ever++;
            call.Count(ActivityType.SIGN_IN);
        }

        (today.SignedIn, today.SignedInTwice) = (true, times > 1);
        var award = new Award((CommonAwardType)gift.Number("AWARD_TYPE"), gift.Number("AWARD_ID"), gift.Number("AWARD_COUNT"));
        // Whoever took the gift once and reaches VIP_LEVEL later the same day gets the rest: with
        // a VIP_COUNT of 2, one more.
        call.Give(Enumerable.Repeat(award, times - taken));
        return new() { RegisterErrorCode = NONE_REGISTER_ERROR, PlayerInfo = call.Profile(), OwnedStuffInfo = { call.Changed() } };
    }

    /// <summary>How often today's gift was taken.</summary>
    private static int Taken(Call call) => call.Player.Today switch { { SignedInTwice: true } => 2, { SignedIn: true } => 1, _ => 0 };

    /// <summary>
    /// Days noted in another month count as 0, so a new month needs no reset.
    /// </summary>
    private static int DaysOfMonth(Call call) => call.Player.SignIns.Month == Month(call) ? call.Player.SignIns.Days : 0;

    private static int Month(Call call) => call.LocalTime.Year * 100 + call.LocalTime.Month;
}
