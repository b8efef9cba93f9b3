namespace Client.Features;

/// <summary>The guild war as a match: two guilds, their scores, and the score that wins.</summary>
public sealed class NDataGuildFightPackage : NDataPackage
{
    public const string OwnColor = "[00a9ff]", EnemyColor = "[e04248]", ColorEnd = "[-]";

    /// <summary>From this part of the winning score on, everybody is told how little is missing.</summary>
    private const float NearlyWon = 0.8f;

    private const string NearlyWonText = "guild_battle_chat_system_message_approach_endscore";

    private bool _wasFilled;
    private DateTime _told;

    public int SelfZoneId { get; private set; }
    public int SelfGuildId { get; private set; }
    public string SelfGuildName { get; set; } = "";
    public string SelfGuildLvString { get; set; } = "";
    public string SelfGuildIcon { get; set; } = "";
    public string SelfGuildBorder { get; set; } = "";
    public int SelfGradesPoints { get; set; }
    public int SelfScore { get; private set; }

    public int EnemyZoneId { get; private set; }
    public int EnemyGuildId { get; private set; }
    public string EnemyGuildName { get; set; } = "";
    public string EnemyGuildLvString { get; set; } = "";
    public string EnemyGuildIcon { get; set; } = "";
    public string EnemyGuildBorder { get; set; } = "";
    public int EnemyGradesPoints { get; private set; }
    public int EnemyGuildScore { get; private set; }

    public int WinScore { get; private set; }
    public int MapId { get; private set; }

    /// <summary>The last event that the state includes which the player has entered with.</summary>
    public int LastEventIdWhenEnter { get; private set; }

    /// <summary>The milliseconds that were left when that state was told.</summary>
    public long EndTimeStemp { get; private set; }

    /// <summary>The seconds that are left now, since a scene may have been loaded meanwhile.</summary>
    internal float SecondsLeft => EndTimeStemp / 1000f - (float)(Time.UtcNow - _told).TotalSeconds;

    public override void SetData(object? pData)
    {
        base.SetData(pData);
        if (pData is not GuildBattleEnterGameResponse reply)
            return;

        var guild = NGlobal.MGame.GuildPackage;
        var mine = guild.MyGuildInfo ?? new();
        (SelfZoneId, SelfGuildId, SelfGuildName, SelfGuildLvString) = (NGlobal.MGame.ZoneID, mine.Id, mine.Name, mine.IconKuang);
        (SelfGuildIcon, SelfGuildBorder, SelfGradesPoints) = (reply.MyGuildIcon, reply.MyGuildIconBorder, reply.MyGuildGradesPoints);
        (EnemyZoneId, EnemyGuildId, EnemyGuildName) = (reply.EnemyZoneId, reply.EnemyGuildId, reply.EnemyGuildName);
        (EnemyGuildIcon, EnemyGuildBorder, EnemyGradesPoints) = (reply.EnemyGuildIcon, reply.EnemyGuildIconBorder, reply.EnemyGuildGradesPoints);
        (LastEventIdWhenEnter, EndTimeStemp, _told) = (reply.LastEventId, reply.EndTimeStemp, Time.UtcNow);
        _wasFilled = true;

        var score = reply.CurrentScoreInfo ?? new();
        (SelfScore, EnemyGuildScore) = (score.MyGuildScore, score.EnemyGuildScore);
        MapId = guild.GuildWarPackage.MapId;
        WinScore = (int)(float)NGlobal.SysGuildBattleConfigList.GetValueBykey($"guild_map_win_score_{MapId}");
        OnGuildScoreChange(score);
    }

    public void OnGuildScoreChange(GuildBattleCurrentScore score)
    {
        TellNearlyWon(SelfScore, score.MyGuildScore, OwnColor, SelfGuildName);
        TellNearlyWon(EnemyGuildScore, score.EnemyGuildScore, EnemyColor, EnemyGuildName);
        (SelfScore, EnemyGuildScore) = (score.MyGuildScore, score.EnemyGuildScore);
        CheckAndSetFinish();
        NForestRoot.Broadcast("_guildBattleGuildScoreChange");
    }

    /// <summary>Whether a guild has won. Ends the war for this client if so.</summary>
    public bool CheckAndSetFinish()
    {
        if (SelfScore < WinScore && EnemyGuildScore < WinScore)
            return false;

        NContainerGuildFight.Instance?.FinishFight();
        return true;
    }

    /// <summary>Something has earned the own guild a score; the server tells the new sum a little later.</summary>
    public void OnGuildScoreAdd(int score) => NForestRoot.Broadcast("_guildBattleGuildScoreChange");

    public void OnReEnterApplication() => NForestRoot.Broadcast("_guildBattleReEnterAppliction");

    /// <summary>The player hasn't been in a war since the login.</summary>
    public bool isFirstEnterGuildBattle() => !_wasFilled;

    public string GetGuildName(int zoneId, int guildId) => IsOwn(zoneId, guildId) ? SelfGuildName : EnemyGuildName;

    public bool IsOwn(int zoneId, int guildId) => zoneId == SelfZoneId && guildId == SelfGuildId;

    public void RequestGuildBattleEnd(Action? refused = null) => NRequest.GuildBattleEndReq(static reply =>
    {
        if (reply.IsFinish)
            NContainerGuildFight.ResponseGuildBattleFinishEvent(reply.Result ?? new());
    }, refused);

    private void TellNearlyWon(int before, int now, string color, string guild)
    {
        float mark = WinScore * NearlyWon;
        if (before >= mark || now < mark || NContainerGuildFight.Instance is not { } war)
            return;

        string text = NManagerLanguage.TextByKeyAndValue(NearlyWonText, color + guild + ColorEnd, color + (WinScore - now) + ColorEnd);
        war.AddLEDBannerMsgList(text);
        war.ShowGuildBattleSystemMsg(text);
    }
}
