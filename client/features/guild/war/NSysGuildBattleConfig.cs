/*
 * Holds the war's settings as rows of key and number, such as the winning score of each map.
 */
namespace Client.Features;

/// <summary>A number of the guild war.</summary>
public sealed partial class NSysGuildBattleConfig : NDataElement
{
    [Column("CONFIG_VALUE")] public FP value { get; init; }
    [Column("CONFIG_KEY")] public string KEY { get; init; } = "";
}

public sealed class NSysGuildBattleConfigList : NData<NSysGuildBattleConfig>
{
    /// <summary>
    /// An unknown key gives 0.
    /// </summary>
    public FP GetValueBykey(string key) => ElementList.Find(row => row.KEY == key)?.value ?? 0;
}
