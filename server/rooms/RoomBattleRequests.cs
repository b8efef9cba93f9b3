/*
 * Relays messages between the members of a room and runs their battle from each member's start to
 * each member's end. RoomRequests.Start must have set IsStarted before Begin or Arrive can
 * succeed; then every member sends his own Begin, Arrive and End. PassOn carries what is said in
 * between, checks the speaker, and replaces the heroes that clients name with the server's own
 * data. The shared state is in Room: Arrived and Next follow who is present, and End puts finished
 * players into Done, from where TellWhoIsDone announces them once.
 */
using Google.Protobuf;
using static Protocol.EGameDataType;
using static Protocol.ErrorCode;

namespace Server;

/// <summary>What players of a room tell one another, and their battle from its beginning to its end.</summary>
internal static class RoomBattleRequests
{
    /// <summary>
    /// LeastLength is added to the length of each message that Room.Told counts, so an empty one
    /// costs 1,000 of its 200,000 and one of 60,000 letters costs 61,000.
    /// </summary>
    private const int LongestData = 60_000, LeastLength = 1000;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GamePush, PassOn);
        table.Add(Rpcs.MPVELevelStart, Begin);
        table.Add(Rpcs.MPVEEnter, Arrive);
        table.Add(Rpcs.QuitRoomGame, (call, _) =>
        {
            call.Leave(call.Player.Id);
            return new() { UserId = call.Player.Id, ZoneId = ChatNames.Zone };
        });
        table.Add(Rpcs.MPVELevelEnd, End);
    }

    private static GamePushResponse PassOn(Call call, GamePushRequest request)
    {
        var data = request.Data ?? throw new RefusedException(CLIENT_REQUEST_PARAM_ERROR, "there is nothing to pass on");
        data.Data = data.Data.Within(LongestData);
        // If World.Fair has a match for the player, sync data is a report to that match: no room
        // is looked up and nobody else is told. Other kinds of data go on to the room.
        if (data.DataType == ESyncData && call.World.Fair.Of(call.Player.Id) is { } match)
        {
            match.Report(call.Player.Id, data.Data);
            return new();
        }

        var room = call.World.Rooms.Mine(call.Player.Id);
        CheckSpeaker(call, room, data);
        // An aim beyond the quota is dropped with a normal answer instead of a refusal, and takes
        // nothing from Told.
        if (data.DataType is EAim && !room.Aims.TryTake(call.Player.Id, 1, call.Now))
            return new() { Data = data };
        // Even an empty message takes the others time.
        if (!room.Told.TryTake(call.Player.Id, data.Data.Length + LeastLength, call.Now))
            throw new RefusedException(OwnError.TooFast);
        // Games drop what has a number that they know, and somebody could copy that of another.
        data.UUID = Guid.NewGuid().ToString();
        // Finished players are announced before the speaker is counted at the meeting point. Sync
        // data from a member who hasn't arrived is still passed on, but counts for nothing there.
        if (data.DataType is ESyncData && room.Arrived.Contains(call.Player.Id))
        {
            TellWhoIsDone(call, room);
            room.Next.Come(room, call.Player.Id, call.Uptime);
        }

        // These payloads are decoded, rebuilt from what the server knows and encoded again. The
        // same object is also the answer, so the sender gets the rebuilt cards too. Choose records
        // the choice as well, and throws when it isn't the player's turn, so nothing is passed on
        // then.
        if (data.DataType is ESyncOwnedCard or ESyncEnterGame)
            data.Data = Convert.ToBase64String(Wire.Encode(Checked(call, room, data)));
        else if (data.DataType is EMPVPConfirmCard)
            data.Data = Convert.ToBase64String(Wire.Encode(call.Choose(room, Read<OwnedCardInfo>(data.Data).Id)));

        call.Tell(Pushes.GameData, data, room.Others(call.Player.Id));
        return new() { Data = data };
    }

    /// <summary>What changes the battle begins with who says it. Only the owner ends turns that take too long.</summary>
    private static void CheckSpeaker(Call call, Room room, GameData data)
    {
        // Signed data has to start with zone and player: in zone 1, player 7 must begin with
        // "1$7;". EStepActor has to pass both tests, the signature and being the owner.
        bool isSigned = data.DataType is ESyncData or EAttack or EStepActor;
        if (isSigned && !data.Data.StartsWith($"{ChatNames.Zone}${call.Player.Id};") || data.DataType is EStepActor && call.Player.Id != room.Owner)
            throw new RefusedException(ILLEGAL_REQUEST, "nobody speaks for another");
    }

    /// <summary>Clients tell which heroes fight; how strong those are is known here.</summary>
    private static SyncOwnedCards Checked(Call call, Room room, GameData data)
    {
        // Of what the client sends, just the hero numbers, their owners and the kind of beast are
        // used. ESyncEnterGame lists the heroes of all and is for the owner; ESyncOwnedCard lists
        // the speaker's own.
        var told = Read<SyncOwnedCards>(data.Data);
        bool all = data.DataType == ESyncEnterGame;
        if (!room.IsStarted || all && call.Player.Id != room.Owner)
            throw new RefusedException(ROOM_NOT_OWNER);
        // The others' devices would have to put them all on the field.
        if (told.ListCard.Count > TeamRequests.TeamSize)
            throw new RefusedException(ILLEGAL_REQUEST, $"{told.ListCard.Count} heroes are no team");

        var cards = new SyncOwnedCards { OwnedShenShouInfo = Beast(call, told.OwnedShenShouInfo?.ShenshouId ?? 0) };
        for (int i = 0; i < told.ListCard.Count; i++)
        {
            // UserId runs parallel to ListCard and may be shorter; the rest then belongs to the
            // speaker. If player 7 sends four heroes with the owners 7 and 9, they count as those
            // of 7, 9, 7 and 7.
            long owner = all && i < told.UserId.Count ? told.UserId[i] : call.Player.Id;
            if (!room.Members.Contains(owner))
                throw new RefusedException(ROOM_NO_MEMBER);

            var player = call.Meet(owner);
            var card = call.Card(player, player.Hero(told.ListCard[i].Id));
            // Protobuf messages compare by their contents, so a hero named twice is found here
            // although its card is built anew.
            if (cards.ListCard.Contains(card))
                throw new RefusedException(ILLEGAL_REQUEST, "nobody is there twice");

            cards.ListCard.Add(card);
            cards.UserId.Add(owner);
            cards.ZoneId.Add(ChatNames.Zone);
        }

        return cards;
    }

    private static T Read<T>(string data) where T : IMessage<T>, new()
    {
        // Text that isn't Base64 becomes a refusal of the request.
        try
        {
            return Wire.Decode<T>(Convert.FromBase64String(data));
        }
        catch (FormatException fault)
        {
            throw new RefusedException(CLIENT_REQUEST_PARAM_ERROR, fault.Message);
        }
    }

    /// <summary>
    /// A kind that the player doesn't have gives an empty message, not a refusal; so does kind 0,
    /// which Checked passes when no beast was told, unless a beast has that kind.
    /// </summary>
    private static OwnedShenShouInfo Beast(Call call, int kind) =>
        call.Player.Beasts.Find(beast => beast.Kind == kind) is { } beast ? call.Card(beast) : new();

    private static MPVELevelStartResponse Begin(Call call, MPVELevelStartRequest request)
    {
        var player = call.Player;
        var room = call.World.Rooms.Mine(player.Id);
        if (!room.IsStarted || room.Level != request.LevelId)
            throw new RefusedException(ILLEGAL_REQUEST, $"the room's level is {room.Level}");

        var level = call.Rules.Levels[room.Level];
        // The owner pays the full price and the others pay the price for joining. Entering a room
        // merely compared the hearts; they are spent below, after the last check.
        int hearts = player.Id == room.Owner ? level.Number("HEART_REQ") : level.HeartsToJoin();
        if (player.Hearts.Points < hearts)
            throw new RefusedException(HEART_NOT_ENOUGH);

        player.SpendHearts(hearts);
        var things = level.Numbers("DROP_INFO");
        // At most two things are drawn, and equal ones are counted together: drawing 5 and 5 gives
        // one entry, sent as "5,2".
        var loot = call.World.Dice.GetItems(things, Math.Min(things.Length, 2)).GroupBy(item => item).ToDictionary(item => item.Key, item => item.Count());
        call.Begin(level.Id, hearts, loot, room.Members.Count);
        return new()
        {
            LevelStartResponse = new() { BossDrop = { loot.Select(item => $"{item.Key},{item.Value}") }, SyncHeart = call.Hearts() },
            SyncHeart = call.Hearts(),
        };
    }

    private static MPVEEnterResponse Arrive(Call call, MPVEEnterRequest request)
    {
        if (call.World.Rooms.Mine(call.Player.Id) is not { Game: RoomGameType.MPVE } room)
            throw new RefusedException(ROOM_NOT_EXIST);

        // This throws before the start and on a second arrival, so the list below has each member
        // once, the caller included.
        room.Arrive(call.Player.Id, call.Uptime);
        // Nobody waits for somebody whose battle has ended while others still load.
        TellWhoIsDone(call, room);
        var here = new MPVEEnterResponse { RoomGameMember = { room.Arrived.Select(id => new RoomGameMember { UserId = id, ServerId = ChatNames.Zone }) } };
        call.Tell(Pushes.MPVEEnterResponse, here, room.Others(call.Player.Id));
        return here;
    }

    /// <summary>All members report the end. The owner's word ends the battle of those who are still at it.</summary>
    private static MPVELevelEndResponse End(Call call, MPVELevelEndRequest request)
    {
        var player = call.Player;
        // The battle is settled apart from the room, so a player who has lost his room meanwhile
        // can still report the end.
        var battle = call.Finish(request.LevelId, request.LevelClear, together: true, LevelType.ELTypeBecome);
        var level = call.Rules.Levels[battle.Level];
        var response = new LevelEndResponse { Result = request.LevelClear };
        MBecomeTreasure[] chests = [];
        Hero[] fighters = [.. TeamRequests.Fighters(player, PlayerTeamIndex.PlayerTeam_Mpve).Take(RoomRequests.HeroesOfEach)];
        if (request.LevelClear)
        {
            // The victory counts for the day of the battle, which needn't be today.
            // DailyOnlineCount below shows today's number, so it doesn't grow by a victory of
            // another day.
            var day = player.DayOf(battle);
            day.FoughtTogether++;
            // Clients count every level of this kind for the tasks, however it was won.
            call.Count(ActivityType.ANY_BECOME_LEVEL_COUNT);
            if (day != player.Today)
                call.SendUnopenedChests(day);
            response.ResultStar = level.StarsFor(request.TotalCount, request.ClearCount);
            call.Reward(battle, battle.Loot, fighters, response);
            chests = TogetherRewardRequests.OpenChests(call, battle.People);
        }
        else
        {
            battle.Lose(player);
        }

        MPVELevelEndResponse end = new() { LevelEndResponse = response.With(call, fighters), MBecomeTreasure = { chests }, DailyOnlineCount = player.Today.FoughtTogether };
        if (call.World.Rooms.Of(player.Id) is { IsStarted: true } room)
        {
            // The player leaves first, so Members holds just those who still fight and the pushes
            // below reach them alone. If the owner is still there and nobody waits at the meeting
            // point, Done keeps the player until the next sync data or arrival.
            call.World.Rooms.Leave(room, player.Id);
            room.Done.Add(player.Id);
            if (player.Id == room.Owner)
                call.Tell(Pushes.EndRoomGameResponse, new() { LevelClear = request.LevelClear }, [.. room.Members]);
            else if (room.Next.IsBusy)
                TellWhoIsDone(call, room);
        }

        return end;
    }

    /// <summary>The devices can disagree on the end, after a launch that came too late for the others or with a changed game.</summary>
    private static void TellWhoIsDone(Call call, Room room)
    {
        // Emptying the list afterwards makes sure that each end is announced once, however often
        // this is called.
        foreach (long player in room.Done)
            call.Tell(Pushes.QuitRoomGameResponse, new() { UserId = player, ZoneId = ChatNames.Zone }, [.. room.Members]);
        room.Done.Clear();
    }
}
