using System.Globalization;

namespace Server;

/// <summary>All rooms. Nobody is in two of them.</summary>
internal sealed class Rooms(PlayerStore players)
{
    private const int First = 1001;
    private const string LastNumber = "Room";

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
        string id = NewNumber().ToString(CultureInfo.InvariantCulture);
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

    /// <summary>Friends keep their invitations for longer than the server runs. An old one mustn't lead into somebody else's room.</summary>
    private int NewNumber()
    {
        int number = players.Shared(LastNumber) is { } last ? BitConverter.ToInt32(last) + 1 : First;
        players.Share(LastNumber, BitConverter.GetBytes(number));
        return number;
    }
}
