/*
 * Turns the player's progress into percentages for the store's service. InitAchievement reports
 * the present state in one go, and the other methods report one kind of progress each. All of them
 * end in Report, which works out a percentage per goal and sends it through AddAchievementById to
 * GameCenterImpl. Nothing is remembered here, so repeated calls send the same values again.
 */
namespace Client.Platform;

/// <summary>Reports the player's progress to the store's service.</summary>
public sealed class NManagerGameCenter
{
    /// <summary>
    /// Quality values by which heroes are selected, not numbers of heroes to reach.
    /// </summary>
    private const int White = 10;
    private const int Purple = 40;
    private const int Chapters = 12;

    public static NManagerGameCenter Instance { get; } = new();

    public static NGameCenter GameCenterImpl { get; set; } = new NEditorGameCenter();

    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    public void InitGameCenter() => GameCenterImpl.InitGameCenter();

    public void OpenGameCenter() => GameCenterImpl.OpenGameCenter();

    public void AddScoreById(string id, int value) => GameCenterImpl.AddScoreById(id, value);

    public void AddAchievementById(EAchievement achievement, double value) =>
        GameCenterImpl.AddAchievementById(GameCenterImpl.GetAchievementId(achievement), value);

    /// <summary>Reports all that the player has reached so far, but for the chapters.</summary>
    public void InitAchievement()
    {
        TeamLevel();
        WhiteCards();
        PurpleCards();
        PataLevel(NGlobal.MGame.PataPackage.curLayer);
        // JoinGuild reports 100 percent without looking, so the membership must be checked first.
        if (NGlobal.MGame.playerInfo.GuildId >= 1)
            JoinGuild();
        StarCards();
        LevelCards();
    }

    /// <summary>
    /// One level serves two goals: level 60 gives 75 percent of the first and 150 of the second.
    /// </summary>
    public void TeamLevel() => Report(NGlobal.MGame.playerInfo.Level, (EAchievement.TeamLevel, 80), (EAchievement.TeamLevel40, 40));

    public void WhiteCards() => Report(Heroes.GetQualityCardCount(White), (EAchievement.WhiteCard20, 20), (EAchievement.WhiteCard10, 10));

    public void PurpleCards() => Report(Heroes.GetQualityCardCount(Purple), (EAchievement.PurpleCard12, 12), (EAchievement.PurpleCard6, 6));

    public void StarCards() => Report(Heroes.GetStarCardCount(4), (EAchievement.Stars4Card12, 12), (EAchievement.Stars4Card6, 6));

    public void LevelCards() => Report(Heroes.GetLevelCardCount(50), (EAchievement.Level50Card12, 12), (EAchievement.Level50Card6, 6));

    public void PataLevel(int layer) => Report(layer, (EAchievement.PataLevel, 80));

    public void JoinGuild() => Report(1, (EAchievement.JoinGuild, 1));

    /// <summary>A level of the campaign was won; a chapter counts from its last level on.</summary>
    public void ReportChapterData(int levelId)
    {
        if (NGlobal.MapInfoList[levelId] is not { } level)
            return;

        // Winning chapter 5's last level counts 5 chapters, about 41.7 percent of 12; any other
        // level in it counts 4.
        int chapters = NGlobal.MapInfoList.GetLastMapByChapter(level.type, level.chapter)?.ID == levelId ? level.chapter : level.chapter - 1;
        switch ((LevelType)level.type)
        {
            case LevelType.ELTypeOrdinary: Report(chapters, (EAchievement.NormalChapter, Chapters)); break;
            case LevelType.ELTypeElite or LevelType.ELTypeNightmare: Report(chapters, (EAchievement.EliteChapter, Chapters)); break;
        }
    }

    private void Report(int count, params ReadOnlySpan<(EAchievement Achievement, int Target)> goals)
    {
        // The 100.0 keeps fractions that whole numbers would lose. Results aren't capped, since
        // the service takes anything from 100 on as reached.
        foreach (var (achievement, target) in goals)
            AddAchievementById(achievement, count * 100.0 / target);
    }
}
