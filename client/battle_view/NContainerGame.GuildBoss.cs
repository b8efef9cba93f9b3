namespace Client.BattleView;

/// <summary>A guild fights its boss together: between the turns the battle tells what it has done and learns what others did.</summary>
public sealed partial class NContainerGame
{
    private IReadOnlyList<GuildPvePlayerDamage> _ranking = [];

    /// <summary>The boss's health at the last time; null before the first.</summary>
    private double? _guildBossBlood;

    public void ShowRank(IReadOnlyList<GuildPvePlayerDamage> members)
    {
        _ranking = [.. members.OrderByDescending(static member => member.Playerdamage)];
        guildDamageShow.Node.SetActive(true);
        guildDamageShow.ShowRank(_ranking);
    }

    public void SyncGuildBossBlood(Callback finish)
    {
        if (NGlobal.MPhase.ActiveBoss is not [var boss, ..])
        {
            Log.Error("SyncGuildBossBlood Error!");
            finish();
            return;
        }

        TellHarm(boss, reply =>
        {
            boss.SyncGuildBossHp(reply.BossHp);
            _guildBossBlood = boss.HP.AsDouble();
            ShowHits(boss, reply.PlayerDamge);
            ShowRank(reply.PlayerDamge);
            if (!boss.IsDead)
                finish();
        });
    }

    public void LeaveGuildBoss(Callback finish)
    {
        if (GetGuildBossBlood() > 0 && NGlobal.MPhase.ActiveBoss is [var boss, ..])
            TellHarm(boss, _ => finish());
        else
            finish();
    }

    /// <summary>What the boss has lost since the last time: a killing blow takes no more than was left.</summary>
    public double GetGuildBossBlood() =>
        NGlobal.MPhase.ActiveBoss is [var boss, ..] && _guildBossBlood is { } before ? before - Math.Max(0, boss.HP.AsDouble()) : 0;

    /// <summary>Each blow counts once, even if the player leaves before the answer is here.</summary>
    private void TellHarm(NActorBoss boss, Callback<SyncGuildPveBloodResponse> told)
    {
        double harm = GetGuildBossBlood();
        _guildBossBlood = boss.HP.AsDouble();
        NRequest.RequestSyncGuildPveBlood(harm, told);
    }

    /// <summary>Tells what the others have done since the last time.</summary>
    private void ShowHits(NActorBoss boss, IReadOnlyList<GuildPvePlayerDamage> members)
    {
        List<string> names = [];
        List<double> damages = [];
        foreach (var member in members.Where(static member => member.Userid != NGlobal.MGame.UserID))
        {
            double damage = member.Playerdamage - (_ranking.FirstOrDefault(known => known.Userid == member.Userid)?.Playerdamage ?? 0);
            if (damage <= 0)
                continue;

            names.Add(NManagerLanguage.TextByKeyAndValue("showdamage_ingame", member.Playername));
            damages.Add(damage);
        }

        guildDamageShow.m_groupObj.LocalPosition = OnHud(boss.Node.Position);
        guildDamageShow.ShowDamage(names, damages);
    }
}
