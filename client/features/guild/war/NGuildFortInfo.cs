namespace Client.Features;

/// <summary>A place on the map of the guild war.</summary>
[Keys("ID", "ID")]
public sealed partial class NGuildFortInfo : NDataElement
{
    [Column("MAP_ID")] public int MapID { get; init; }
    [Column("POINT_ID")] public int FortID { get; init; }
    [Column("POINT_TYPE")] public int type { get; init; }
    [Column("BLOOD_ADD_RATE")] public FP BloodBuff { get; init; }

    /// <summary>Score for taking it, and for each while that it is held.</summary>
    [Column("OCCUPY_SCORE")] public int ScoreOccupy { get; init; }
    [Column("UNIT_TIME_GUILD_GAIN_SCORE")] public int ScoreGain { get; init; }
    [Column("OCCUPY_ARMY_MAX_COUNT")] public int ArmyCount { get; init; }

    /// <summary>How far it sees; as many steps as it holds armies, unless the table says otherwise.</summary>
    public int ViewRange { get => OwnViewRange ?? ArmyCount; init => OwnViewRange = value; }

    /// <summary>The text; set by its key.</summary>
    public string Name { get => NManagerLanguage.TextByKeyAndValue(NameKey); init => NameKey = value; }

    /// <summary>The key of its description.</summary>
    [Column("POINT_DESC_CN_KEY")] public string Desc { get; init; } = "";

    [Column("POINT_NAME_CN_KEY")] private string NameKey { get; init; } = "";
    [Column("POINT_VIEW_RANGE")] private int? OwnViewRange { get; init; }
}
