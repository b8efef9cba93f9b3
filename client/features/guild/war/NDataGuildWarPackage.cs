namespace Client.Features;

/// <summary>The guild's wars away from the map: its page, the sign-up and reports; and the fight that the player watches.</summary>
public sealed class NDataGuildWarPackage : NDataPackage
{
    public GuildBattlePage? GuildWarBattlePage { get; set; }

    public GuildBattleReport? MyGuildReport { get; set; }
    public GuildBattleReport? EmemyGuildReport { get; set; }
    public bool IsEmemyGuildReport { get; set; } = true;
    public List<GuildBattlePersonalReport> SelfPersonReports { get; set; } = [];
    public GuildBattlePersonalReport? MvpPersonReport { get; set; }

    /// <summary>There is a report to show.</summary>
    public bool IsReport { get; set; }

    /// <summary>What the player's last attack has come to.</summary>
    public GuildBattleEventFight? GuildBattleFightData { get; set; }
    public bool IsMyWin { get; set; }

    /// <summary>The two armies of that fight; scripts choose them.</summary>
    public GuildBattleOneArmyInfo? MyArmyInfo { get; set; }
    public GuildBattleOneGarrisonInfo? EnemyInfo { get; set; }

    /// <summary>What their bars show, of 1.</summary>
    public float MyCurrentPowerPercent { get; set; }
    public float DefencePowerPercent { get; set; }

    /// <summary>The fight is still being shown.</summary>
    public bool IsPlayAnimFinish { get; set; }

    public int MapId { get; set; }
    public int GuildWarMsgType { get; set; }

    /// <summary>With 1, the map explains the war once it has moved to the player's army.</summary>
    public int OpenIntroPanelCount { get; set; }

    /// <summary>What the war is called while its map loads.</summary>
    internal string Title => $"{NManagerLanguage.TextByKeyAndValue("guild_war_label")}-{NManagerLanguage.TextByKeyAndValue($"guild_battle_map_name_{MapId}")}";

    private static NDataFightPlayerPackage Players => NGlobal.MGame.FightPlayerPackage;

    /// <summary>Asks for the guild's page.</summary>
    public void RequestGuildWarSignUp(Callback callback) => NRequest.RequestGuildWarBattlePage(reply =>
    {
        GuildWarBattlePage = reply.PageInfo ?? new();
        MapId = GuildWarBattlePage.MapId;
        callback();
    });

    public void RequestGuildWarBattleSignUp(int timeId, Callback callback) => NRequest.RequestGuildWarBattleSignUp(timeId, page =>
    {
        GuildWarBattlePage = page;
        callback();
    });

    public void GuildWarViewNewsRequest(Callback callback) => NRequest.RequestGetGuildBattleReport(reply =>
    {
        IsReport = reply.MyGuildReport != null || reply.MyReport.Count > 0 || reply.EmemyGuildReport != null;
        if (IsReport)
        {
            MyGuildReport = reply.MyGuildReport ?? new();
            IsEmemyGuildReport = reply.EmemyGuildReport != null;
            EmemyGuildReport = reply.EmemyGuildReport ?? EmemyGuildReport;
            TakePersons(reply);
        }

        callback();
    });

    /// <summary>The scene opens with the reply; the callback doesn't wait for it.</summary>
    public void GuildBattleEnterGameRequest(Callback callback)
    {
        NRequest.GuildBattleEnterGameReq();
        callback();
    }

    public void GetGuildBattleFightRequest(int pointId, int armyId, long defenceUserId, int defenceArmyId, int defenceZoneId, Callback callback) =>
        NRequest.GetGuildBattleFightReq(pointId, armyId, defenceUserId, defenceArmyId, defenceZoneId, reply =>
        {
            GuildBattleFightData = reply.FightResult ?? new();
            IsMyWin = GuildBattleFightData.IsChallengerWin;
            NContainerGuildFight.Instance?.ResponseGuildBattleFightEvent(reply.EventId, GuildBattleFightData);
            callback();
        });

    public double GetMyOneTeamPower() => MyArmyInfo is null ? 0 : Players.GetTeamFightNumber(MyArmyInfo, Players.SelfVipLevel);

    public int GetMyCurrentPower() => MyArmyInfo?.CurrentFightNum ?? 0;

    public float GetMyOneTeamCurrentPower() => Part(GetMyCurrentPower(), GetMyOneTeamPower());

    public GuildBattleOneArmyHeroInfo? GetFirstHeroInfo() => NDataFightPlayerPackage.GetOneArmyHeroInfo(MyArmyInfo).FirstOrDefault();

    public double GetDefenceOneTeamPower() => EnemyInfo is null ? 0 : Players.GetTeamFightNumber(EnemyInfo.ArmyInfo, EnemyInfo.UserInfo?.VipLevel ?? 0);

    public int GetDefenceCurrentPower() => EnemyInfo?.ArmyInfo?.CurrentFightNum ?? 0;

    public float GetDefenceOneTeamCurrentPower() => Part(GetDefenceCurrentPower(), GetDefenceOneTeamPower());

    public GuildBattleOneArmyHeroInfo? GetFirstDefenceHeroInfo() => NDataFightPlayerPackage.GetOneArmyHeroInfo(EnemyInfo?.ArmyInfo).FirstOrDefault();

    public string GetNickNamebyDefence() => EnemyInfo?.UserInfo?.NickName ?? "";

    internal void TakeFinalReport(GetGuildBattleReportResponse reply)
    {
        (MyGuildReport, EmemyGuildReport, IsReport) = (reply.MyGuildReport, reply.EmemyGuildReport, true);
        TakePersons(reply);
    }

    private void TakePersons(GetGuildBattleReportResponse reply)
    {
        SelfPersonReports.Clear();
        SelfPersonReports.AddRange(reply.MyReport);
    }

    private static float Part(int left, double whole) => (int)whole == 0 ? 0 : (float)left / (int)whole;
}
