namespace Client.Features;

/// <summary>A road between two places of the guild war.</summary>
[Keys("ID", "ID")]
public sealed class NGuildRoadInfo : NDataElement
{
    [Column("MAP_ID")] public int MapID { get; init; }
    [Column("ROAD_ID")] public int RoadID { get; init; }
    [Column("POINT_ID_1")] public int FortID_1 { get; init; }
    [Column("POINT_ID_2")] public int FortID_2 { get; init; }
    [Column("DISTANCE")] public int Distence { get; init; }
}

public sealed class NGuildRoadList : NData<NGuildRoadInfo>;
