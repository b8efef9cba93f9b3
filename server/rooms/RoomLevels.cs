namespace Server;

/// <summary>Levels that players fight together.</summary>
internal static class RoomLevels
{
    /// <summary>What somebody who joins pays in hearts. Only levels for rooms have it.</summary>
    public static int HeartsToJoin(this Row level) => level.Number("OTHER_HEART_REQ");

    public static bool IsForRooms(this Row level) => level.Kind() == LevelType.ELTypeBecome && level.HeartsToJoin() > 0;
}
