using System.Collections;

namespace Client.Features;

/// <summary>The player's guild. Scripts fill most of it by their requests.</summary>
public sealed partial class NDataGuildPackage : NDataPackage
{
    private List<NGuildLogExtension>? _donations;

    /// <summary>What the scripts keep here, in their own way.</summary>
    public ArrayList GuildInfoList { get; set; } = [];
    public ArrayList SearchGuildInfoList { get; set; } = [];
    public ArrayList GuildLogList { get; set; } = [];
    public ArrayList? AllMercenary { get; set; }

    /// <summary>Null until the guild's page was seen.</summary>
    public GuildInfo? MyGuildInfo { get; set; }
    public int GuildBattleScore { get; set; }

    /// <summary>The player's activity for the guild.</summary>
    public MyActive? MyActiveData { get; set; }

    /// <summary>How many heroes the player has lent to the guild today.</summary>
    public int TodayMercenaryCount { get; set; }
    public List<MyMercenaryInfo> MyMercenary { get; set; } = [];

    public int TodayHasDonateExpCount { get; set; }

    /// <summary>The steps of welfare that were taken today.</summary>
    public List<int> CashaStep { get; set; } = [];

    /// <summary>How many steps of it are open today.</summary>
    public int OpenWelfare { get; set; }

    public int GuildLevelRedDot { get; set; }
    public int GuildTaskRedDot { get; set; }
    public bool GuildWelfarePoint { get; set; }
    public bool IsGuildFoundtionRed { get; set; }

    /// <summary>Somebody wants to join.</summary>
    public bool IsApply
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_applyGuildPoint", value);
        }
    }

    public NDataGuildBufferPackage GuildBufferPackage { get; } = new();
    public NDataGuildWarPackage GuildWarPackage { get; } = new();

    /// <summary>The player has come into a guild. What it has donated for strengthens the newcomer's heroes from now on.</summary>
    public void Arrive()
    {
        NGlobal.MGame.ManagerChatPackage.EnterSpecifiedRoom((int)JqChatType.JqChatType_GUILD, "");
        NGlobal.MGame.CardInfoPackage.Renew();
        // Those lent to another guild have come home, and who wants to join that one is its affair.
        (MyMercenary, ApplyMemberList) = ([], []);
    }

    public void SetGuildInfoByLua(byte[] buffer) => MyGuildInfo = Wire.Decode<GuildInfo>(buffer);

    public void SetMyActiveByLua(byte[] buffer) => MyActiveData = Wire.Decode<MyActive>(buffer);

    public bool GetGuildIsLevelUp(int oldGuildLv) => oldGuildLv != MyGuildInfo?.GuildLv;

    public static string GetGradesStringByScore(int guildScore) => GetGradesStringByGrade(NGlobal.SysGuildBattleGradesList.GetStepByScore(guildScore));

    public static string GetGradesStringByGrade(int grade) => NManagerLanguage.TextByKeyAndValue($"guild_war_duan_{grade}");

    /// <summary>Whether the guild's level opens a function. Asks for the guild first if nothing is known of it.</summary>
    public bool IsOpenByFunctionId(int functionId)
    {
        int needed = NGlobal.SysGuildRankList.GetRankByFunctionType(functionId);
        if (MyGuildInfo is { } guild)
            return guild.GuildLv >= needed;

        NManagerNet.Instance.LookAgain(static () => NRequest.CallGuildPage(() => { }));
        return false;
    }

    /// <summary>The lines of buffs that open at just this level.</summary>
    public List<int> GetBuffLvByGuildRank(int rank) => NGlobal.GuildBufferInfoList.GetGuildBufferTypesByGuildRank(rank);

    public void InitDonateExpLog(GuildDonateExpLog log) => _donations = [.. log.Log.Select(line => new NGuildLogExtension(line))];

    public List<NGuildLogExtension>? GetDonateExpLogs() => _donations;

    public NGuildLogExtension GetLastDonateExpLog() => _donations?.FirstOrDefault() ?? new();

    public int MyMercenaryCount() => MyMercenary.Count;

    public bool AllMercenaryHasCache() => AllMercenary != null;

    public bool IsCanWelfareAwards() => CashaStep.Count != 3;

    /// <summary>0 when the step was taken today, otherwise -1.</summary>
    public int GetStateByStep(int step) => CashaStep.Contains(step) ? 0 : -1;

    public static List<NRewardItemData> SplitAwardsString(string awardKey, bool isVip) => NDataElement.ParseAward(awardKey, isVip);
}
