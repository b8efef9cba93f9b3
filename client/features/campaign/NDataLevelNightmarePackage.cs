namespace Client.Features;

public sealed class NDataLevelNightmarePackage : NDataLevelPackage
{
    public override int levelType => (int)LevelType.ELTypeNightmare;

    /// <summary>The player's last level without nightmares.</summary>
    public static int OpensAboveLevel => NGlobal.SysConfig.GetIntConfigValue("LevelReleaseLimit_Nightmare_TeamLevel");

    /// <summary>What the player has used of today's plays.</summary>
    public int NightmareDailyCount { get; set; }

    public override bool IsChapterFinish(int chapter) => HasReachedBehindOrdinary(chapter);
}
