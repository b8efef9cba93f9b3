namespace Client.Features;

/// <summary>The player's daily sign-ins of this month.</summary>
public sealed class NDataSignInPackage : NDataPackage
{
    public static DateTime ServerDate => NUtils.GetDateTimeByTimestamps(NGlobal.MGame.ServerTime());

    /// <summary>The month that the days are of.</summary>
    public int DataMonth { get; set; }
    public int SignInDays { get; set; }

    /// <summary>0 as long as the player hasn't signed in today.</summary>
    public int SignTimes { get; set; }

    public int SignInAll { get; set; }

    /// <summary>The rewards for many days that wait, by their ids.</summary>
    public List<int> SignInRewardIDs { get; } = [];

    public void InitData(SyncMonthRegisterResponse days)
    {
        DataMonth = ServerDate.Month;
        SignInDays = days.RegisterDays;
        SignTimes = days.TodayRegisterNum;
        SignInAll = days.RegisterCount;
    }
}
