/*
 * Opens, lists, joins, locks and ends the rooms in which players gather for a level, and starts
 * their battle. Each handler finds the room through World.Rooms, checks first and changes it last,
 * then pushes the new state to the other members while the caller gets it as the answer. Leave is
 * the common way out, also for rooms of opponents, and is called before a player enters another
 * room, because Rooms expects nobody in two. Start ends the gathering by setting IsStarted, on
 * which RoomBattleRequests relies.
 */
using Google.Protobuf;
using static Protocol.ErrorCode;
using static Protocol.PlayerTeamIndex;

namespace Server;

/// <summary>How players meet in a room to fight a level together.</summary>
internal static class RoomRequests
{
    /// <summary>
    /// The owner counts as one of the four.
    /// </summary>
    private const int Places = 4;

    /// <summary>Two players bring two heroes each.</summary>
    public const int HeroesOfEach = 2;

    public static void Add(RequestTable table)
    {
        // Sign runs just for the rooms that pass the filter, so no copy is made of the others.
        table.Add(Rpcs.RoomGameList, (call, _) => new RoomGameListResponse { RoomGameInfo = { call.World.Rooms.All.Where(room => IsListedFor(room, call.Player.Id)).Select(Sign) } });
        table.Add(Rpcs.CreateRoom, Open);
        table.Add(Rpcs.EnterRoom, Enter);
        table.Add(Rpcs.ChatEnterRoom, FollowInvitation);
        table.Add(Rpcs.ChangeRoomStatus, Lock);
        table.Add(Rpcs.MPVEKickOut, ThrowOut);
        table.Add(Rpcs.ExitRoom, Exit);
        table.Add(Rpcs.DismissRoom, Dismiss);
        table.Add(Rpcs.StartRoomGame, Start);
    }

    /// <summary>Rooms and matches end with a player's connection to the game. So nobody comes to one without it.</summary>
    public static void CheckConnection(this Call call)
    {
        if (!call.World.Presence.Reaches(Connection.Game, call.Player.Id))
            throw new RefusedException(ILLEGAL_REQUEST, "the player isn't connected to the game");
    }

    /// <summary>Hears what players whisper to one another. A line that leads into the speaker's own room opens it for the listener, even if it is locked.</summary>
    public static void HearInvitation(this Call call, string line, long listener)
    {
        // The number must stand between commas, as in "JoinBecome:…,123456,". The entry also
        // replaces an earlier false, so a player who was thrown out can come back after an
        // invitation.
        if (call.World.Rooms.Of(call.Player.Id) is { } room && room.Owner == call.Player.Id && line.Contains("JoinBecome:") && line.Contains($",{room.Id},"))
            room.Welcome[listener] = true;
    }

    /// <summary>Takes a player out of the room, and tells those who stay. Whoever comes to another room does that as well.</summary>
    public static void Leave(this Call call, long player)
    {
        if (call.World.Rooms.Of(player) is not { } room)
            return;

        // After this call Members holds those who stay, and they are the ones told below. It also
        // removes the room itself if the owner goes before the battle.
        call.World.Rooms.Leave(room, player);
        if (room.Members.Count == 0)
            return;

        long[] others = [.. room.Members];
        // The order of these cases matters: once a battle runs, both kinds of rooms report a
        // quitter in the same way. Before that, opponents have their own messages, and an owner
        // who goes ends the room, so the rest hear of its end and not of a new state.
        if (room.IsStarted)
            call.Tell(Pushes.QuitRoomGameResponse, new() { UserId = player, ZoneId = ChatNames.Zone }, others);
        else if (room.Game == RoomGameType.MPVP)
            call.LeaveOpponent(room, player, others);
        else if (player == room.Owner)
            call.Tell(Pushes.DismissPushData, new() { RoomId = room.Id }, others);
        else
            call.Tell(Pushes.RoomUserInfoPush, State(call, room), others);
    }

    /// <summary>A player whose connection is gone leaves the room.</summary>
    public static void Lose(Call call, long player)
    {
        // Nothing happens while the player can still be reached in the game.
        if (!call.World.Presence.Reaches(Connection.Game, player))
            call.Lose(player, Pushes.ClientCloseConnectData, new() { UserId = player, ZoneId = ChatNames.Zone });
    }

    /// <summary>The others in the room hear why they go on without a player.</summary>
    public static void Lose<T>(this Call call, long player, Push<T> push, T reason) where T : IMessage<T>, new()
    {
        if (call.World.Rooms.Of(player) is not { } room)
            return;

        // The battle itself stays: whoever falls silent with the last blow has won, and tells so as soon as the line is back.
        call.World.Rooms.Leave(room, player);
        // A choice of heroes can't go on without one of the two. With the lists gone, Choose
        // refuses until the owner begins the choice again.
        room.Chosen.Clear();
        call.Tell(push, reason, [.. room.Members]);
    }

    /// <summary>
    /// IsOpen and Admits must both hold: a player invited to a locked room can enter it but doesn't
    /// see it listed, and one who was thrown out doesn't see an open one.
    /// </summary>
    private static bool IsListedFor(Room room, long player) => room is { Game: RoomGameType.MPVE, IsOpen: true, IsStarted: false } && room.Admits(player);

    /// <summary>Why nobody else comes in. A room that was locked while the player chose a team is on nobody's list any more.</summary>
    private static ErrorCode? Refusal(Room? room, long player)
    {
        // Null means that the player may enter. A locked room gives the same answer as one that
        // doesn't exist, but a started or full one is named as such, even to somebody who wasn't
        // asked in.
        if (room is not { Game: RoomGameType.MPVE })
            return ROOM_NOT_EXIST;
        if (room.IsStarted)
            return ROOM_STARTED;
        if (room.Members.Count >= Places)
            return ROOM_SIZE_FULL;
        return room.Admits(player) ? null : ROOM_NOT_EXIST;
    }

    private static CreateRoomResponse Open(Call call, CreateRoomRequest request)
    {
        var level = call.Rules.Levels[request.LevelId];
        if (!level.IsForRooms())
            throw new RefusedException(ILLEGAL_REQUEST, $"nobody meets for level {level.Id}");

        // Everything that can refuse comes before Leave, so a refused player keeps the room he is
        // in. CheckTeam also guarantees the hero that NewSign takes as the first.
        call.CheckConnection();
        call.Admit(level);
        CheckTeam(call.Player);
        call.Leave(call.Player.Id);
        var room = call.World.Rooms.Open(RoomGameType.MPVE, call.Player.Id, level.Id, request.BecomeId);
        room.Sign = NewSign(call.Player, room);
        return new() { RoomId = room.Id, RoomUserInfo = Member(call, call.Player), IsOpen = room.IsOpen };
    }

    /// <summary>
    /// This just tells whether the player could enter now. Joining takes a separate EnterRoom
    /// request, which checks again.
    /// </summary>
    private static ChatEnterRoomResponse FollowInvitation(Call call, ChatEnterRoomRequest request) =>
        Refusal(call.World.Rooms.Find(request.RoomId), call.Player.Id) is { } refusal ? throw new RefusedException(refusal) : new() { Result = true };

    private static EnterRoomResponse Enter(Call call, EnterRoomRequest request)
    {
        var room = call.World.Rooms.Find(request.RoomId) ?? throw new RefusedException(ROOM_NOT_EXIST);
        // A member who enters again skips all checks and gets the present state, even when the
        // battle has started or the room is full.
        if (!room.Members.Contains(call.Player.Id))
        {
            if (Refusal(room, call.Player.Id) is { } refusal)
                throw new RefusedException(refusal);
            // Hearts are compared here but not spent; RoomBattleRequests.Begin takes them.
            if (call.Player.Hearts.Points < call.Rules.Levels[room.Level].HeartsToJoin())
                throw new RefusedException(HEART_NOT_ENOUGH);

            call.CheckConnection();
            CheckTeam(call.Player);
            // The old room is left once nothing can refuse any more, and before the player is
            // added here, since Rooms.Of returns the first room that holds him.
            call.Leave(call.Player.Id);
            room.Members.Add(call.Player.Id);
            call.Tell(Pushes.RoomUserInfoPush, State(call, room), room.Others(call.Player.Id));
        }

        return new() { RoomId = room.Id, RoomUserInfoPush = State(call, room) };
    }

    private static ChangeRoomStatusResponse Lock(Call call, ChangeRoomStatusRequest request)
    {
        var room = call.World.Rooms.Owned(call.Player.Id);
        // This changes the rule for players without an entry in Welcome. Those who were asked in
        // can enter a locked room, and those sent away stay out of an open one.
        room.IsOpen = request.IsOpen;
        var state = State(call, room);
        call.Tell(Pushes.RoomUserInfoPush, state, room.Others(call.Player.Id));
        return new() { Result = true, RoomUserInfoPush = state };
    }

    private static MPVEKickOutResponse ThrowOut(Call call, MPVEKickOutRequest request)
    {
        var room = call.World.Rooms.Owned(call.Player.Id);
        if (room.IsStarted || request.UserId == call.Player.Id || !room.Members.Contains(request.UserId))
            throw new RefusedException(ROOM_NO_MEMBER);

        // The entry outlasts the removal, so the player can't walk back into an open room.
        room.Welcome[request.UserId] = false;
        // Once set, this stays true, also when an ordinary player is thrown out later.
        room.WantsNoCompany |= call.World.CompanionPlayers.Contains(request.UserId);
        return SendAway(call, room, request.UserId);
    }

    private static MPVEKickOutResponse SendAway(Call call, Room room, long member)
    {
        // Unlike in Leave, the push goes out before the member is removed, because the one who is
        // sent away must hear it too. The owner is left out and learns of it from the answer to
        // his own request.
        var answer = new MPVEKickOutResponse { UserId = member, ServerId = ChatNames.Zone };
        call.Tell(Pushes.MPVEKickOutResponse, answer, room.Others(room.Owner));
        call.World.Rooms.Leave(room, member);
        return answer;
    }

    private static ExitRoomResponse Exit(Call call, ExitRoomRequest request)
    {
        // The player leaves the room he is really in; the number in the request is merely sent
        // back. Without a room this does nothing and still answers.
        call.Leave(call.Player.Id);
        return new() { RoomId = request.RoomId };
    }

    private static DismissRoomResponse Dismiss(Call call, DismissRoomRequest request)
    {
        // The number is read first, because after Leave the player has no room to look up.
        string id = call.World.Rooms.Owned(call.Player.Id).Id;
        call.Leave(call.Player.Id);
        return new() { DismissPushData = new() { RoomId = id } };
    }

    private static StartRoomGameResponse Start(Call call, StartRoomGameRequest request)
    {
        var room = call.World.Rooms.Owned(call.Player.Id);
        if (room.IsStarted)
            throw new RefusedException(ROOM_STARTED);
        if (room.Members.Count < 2)
            throw new RefusedException(ROOM_NO_MEMBER);
        // The owner is checked on his own, so he can't be among the unfit below; sending him away
        // would end the room.
        CheckTeam(call.Player);
        // The array is a copy, as SendAway changes Members during the loop. With three members and
        // one unfit, two remain and the battle starts; with two and one unfit, the request is
        // refused and nobody is sent away.
        long[] unfit = [.. room.Members.Where(member => !HasTeam(call.Meet(member)))];
        if (room.Members.Count - unfit.Length < 2)
            throw new RefusedException(NOT_ENOUGH_ACTOR);

        // Players can change their teams while they are in a room, and nobody shall hold up the others by that.
        foreach (long member in unfit)
            SendAway(call, room, member);
        // From here on nobody joins, and members can come to the battle. The state below is taken
        // after the unfit have gone, so it lists just those who fight.
        room.IsStarted = true;
        var start = new StartRoomGamePush { RoomUserInfo = { State(call, room).RoomUserInfo } };
        call.Tell(Pushes.StartRoomGamePush, start, room.Others(call.Player.Id));
        return new() { StartRoomGamePush = start };
    }

    /// <summary>
    /// The push carries the whole room and not a change, with each player's team as it is at this
    /// moment.
    /// </summary>
    private static RoomUserInfoPush State(Call call, Room room) => new()
    {
        LevelId = room.Level,
        IsOpen = room.IsOpen,
        RoomUserInfo = { room.Members.Select(id => Member(call, call.Meet(id))) },
    };

    /// <summary>
    /// A longer team is fine: Member and RoomBattleRequests.End take its first two heroes.
    /// </summary>
    private static bool HasTeam(Player player) => TeamRequests.Fighters(player, PlayerTeam_Mpve).Length >= HeroesOfEach;

    private static void CheckTeam(Player player)
    {
        if (!HasTeam(player))
            throw new RefusedException(NOT_ENOUGH_ACTOR);
    }

    private static RoomUserInfo Member(Call call, Player player) => new()
    {
        UserId = player.Id,
        NickName = player.Name,
        ZoneId = ChatNames.Zone,
        RoomGamePlayerCardInfo =
        {
            TeamRequests.Fighters(player, PlayerTeam_Mpve).Take(HeroesOfEach).Select(static hero => new RoomGamePlayerCardInfo
            {
                PlayerCardId = hero.Id, ActorId = hero.Kind, CardRank = hero.Level, CardQuality = hero.Quality, CardStar = hero.Star, SkinId = hero.Skin,
            }),
        },
        CompetitorShenShou = call.GuardianOutline(player, TeamRequests.TeamOf(player, PlayerTeam_Mpve)),
    };

    private static RoomGameInfo Sign(Room room)
    {
        // The copy keeps the stored sign unchanged while the number of members is filled in for
        // this list.
        var sign = room.Sign.Clone();
        sign.CurrentPerson = room.Members.Count;
        return sign;
    }

    private static RoomGameInfo NewSign(Player owner, Room room)
    {
        // Taking the first hero needs a team that isn't empty, so CheckTeam has to come before.
        var hero = TeamRequests.Fighters(owner, PlayerTeam_Mpve)[0];
        return new()
        {
            RoomId = room.Id,
            LevelId = room.Level,
            BecomeId = room.Become,
            OwnerName = owner.Name,
            OwnerMainCardId = hero.Kind,
            OwnerMainCardLevel = hero.Level,
            OwnerMainCardQuality = hero.Quality,
            OwnerMainCardStar = hero.Star,
            SkinId = hero.Skin,
        };
    }
}
