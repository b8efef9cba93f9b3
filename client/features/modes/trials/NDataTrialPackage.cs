/*
 * Keeps the used and allowed plays of six kinds of practice. The kind is the chapter of a practice
 * map, so KindOf leads from a level to the number that CountOf and Count switch on.
 */
namespace Client.Features;

/// <summary>How often each kind of practice was played today, and may be.</summary>
public sealed class NDataTrialPackage : NDataPackage
{
    private const int Gold = 3, Experience = 4;

    public PracticeParameter Counts { get; set; } = new();

    /// <summary>The kind of practice that a level is; 0 for other levels.</summary>
    public static int KindOf(int level) => NGlobal.MapInfoList[level] is { type: (int)LevelType.ELTypePractice } map ? map.chapter : 0;

    /// <summary>
    /// A level that is unknown or no practice has kind 0 and gives false.
    /// </summary>
    public static bool IsForGoldOrExperience(int level) => KindOf(level) is Gold or Experience;

    /// <summary>
    /// An unknown kind, 0 included, gives -1 twice, and -1 as a maximum is what NTrialLabelGroup
    /// calls Unlimited.
    /// </summary>
    public (int Used, int Max) CountOf(int kind)
    {
        var counts = Counts;
        return kind switch
        {
            1 => (counts.PhysicCount, counts.PhysicMaxCount),
            2 => (counts.MagicCount, counts.MagicMaxCount),
            Gold => (counts.GoldCount, counts.GoldMaxCount),
            Experience => (counts.ExpCount, counts.ExpMaxCount),
            5 => (counts.TreasureCount, counts.TreasureMaxCount),
            6 => (counts.ShenshouCount, counts.ShenshouMaxCount),
            _ => (-1, -1),
        };
    }

    /// <summary>
    /// Null or an unknown kind changes no count. The value of plays is added as it is, without a
    /// check against the maximum.
    /// </summary>
    public void Count(int? kind, int plays) => Counts = Counts.With(counts =>
    {
        switch (kind)
        {
            case 1: counts.PhysicCount += plays; break;
            case 2: counts.MagicCount += plays; break;
            case Gold: counts.GoldCount += plays; break;
            case Experience: counts.ExpCount += plays; break;
            case 5: counts.TreasureCount += plays; break;
            case 6: counts.ShenshouCount += plays; break;
        }
    });
}
