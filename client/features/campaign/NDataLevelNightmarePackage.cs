namespace Client.Features;

public sealed class NDataLevelNightmarePackage : NDataLevelPackage
{
    public override int levelType => (int)LevelType.ELTypeNightmare;

    /// <summary>The player's level from which on there are nightmares. The setting is the last level without them.</summary>
    public static int OpensAtLevel => NGlobal.SysConfig.GetIntConfigValue("LevelReleaseLimit_Nightmare_TeamLevel") + 1;

    /// <summary>What the player has used of today's plays.</summary>
    public int NightmareDailyCount { get; set; }

    public override bool IsChapterFinish(int chapter) => HasReachedBehindOrdinary(chapter);
}
