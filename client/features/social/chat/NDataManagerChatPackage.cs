namespace Client.Features;

/// <summary>The player's place in the chat.</summary>
public sealed partial class NDataManagerChatPackage : NDataPackage
{
    /// <summary>The talks with others, alone, in a battle room or in a guild war, that the player was in when the last visit ended.</summary>
    private readonly HashSet<string> _left = [];

    /// <summary>The list of private talks was there when the last visit ended, and may be open.</summary>
    private bool _hadPartners;

    public string ChatAddress { get; set; } = "";
    public int ChatPort { get; set; } = 9901;

    /// <summary>When the player was last seen there.</summary>
    public long lastLogoutTime { get; set; }

    /// <summary>The beast that others see beside the player's heroes.</summary>
    public CompetitorShenShou maxCompetitionShenShouInfo { get; set; } = new();

    /// <summary>A lost chat is joined again at once.</summary>
    public bool IsAutoConnect { get; set; } = true;

    /// <summary>The player may invite the world to a room.</summary>
    public bool IsCanWorldInvite { get; set; } = true;

    /// <summary>The name that the chat knows the player by.</summary>
    public string GetUserId() => ChatForm.Player(NGlobal.MGame.ZoneID, NGlobal.MGame.UserID);

    /// <summary>Begins a visit: what was said before it is forgotten, since the server tells it again.</summary>
    public override void SetData(object? pData)
    {
        base.SetData(pData);
        NEW_MSG_MAX_COUNT = NGlobal.SysConfig.GetIntConfigValue("chat_new_message_max_count");
        _left.UnionWith([.. _enteredTalks, .. toGroupMsg.Keys]);
        if (enteredRoom.Contains(JqChatType.JqChatType_GUILD_WAR) && WarRoom.Length > 0)
            _left.Add(WarRoom);
        ClearAllMsg();
        _hadPartners |= privateChatList.Count > 0;
        privateChatList.Clear();
        IsAutoConnect = true;
    }

    /// <summary>The chat has let the player in.</summary>
    public void Begin(LoginChatResponse reply)
    {
        lastLogoutTime = reply.LastLogoutTime;
        // Who waits now is told next; that nobody does any longer isn't.
        NGlobal.MGame.FriendsPackage.IsHaveFriendApplication = false;
        RecallUnread();
        // Whoever shows the lines draws them once, when all are there.
        foreach (var message in reply.EnterRoom.SelectMany(room => room.OldMsgs).Select(said => File(said, isNew: true)).OfType<ContentMsg>())
            Hear(message);

        InitState();
        TellUnread();
        TellScripts("OnEnterChatRoom", (int)JqChatType.JqChatType_WORLD);
        NGlobal.MGame.FriendsPackage.GetFriendRequest(null);
        NGlobal.MGame.FriendsPackage.GetBlackListRequest(null);
        if (NGlobal.MGame.playerInfo.GuildId > 0)
            EnterSpecifiedRoom((int)JqChatType.JqChatType_GUILD, "");
        // The window may only have been put away for a moment, with a talk open in it.
        foreach (string room in _left)
            EnterSpecifiedRoom(GetChatTypeByRoomId(room), room);
        _left.Clear();
        if (_hadPartners)
            NManagerNet.Instance.Look(() => GetPrivateChatListRequest(() => Changed?.Invoke()));
        _hadPartners = false;
    }

    /// <summary>Scripts may have a chat of their own.</summary>
    private static void TellScripts(string what, params ReadOnlySpan<object?> about) => LuaScriptMgr.TryCall<object>(what, out _, about);

    /// <summary>Joins the chat again, since the server forgets who was away.</summary>
    public void RecoverConnection() =>
        NRequest.StartLoginChatRequest(GetUserId(), () => NContainerLobby.Instance?.CheckBriefChat(false));
}
