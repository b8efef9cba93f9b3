namespace Client.Features;

/// <summary>A road between two places of the guild war.</summary>
[Keys("ID", "ID")]
public sealed partial class NGuildRoadInfo : NDataElement
{
    [Column("MAP_ID")] public int MapID { get; init; }
    [Column("ROAD_ID")] public int RoadID { get; init; }
    [Column("POINT_ID_1")] public int FortID_1 { get; init; }
    [Column("POINT_ID_2")] public int FortID_2 { get; init; }
    [Column("DISTANCE")] public int Distence { get; init; }
}

public sealed class NGuildRoadList : NData<NGuildRoadInfo>
{
    /// <summary>The road between two places, whichever comes first. Of several rows the last one counts.</summary>
    public NGuildRoadInfo? GetRoadByFortId(int fort1, int fort2) =>
        ElementList.FindLast(road => (road.FortID_1, road.FortID_2) == (fort1, fort2) || (road.FortID_2, road.FortID_1) == (fort1, fort2));

    public bool IsOnTheSameRoad(int fort1, int fort2) => GetRoadByFortId(fort1, fort2) != null;

    /// <summary>The seconds that the player takes for a road; 0 if there is none.</summary>
    public int GetRoadNormalMarchTime(int fort1, int fort2) =>
        (GetRoadByFortId(fort1, fort2)?.Distence ?? 0) * NDataFightPlayerPackage.GetMoveSpeed(NGlobal.MGame.FightPlayerPackage.SelfVipLevel);
}
