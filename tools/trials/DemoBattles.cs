using Protocol;

namespace Trials;

/// <summary>Who can fight, and how each kind of level is fought.</summary>
internal static class DemoBattles
{
    /// <summary>The players' heroes. Their other looks and those that levels lend have other numbers.</summary>
    public static int[] Heroes { get; } = [.. NGlobal.HeroInfoList.ElementList.Select(static hero => hero.ID).Where(static id => id is > 110000 and < 111000)];

    public static EGameType TypeOf(LevelType level) => level switch
    {
        LevelType.ELTypePractice => EGameType.EGT_Practice,
        LevelType.ELTYPE_DEMON => EGameType.EGT_DemonTower,
        LevelType.ELTYPEGUILDLEVEL => EGameType.EGT_GuildPVE,
        LevelType.ELTypeBecome => EGameType.EGT_BeCome,
        >= LevelType.ELTypeAncientOrdinary and <= LevelType.ELTypeAncientNightmare => EGameType.EGT_Ancient_PVE,
        _ => EGameType.EGT_PVE,
    };
}
