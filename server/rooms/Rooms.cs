using System.Globalization;

namespace Server;

/// <summary>All rooms. Nobody is in two of them.</summary>
internal sealed class Rooms
{
    private readonly Dictionary<string, Room> _rooms = [];

    public IEnumerable<Room> All => _rooms.Values;
    public bool IsEmpty => _rooms.Count == 0;

    public Room? Find(string id) => _rooms.GetValueOrDefault(id);

    public Room? Of(long player) => _rooms.Values.FirstOrDefault(room => room.Members.Contains(player));

    /// <summary>The room that the player is in.</summary>
    public Room Mine(long player) => Of(player) ?? throw new RefusedException(ErrorCode.ROOM_NOT_EXIST);

    /// <summary>The player's own room.</summary>
    public Room Owned(long player) => Mine(player) is { } room && room.Owner == player ? room : throw new RefusedException(ErrorCode.ROOM_NOT_OWNER);

    public Room Open(RoomGameType game, long owner, int level = 0, int become = 0)
    {
        string id = NewId();
        return _rooms[id] = new Room(id, game, owner) { Level = level, Become = become };
    }

    /// <summary>Before the battle a room ends with its owner; later it ends with the last who leaves.</summary>
    public void Leave(Room room, long player)
    {
        room.Members.Remove(player);
        room.Arrived.Remove(player);
        room.Next.Leave(player);
        if (room.Members.Count == 0 || !room.IsStarted && player == room.Owner)
            _rooms.Remove(room.Id);
    }

    /// <summary>Nobody finds a room by counting, nor somebody else's by an invitation that was kept for longer than the server runs.</summary>
    private string NewId()
    {
        string id;
        do
            id = Random.Shared.Next(100_000, 1_000_000).ToString(CultureInfo.InvariantCulture);
        while (_rooms.ContainsKey(id));
        return id;
    }
}
