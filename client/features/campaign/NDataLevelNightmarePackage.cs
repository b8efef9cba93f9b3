namespace Client.Features;

public sealed class NDataLevelNightmarePackage : NDataLevelPackage
{
    public override int levelType => (int)LevelType.ELTypeNightmare;

    /// <summary>What the player has used of today's plays.</summary>
    public int NightmareDailyCount { get; set; }

    public override bool IsChapterFinish(int chapter) => HasReachedBehindOrdinary(chapter);
}
