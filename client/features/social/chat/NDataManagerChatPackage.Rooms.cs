namespace Client.Features;

/// <summary>Rooms are known by names such as "World:3"; the system speaks in the world's.</summary>
public sealed partial class NDataManagerChatPackage
{
    private const int Entered = -1;
    private const int Left = -2;

    /// <summary>The room that the player's guild shares with its opponent in a war; empty without one.</summary>
    public string WarRoom
    {
        get
        {
            var war = NGlobal.MGame.FightGuildPackage;
            return war.EnemyGuildId == 0 ? "" : GetRoomIdByJqChatType(
                (int)JqChatType.JqChatType_GUILD_WAR, ChatForm.Guild(war.SelfZoneId, war.SelfGuildId), ChatForm.Guild(war.EnemyZoneId, war.EnemyGuildId));
        }
    }

    /// <param name="id_1">A player for a private room, a guild for a war, the group itself for a group.</param>
    /// <param name="id_2">The other player or guild.</param>
    public string GetRoomIdByJqChatType(int chatType, string id_1 = "", string id_2 = "")
    {
        int zone = NGlobal.MGame.ZoneID;
        return (JqChatType)chatType switch
        {
            JqChatType.JqChatType_WORLD or JqChatType.JqChatType_SYSTEM => ChatForm.WorldRoom(zone),
            JqChatType.JqChatType_GUILD => ChatForm.GuildRoom(zone, NGlobal.MGame.playerInfo.GuildId),
            JqChatType.JqChatType_GUILD_WAR when id_1 == id_2 && id_1.Length > 0 => GetRoomIdByJqChatType((int)JqChatType.JqChatType_GUILD, "", ""),
            JqChatType.JqChatType_GUILD_WAR => ChatForm.WarRoom(id_1, id_2),
            JqChatType.JqChatType_Single => ChatForm.PrivateRoom(id_1, id_2),
            JqChatType.JqChatType_GROUP => ChatForm.GroupRoom(id_1),
            _ => "",
        };
    }

    /// <summary>The kind of a room such as "Guild:3/70".</summary>
    public static int GetChatTypeByRoomId(string roomId) => (int)(roomId.Split(':')[0] switch
    {
        "World" => JqChatType.JqChatType_WORLD,
        "Guild" => JqChatType.JqChatType_GUILD,
        "GuildWar" => JqChatType.JqChatType_GUILD_WAR,
        "Group" => JqChatType.JqChatType_GROUP,
        _ => JqChatType.JqChatType_Single,
    });

    /// <summary>Enters a room; one that the player is in already is only shown.</summary>
    /// <param name="roomId">Needed for private rooms and groups.</param>
    public void EnterSpecifiedRoom(int msgtype, string roomId)
    {
        var type = (JqChatType)msgtype;
        if (IsIn(type, roomId))
            TellEntered(type);
        else
            Enter(type, roomId);
    }

    /// <summary>Enters a private room, also if lines have come from there by themselves, since those before them are still to be fetched.</summary>
    public void EnterTalk(string roomId)
    {
        if (_enteredTalks.Contains(roomId))
            TellEntered(JqChatType.JqChatType_Single);
        else
            Enter(JqChatType.JqChatType_Single, roomId);
    }

    /// <summary>Fetches anew what the guild has said, since that is kept apart from the start of a war on, and gone when the war is left.</summary>
    public void RecallGuildTalk()
    {
        if (IsIn(JqChatType.JqChatType_GUILD, ""))
            Enter(JqChatType.JqChatType_GUILD, "");
    }

    /// <summary>Whether it is known what was said there.</summary>
    public bool IsIn(JqChatType type, string roomId) => type switch
    {
        JqChatType.JqChatType_Single => toSingleMsg.ContainsKey(roomId),
        JqChatType.JqChatType_GROUP => toGroupMsg.ContainsKey(roomId),
        _ => enteredRoom.Contains(type),
    };

    public void QuitSpecifiedRoom(int msgtype, string roomId, Callback? callback)
    {
        // The answer may never come, and nobody can read there any more.
        MarkRead(roomId);
        NRequest.QuitChatRoomReq(msgtype, () =>
        {
            if (msgtype == (int)JqChatType.JqChatType_GROUP)
                toAllGroupMsg.Add(Mark(Left));
            ClearOneTypeChatRoom(msgtype, roomId);
            callback?.Invoke();
        }, roomId);
    }

    public void QuitAllRoom()
    {
        if (enteredRoom.Count > 0)
        {
            for (var type = JqChatType.JqChatType_Single; type <= JqChatType.JqChatType_GUILD_WAR; type++)
                QuitSpecifiedRoom((int)type, "", null);
        }

        toSingleMsg.Clear();
        _enteredTalks.Clear();
        toGroupMsg.Clear();
    }

    /// <summary>The line is seen when the server sends it to all in the room. Some countries let nobody speak whose name isn't verified.</summary>
    /// <returns>Whether the line is on its way.</returns>
    public bool SendMsgByRoomRequest(string content, string roomId, Action? refused = null)
    {
        if (NGlobal.MGame.IsVerified || NGameConfig.ClientType != EClientType.China)
        {
            // It may still pause between two tries. Earlier lines come first, and somebody must be there to hear the answers.
            ReturnIfLost();
            NRequest.SendMsgByRoomRequest(content, roomId, isSystem: false, refused);
            return true;
        }

        Views.Ask(NManagerLanguage.TextByKeyAndValue("NameVerified_1"), EMessageType.EMT_TWOBTN, NManagerChannel.Instance.Logout);
        return false;
    }

    private static ContentMsg Mark(int what) => new() { msgType = what, timeStemp = NGlobal.MGame.ServerTime() * 1000L };

    private void Enter(JqChatType type, string roomId) =>
        NRequest.EnterRoomGetJqChatInfoListRequest((int)type, reply => OnEntered(type, roomId, reply), roomId);

    private void TellEntered(JqChatType type)
    {
        Changed?.Invoke();
        TellScripts("OnEnterChatRoom", (int)type);
    }

    private void OnEntered(JqChatType type, string roomId, EnterChatRoomResponse reply)
    {
        switch (type)
        {
            case JqChatType.JqChatType_GROUP:
                toAllGroupMsg.RemoveAll(message => message.roomId == roomId);
                toAllGroupMsg.Add(Mark(Entered));
                Room(type, roomId);
                break;
            case JqChatType.JqChatType_Single:
                Room(type, roomId).Clear();
                _enteredTalks.Add(roomId);
                break;
            case JqChatType.JqChatType_WORLD or JqChatType.JqChatType_SYSTEM:
                toWorldMsg.Clear();
                toNoPrivateChatMsg.Clear();
                toSystemMsg.Clear();
                break;
            case JqChatType.JqChatType_GUILD or JqChatType.JqChatType_GUILD_WAR:
                // What was heard before, or on an earlier visit, comes again, also in the lists that they share. In a war the guild's doesn't come into all.
                List<ContentMsg>[] others = type == JqChatType.JqChatType_GUILD && IsAtWar ? [] : [toGuildMsg, toNoPrivateChatMsg];
                foreach (var list in (List<ContentMsg>[])[toGuildWarMsg, toGuildWarMsgMe, .. others])
                    list.RemoveAll(message => message.msgType == (int)type);
                break;
        }

        foreach (var message in reply.OldMsgs)
            PublicAddNewMsg(message, notify: false);
        if (type == JqChatType.JqChatType_WORLD)
            InitState();
        else if (type is not (JqChatType.JqChatType_Single or JqChatType.JqChatType_GROUP))
            enteredRoom.Add(type);
        TellEntered(type);
    }
}
