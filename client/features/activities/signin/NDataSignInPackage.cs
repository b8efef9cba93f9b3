namespace Client.Features;

/// <summary>The player's daily sign-ins of this month.</summary>
public sealed class NDataSignInPackage : NDataPackage
{
    public static DateTime ServerDate => NUtils.GetDateTimeByTimestamps(NGlobal.MGame.ServerTime());

    /// <summary>The month that the days are of.</summary>
    public int DataMonth { get; set; }
    public int SignInDays { get; set; }

    /// <summary>How often today's gift was taken; 0 as long as the player hasn't signed in today.</summary>
    public int SignTimes { get; set; }

    public int SignInAll { get; set; }

    /// <summary>The rewards for many days that wait, by their ids.</summary>
    public List<int> SignInRewardIDs { get; } = [];

    /// <summary>Which gift of the month is today's, whatever the date.</summary>
    public int TodayDay => SignTimes == 0 ? SignInDays + 1 : SignInDays;

    private static int VipLevel => NGlobal.MGame.Vip.VipLevel;

    public void InitData(SyncMonthRegisterResponse days)
    {
        DataMonth = ServerDate.Month;
        SignInDays = days.RegisterDays;
        SignTimes = days.TodayRegisterNum;
        SignInAll = days.RegisterCount;
    }

    /// <summary>A new month begins with its first gift.</summary>
    public void CheckMonth()
    {
        if (DataMonth == ServerDate.Month)
            return;

        (DataMonth, SignInDays, SignTimes) = (ServerDate.Month, 0, 0);
    }

    /// <summary>The gifts of this month by their ids, no more than it has days.</summary>
    public List<int> MonthRegisterData()
    {
        var today = ServerDate;
        return
        [
            .. NGlobal.SysMonthRgister.ElementList.Where(gift => (gift.AwardYear, gift.AwardMonth) == (today.Year, today.Month))
                .Take(DateTime.DaysInMonth(today.Year, today.Month)).Select(gift => gift.ID),
        ];
    }

    /// <summary>Whether only a higher VIP level gives more of today's gift.</summary>
    public bool NeedsVip(NSysMonthRegister gift) => SignTimes > 0 && SignTimes != gift.VipCount && VipLevel < gift.VipLevel;

    /// <summary>What the player gets of today's gift now. Some gifts come twice for paying players.</summary>
    public List<NRewardItemData> Claimable(NSysMonthRegister gift)
    {
        if (SignTimes > 0 && SignTimes == gift.VipCount || NeedsVip(gift))
            return [];
        if (gift.VipCount == 1 || VipLevel < gift.VipLevel)
            return [gift.AwardData];

        var more = gift.AwardData;
        more.RewardVip = 1;
        return SignTimes == 0 ? [gift.AwardData, more] : [more];
    }

    /// <summary>The player has taken today's gift.</summary>
    public void SignedIn(NSysMonthRegister gift)
    {
        if (SignTimes == 0)
        {
            SignInDays++;
            SignInAll++;
            if (NGlobal.SysRankingAwardList.AddSignInAwardByCount(SignInAll) is > 0 and var award && !SignInRewardIDs.Contains(award))
                SignInRewardIDs.Add(award);
        }

        SignTimes = VipLevel < gift.VipLevel ? 1 : gift.VipCount;
    }
}
