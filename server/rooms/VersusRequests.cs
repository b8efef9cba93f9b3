/*
 * Brings two players together in a room, lets them pick heroes in turn and runs their battle up to
 * the result that the owner sends. The steps build on each other: Enter fills the second place,
 * BeginChoice creates the lists in Room.Chosen, Choose fills them when RoomBattleRequests passes
 * on a confirmed card, and Begin compares them with the owner's request and sets IsStarted. Then
 * both arrive, and End closes the room. Leaving goes through RoomRequests.Leave, which calls
 * LeaveOpponent as long as the battle hasn't started.
 */
using static Protocol.ErrorCode;

namespace Server;

/// <summary>How two players meet as opponents, choose their heroes by turns and fight. The owner's device tells who has won.</summary>
internal static class VersusRequests
{
    private const int Places = 2;
    /// <summary>
    /// Heroes of quality 40 and above can be chosen; 39 is too low.
    /// </summary>
    private const int GoodQuality = 40;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.CreateMPVPRoom, (call, _) =>
        {
            // The checks come before Leave, so a player who is refused stays in his present room.
            call.CheckConnection();
            CheckHeroes(call);
            call.Leave(call.Player.Id);
            return new() { RoomId = call.World.Rooms.Open(RoomGameType.MPVP, call.Player.Id).Id };
        });
        table.Add(Rpcs.EnterMPVPRoom, Enter);
        table.Add(Rpcs.ExitMPVPRoom, (call, _) =>
        {
            call.Leave(call.Player.Id);
            return new();
        });
        table.Add(Rpcs.DismissMPVPRoom, (call, _) =>
        {
            // Owned throws for anybody but the owner, so this is the caller himself. His leaving
            // removes the room and tells the guest.
            call.Leave(Owned(call).Owner);
            return new();
        });
        table.Add(Rpcs.StartMPVPSelectActor, BeginChoice);
        table.Add(Rpcs.SyncMPVPCards, (call, _) => new() { PvpCardInfo = { Good(call.Player).Select(call.Card) } });
        table.Add(Rpcs.ReadyMPVP, Begin);
        table.Add(Rpcs.MPVPEnter, Arrive);
        // Began is 0 until both have arrived, and the answer is 0 as long as that lasts.
        table.Add(Rpcs.SyncMPVPSec, (call, _) => new() { LastSec = Mine(call) is { Began: > 0 } room ? (int)(call.Uptime - room.Began) : 0 });
        table.Add(Rpcs.MPVPLevelEnd, End);
    }

    /// <summary>A player has chosen a hero; returns it as it is known here.</summary>
    public static OwnedCardInfo Choose(this Call call, Room room, int hero)
    {
        var (own, owner) = (call.Player.Id, room.Owner);
        // The player has a list just after BeginChoice, which gives one to both members, so the
        // owner's list below exists as well.
        if (!room.Chosen.TryGetValue(own, out var chosen) || room.IsStarted)
            throw new RefusedException(ILLEGAL_REQUEST, "nobody chooses now");

        // The owner chooses when both have equally many heroes, and the guest when they differ.
        // From 0:0 the owner makes it 1:0, the guest 1:1, and then it is the owner's turn again. A
        // full team is refused with the same error.
        int before = room.Chosen[owner].Count, others = room.Chosen.Values.Sum(static heroes => heroes.Count) - before;
        if (chosen.Count >= TeamRequests.TeamSize || own == owner != (before == others))
            throw new RefusedException(ILLEGAL_REQUEST, "the opponent chooses now");
        // Just the player's own list is searched, so a hero's number may also occur in the
        // opponent's.
        if (chosen.Contains(hero) || Good(call.Player).FirstOrDefault(one => one.Id == hero) is not { } found)
            throw new RefusedException(MPVP_NOT_FIND_CARD);

        // The hero is added after all checks, and the order of the list counts, as Begin compares
        // it place by place.
        chosen.Add(hero);
        return call.Card(found);
    }

    /// <summary>Tells the other player that one has left before the battle.</summary>
    public static void LeaveOpponent(this Call call, Room room, long player, long[] others)
    {
        // The player is already out of the room here. Empty lists mean that an owner who stays can
        // take a new guest and begin the choice afresh.
        room.Chosen.Clear();
        if (player == room.Owner)
            call.Tell(Pushes.DismissMPVPRoomResponse, new(), others);
        else
            call.Tell(Pushes.ExitMPVPRoomResponse, new(), others);
    }

    private static IEnumerable<Hero> Good(Player player) => player.Heroes.Where(static hero => hero.Quality >= GoodQuality);

    private static void CheckHeroes(Call call)
    {
        // With fewer good heroes than a team needs, the player could never complete the choice.
        if (Good(call.Player).Count() < TeamRequests.TeamSize)
            throw new RefusedException(MPVP_NOT_ENOUGH_CARDS);
    }

    /// <summary>
    /// A player in a room of the other kind gets the same answer as one without a room.
    /// </summary>
    private static Room Mine(Call call) =>
        call.World.Rooms.Mine(call.Player.Id) is { Game: RoomGameType.MPVP } room ? room : throw new RefusedException(ROOM_NOT_EXIST);

    private static Room Owned(Call call) => Mine(call) is { } room && room.Owner == call.Player.Id ? room : throw new RefusedException(ROOM_NOT_OWNER);

    private static EnterMPVPRoomResponse Enter(Call call, EnterMPVPRoomRequest request)
    {
        // The quota is taken before the room is looked up, so a try counts even if there is no
        // such room. Both refusals give the same error.
        if (!call.World.Duellists.TryTake(call.Player.Household(), 1, call.Now))
            throw new RefusedException(ROOM_NOT_EXIST);
        if (call.World.Rooms.Find(request.RoomId) is not { Game: RoomGameType.MPVP } room)
            throw new RefusedException(ROOM_NOT_EXIST);
        if (room.IsStarted)
            throw new RefusedException(ROOM_STARTED);
        if (room.Owner == call.Player.Id)
            throw new RefusedException(ROOM_EXIST);

        call.CheckConnection();
        CheckHeroes(call);
        // A companion loses the place after the newcomer has passed the checks, so nobody is sent
        // off for a player who is then refused.
        MakeRoom(call, room);
        call.Leave(call.Player.Id);
        room.Members.Add(call.Player.Id);
        var state = new EnterMPVPRoomResponse { RoomOwner = Simple(call, room.Owner), RoomGuest = Simple(call, call.Player.Id) };
        call.Tell(Pushes.EnterMPVPRoomResponse, state, room.Owner);
        return state;
    }

    /// <summary>A companion gives way to a player.</summary>
    private static void MakeRoom(Call call, Room room)
    {
        if (room.Members.Count < Places)
            return;

        // Members keeps the order of arrival with the owner first, so the last one is the guest.
        // Once the choice has begun, even a companion keeps the place.
        long guest = room.Members[^1];
        if (room.Chosen.Count > 0 || !call.World.CompanionPlayers.Contains(guest))
            throw new RefusedException(ROOM_SIZE_FULL);

        // Leave tells the owner. The guest is no longer a member by then and needs a message of
        // his own.
        call.Leave(guest);
        call.Tell(Pushes.DismissMPVPRoomResponse, new(), guest);
    }

    private static StartMPVPSelectActorResponse BeginChoice(Call call, StartMPVPSelectActorRequest request)
    {
        var room = Owned(call);
        if (room.IsStarted)
            throw new RefusedException(ROOM_STARTED);
        if (room.Members.Count < Places)
            throw new RefusedException(ROOM_NO_MEMBER);

        // Beginning again before the battle replaces both lists and so discards what was chosen.
        foreach (long member in room.Members)
            room.Chosen[member] = [];
        call.Tell(Pushes.StartMPVPSelectActorResponse, new(), room.Others(room.Owner));
        return new();
    }

    private static ReadyMPVPResponse Begin(Call call, ReadyMPVPRequest request)
    {
        var room = Owned(call);
        // The pattern demands exactly one other member and names him.
        if (room.IsStarted || room.Others(room.Owner) is not [var guest])
            throw new RefusedException(ROOM_NO_MEMBER);
        if (!IsChoiceOf(room.Owner, request.RoomOwnerCardIds) || !IsChoiceOf(guest, request.RoomGuestCardIds))
            throw new RefusedException(MPVP_NOT_ENOUGH_CARDS);

        var ready = new ReadyMPVPResponse { RoomOwnerCards = { Team(room.Owner) }, RoomGuestCards = { Team(guest) } };
        // Both get the same cards but each his own gains, so the guest's message is a copy made
        // before the owner's gains are filled in.
        var told = ready.Clone();
        told.CardTreasureProperty = Gains(guest);
        call.Tell(Pushes.ReadyMPVPResponse, told, guest);
        ready.CardTreasureProperty = Gains(room.Owner);
        room.IsStarted = true;
        return ready;

        // Number and order must both agree: if 3 and then 8 were chosen, 8 and 3 don't match. A
        // missing list gives null, which the comparison with true turns into a no.
        bool IsChoiceOf(long player, IList<int> heroes) => heroes.Count == TeamRequests.TeamSize && room.Chosen.GetValueOrDefault(player)?.SequenceEqual(heroes) == true;

        IEnumerable<Hero> Heroes(long player) => room.Chosen[player].Select(call.Meet(player).Hero);

        IEnumerable<OwnedCardInfo> Team(long player) => Heroes(player).Select(hero => call.Card(call.Meet(player), hero));

        PlayerCardTreasureProperty? Gains(long player) => call.TreasureGains(call.Meet(player), Heroes(player));
    }

    private static MPVPEnterResponse Arrive(Call call, MPVPEnterRequest request)
    {
        var room = Mine(call);
        room.Arrive(call.Player.Id, call.Uptime);
        // Nobody can arrive twice without leaving, so the clock starts with the second player.
        if (room.Arrived.Count == Places)
            room.Began = call.Uptime;
        var here = new MPVPEnterResponse { SimplePlayerInfos = { room.Arrived.Select(player => Simple(call, player)) } };
        call.Tell(Pushes.MPVPEnterResponse, here, room.Others(call.Player.Id));
        return here;
    }

    private static MPVPLevelEndResponse End(Call call, MPVPLevelEndRequest request)
    {
        var room = Owned(call);
        if (!room.IsStarted)
            throw new RefusedException(ILLEGAL_REQUEST, "there is no battle");

        var end = new MPVPLevelEndResponse { LevelClear = request.LevelClear };
        // The guest is told while he is still a member, as Others reads Members.
        call.Tell(Pushes.MPVPLevelEndResponse, end, room.Others(room.Owner));
        // The loop runs over a copy because Leave removes from Members. The last one to leave
        // takes the room out of Rooms.
        foreach (long member in room.Members.ToArray())
            call.World.Rooms.Leave(room, member);
        return end;
    }

    private static SimplePlayerInfo Simple(Call call, long id)
    {
        var player = call.Meet(id);
        return new() { UserId = id, NickName = player.Name, Icon = player.Icon, Iconkuang = player.Frame, Level = player.Level, ZoneId = ChatNames.Zone };
    }
}
