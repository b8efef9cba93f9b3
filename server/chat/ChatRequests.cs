/*
 * Answers the chat's requests: joining, entering a room with its old lines, speaking, and the list
 * of private partners. A room is known by its name alone, and MayBeIn decides from that name
 * whether the player belongs there, both for reading and for speaking. Say checks the room, reads
 * the words, counts them against the pace and only then keeps and sends the line. Battle rooms
 * hold their lines themselves; those of other rooms lie in the player store.
 */
using System.Text.Json;

namespace Server;

/// <summary>What players say to all, or to one another.</summary>
internal static class ChatRequests
{
    /// <summary>More than the client's field takes, and its own lines.</summary>
    private const int LongestLine = 300;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.LoginChat, Join);
        table.Add(Rpcs.EnterChatRoom, (call, request) => Enter(call, request.RoomId));
        table.Add(Rpcs.QuitChatRoom, (_, _) => new QuitChatRoomResponse { Res = true });
        table.Add(Rpcs.SendMsg, Say);
        table.Add(Rpcs.GetPrivateChatList, (call, _) => new GetPrivateChatListResponse { ChatIds = { call.Cards(call.Player.Circle.Partners) } });
        table.Add(Rpcs.AddPrivateChatList, (call, request) =>
        {
            // Res is false also when nobody is found under that name.
            bool isNew = call.Find(request.UserId2) is { } partner && call.Remember(call.Player.Circle, call.Player.Circle.Partners, partner.Id);
            return new() { Res = isNew, UserId2 = request.UserId2 };
        });
        table.Add(Rpcs.DeletePrivateChatList, (call, request) =>
        {
            bool wasThere = call.Player.Circle.Partners.Remove(ChatNames.PlayerOf(request.UserId2));
            return new() { Res = wasThere };
        });
    }

    private static LoginChatResponse Join(Call call, LoginChatRequest request)
    {
        if (!call.IsLoggedIn)
            return new LoginChatResponse { CanLogin = false };

        var circle = call.Player.Circle;
        // The rooms in which others whispered while this player was away, as Whisper noted them in
        // Unheard.
        if (circle.Unheard.Count > 0)
            call.Tell(Pushes.NewMsgPush, new NewMsgPush { RoomId = { circle.Unheard.Select(partner => ChatNames.Between(call.Player.Id, partner)) } }, call.Player.Id);
        // Cleared only after the push was built from it, so each room is announced once.
        circle.Unheard.Clear();
        if (circle.Asking.Count > 0 || circle.Hearts.Count > 0)
            call.Tell(Pushes.NewFriendPush, new NewFriendPush { IsHaveApplication = circle.Asking.Count > 0, IsHaveCanReceiveHeart = circle.Hearts.Count > 0 }, call.Player.Id);
        return new LoginChatResponse { CanLogin = true, EnterRoom = { Enter(call, ChatNames.World) } };
    }

    private static EnterChatRoomResponse Enter(Call call, string room)
    {
        // Entering a room that isn't the player's gives an empty answer, while speaking there is
        // refused with an error.
        if (!call.IsLoggedIn || !MayBeIn(call, room))
            return new();
        return new() { OldMsgs = { RoomOf(call, room)?.Lines ?? call.World.Players.LinesIn(room) } };
    }

    private static SendMsgResponse Say(Call call, SendMsgRequest request)
    {
        // MayBeIn must turn down the empty name that a missing message gets, as Msg is used below
        // without another check for null.
        var (me, room) = (call.Player.Id, request.Msg?.RoomId ?? "");
        if (!MayBeIn(call, room))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nobody hears that");
        if (room == ChatNames.World && call.Player.Name == "")
            throw new RefusedException(OwnError.Nameless);

        // Read first: what is refused shall not count among the lines that all who share the address may say.
        var (words, kind) = Read(call, request.Msg!.Content);
        // The sign keeps the kinds of listeners apart when lines are counted by address: partner
        // 1002 gives 1002, the world 0, guild 7 gives -7.
        long partner = ChatNames.PartnerIn(room, me), listener = partner > 0 ? partner : room == ChatNames.World ? 0 : -call.Player.Guild;
        // Throws when the player is too fast, so it must come before the line is kept or sent. In
        // a battle room the address isn't counted, only the player's own pace.
        call.World.Talk.Speak(me, RoomOf(call, room) == null ? call.From : null, listener, call.Time.ToUnixTimeMilliseconds());
        // Name, level and the rest come from the server's own record of the player; of the
        // client's message only the words and the type go in.
        var line = new Msg
        {
            RoomId = room, UserId = ChatNames.Of(me), Time = call.Time.ToUnixTimeMilliseconds(), Content = call.CardOf(call.Player, ("content", words), ("msgType", kind)),
        };
        if (partner > 0)
            Whisper(call, line, partner);
        else if (RoomOf(call, room) is { } team)
            SayTo(call, team, line);
        else
            SayTo(call, line, room == ChatNames.World ? null : [.. call.Guilds.Mine.Members.Select(member => member.Id)]);
        // A line in the guild war's room also goes to the guild's members, but isn't answered.
        if (room == ChatNames.Guild(call.Player.Guild))
            GuildTalk.Answer(call, call.Guilds.Mine);
        return new();
    }

    /// <param name="listeners">Null for everybody.</param>
    private static void SayTo(Call call, Msg line, long[]? listeners)
    {
        // Kept whether or not anybody is connected; Enter hands it out later as an old line.
        call.World.Players.Keep(line);
        if (listeners == null)
            call.TellAll(Pushes.Msg, line);
        else
            call.Tell(Pushes.Msg, line, listeners);
    }

    private static void SayTo(Call call, Room team, Msg line)
    {
        team.Lines.Keep(line);
        call.Tell(Pushes.Msg, line, [.. team.Members]);
    }

    /// <summary>Who has blocked the speaker hears nothing, and the speaker doesn't learn of it.</summary>
    private static void Whisper(Call call, Msg line, long partner)
    {
        // The speaker gets the line before the partner is looked up, so it looks the same to him
        // whether or not it goes any further. When it doesn't, it isn't kept either.
        call.Tell(Pushes.Msg, line, call.Player.Id);
        var listener = call.World.Players.Find(partner);
        if (listener == null || listener.Circle.Blocked.Contains(call.Player.Id))
            return;

        call.HearInvitation(line.Content, partner);
        call.World.Players.Keep(line);
        bool listens = call.World.Presence.Reaches(Connection.Chat, partner);
        var (mine, theirs) = (call.Player.Circle, listener.Circle);
        // The single | makes both calls run: with || a new partner would be remembered, but the
        // line not marked as unheard. The listener is saved only if one of them returns true.
        if (call.Remember(theirs, theirs.Partners, call.Player.Id) | (!listens && call.Remember(theirs, theirs.Unheard, call.Player.Id)))
            call.World.Players.Save(listener);
        call.Remember(mine, mine.Partners, partner);
        // A listener who is away gets no push now; Join tells him of the room through Unheard.
        if (listens)
            call.Tell(Pushes.Msg, line, partner);
    }

    /// <summary>
    /// &amp;&amp; binds before ||, so the test for a guild belongs to the guild's room alone.
    /// Without it, players who have no guild would share the room of guild 0.
    /// </summary>
    private static bool MayBeIn(Call call, string room) =>
        room == ChatNames.World || ChatNames.PartnerIn(room, call.Player.Id) > 0 || call.Player.Guild > 0 && room == ChatNames.Guild(call.Player.Guild)
        || RoomOf(call, room) != null || IsWar(call, room);

    /// <summary>The opponents of the demo's guilds are played by the server, so only one's own side hears it.</summary>
    private static bool IsWar(Call call, string room) => room.StartsWith("GuildWar:", StringComparison.Ordinal)
        && call.Wars.Mine is { War.Sides: [var own, var enemy] } && room == ChatForm.WarRoom(ChatForm.Guild(own.Zone, own.Guild), ChatForm.Guild(enemy.Zone, enemy.Guild));

    /// <summary>The battle room that the player is in, if that is its talk.</summary>
    private static Room? RoomOf(Call call, string room) =>
        call.World.Rooms.Of(call.Player.Id) is { } mine && room == ChatForm.GroupRoom(mine.Id) ? mine : null;

    /// <summary>The client writes who speaks beside what is said. Only what is said counts here.</summary>
    private static (string Words, int Kind) Read(Call call, string message)
    {
        try
        {
            // All values must be JSON strings: {"content":"hi"} gives kind 1, but
            // {"content":"hi","msgType":2} is refused, since 2 is a number. A bare null becomes an
            // empty dictionary and fails at the missing "content".
            var said = JsonSerializer.Deserialize<Dictionary<string, string>>(message) ?? [];
            string words = said["content"].Within(LongestLine).InOneLine();
            int kind = int.Parse(said.GetValueOrDefault("msgType", "1"));
            // This type passes a line off as the game's own, so its words must contain one of the
            // game's links, and no brackets beside it except colours.
            if (kind == GameLines.Kind && !call.Rules.Lines.Include(words))
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "the game writes nothing like that");

            return (words, kind);
        }
        catch (Exception fault) when (fault is JsonException or KeyNotFoundException or FormatException or OverflowException)
        {
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, fault.Message);
        }
    }
}
