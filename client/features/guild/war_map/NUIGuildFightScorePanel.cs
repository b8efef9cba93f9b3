namespace Client.Features;

/// <summary>Scores of both guilds and the time that the war has left. Its script fills in the rest.</summary>
public sealed class NUIGuildFightScorePanel : NLuaViewBase
{
    private const int ShownEvery = 10;

    private int skipFrame;

    [Authored] public Label myBonusLabel { get; set; } = null!;
    [Authored] public Label enemyBonusLabel { get; set; } = null!;
    [Authored] public Label timeLabel { get; set; } = null!;

    /// <summary>Says that the war hasn't begun.</summary>
    [Authored] public Node gathering { get; set; } = null!;

    public float fightingTimeRemain { get; private set; } = NConstValue.OneHour;

    public void ResetTime() => fightingTimeRemain = NGlobal.MGame.FightGuildPackage.SecondsLeft;

    public void DoMyBonusAnim(int score) => Rise(myBonusLabel, score);

    public void DoEnmeyBonusAnim(int score) => Rise(enemyBonusLabel, score);

    protected override void Start()
    {
        ResetTime();
        base.Start();
    }

    protected override void Update()
    {
        ResetTime();
        if (fightingTimeRemain < 0)
        {
            NContainerGuildFight.Instance?.FinishFight();
            return;
        }

        if (++skipFrame % ShownEvery != 0)
            return;

        // Until the war begins the armies gather, where the table tells how long a war is.
        int left = (int)fightingTimeRemain, length = (int)(float)NGlobal.SysGuildBattleConfigList.GetValueBykey("war_seconds");
        int untilBegin = length > 0 ? left + 1 - length : 0;
        gathering.SetActive(untilBegin > 0);
        string head = NManagerLanguage.TextByKeyAndValue(untilBegin > 0 ? "war_begins" : "guild_fight_toppanel_time");
        timeLabel.Text = $"{head}: {NUtils.FullClock(untilBegin > 0 ? untilBegin : left)}";
    }

    private static void Rise(Label label, int score)
    {
        label.Text = $"+{score}";
        if (label.Get<ClipPlayer>() is not { } player)
            return;

        player.Stop();
        player.Play();
    }
}
