/*
 * Keeps the elite ladder, where chapter 3 also needs IsChapterFinish(4) on the ordinary one.
 */
namespace Client.Features;

public sealed class NDataLevelElitePackage : NDataLevelPackage
{
    public override int levelType => (int)LevelType.ELTypeElite;

    public override bool IsChapterFinish(int chapter) => HasReachedBehindOrdinary(chapter);
}
