using System.Globalization;

namespace Client.Features;

/// <summary>Lines that lead somewhere: whoever taps one comes into a room, or applies to a guild.</summary>
public sealed partial class NDataManagerChatPackage
{
    private const string JoinBecome = "JoinBecome", OnlinePVPinvite = "OnlinePVPinvite", JoinGuildLink = "JoinGuild", WishBoxInfo = "WishBoxInfo";
    internal const int OnlineClosed = 120005;
    private const int GuildsClosed = 120012;
    private const string NoGuild = "335";

    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>What a link carries, such as "JoinBecome:307101,1001,0".</summary>
    public static string BuildUrlContent(string type, params object[] data) =>
        $"{type}:{string.Join(',', data.Select(static value => Convert.ToString(value, CultureInfo.InvariantCulture)))}";

    /// <summary>False if no other program could find it.</summary>
    public static bool CopyToClipboard(string content) => NManagerPlatform.Instance.CopyTextToDevice(content);

    public void SendSystemMsgByUser(string content, string roomId) => NRequest.SendMsgByRoomRequest(content, roomId, isSystem: true);

    /// <summary>Asks a room of the chat to join a battle.</summary>
    public void SendJoinBecomeInvite(string chatRoomId, int PeopleCount, int LevelId, string RoomId, int BecomeId)
    {
        if (NGlobal.MapInfoList[LevelId] is not { } level)
            return;

        SendSystemMsgByUser(NManagerLanguage.TextByKeyAndValue(
            "chat_BattleRoomInvitelink", BuildUrlContent(JoinBecome, LevelId, RoomId, BecomeId), PeopleCount, level.Name, Game.GetQuiltyStrByQuality(level.level)), chatRoomId);
        Count("SendMPveUrl", chatRoomId);
    }

    /// <summary>Asks everybody in a room of the chat to join the player's guild.</summary>
    public void SendJoinGuildInvite(string chatRoomId, string GuildName, int LevelLimit, int GuildId) =>
        InviteToGuild(chatRoomId, GuildId, LevelLimit, link => NManagerLanguage.TextByKeyAndValue("chat_guildWordInvitationLink", link, GuildName, LevelLimit));

    /// <summary>The same for one player, whose level doesn't matter.</summary>
    public void SendJoinGuildInvitePrivate(string chatRoomId, string GuildName, int GuildId) =>
        InviteToGuild(chatRoomId, GuildId, 0, link => NManagerLanguage.TextByKeyAndValue("chat_guildFrinedInvitationLink", link, GuildName));

    /// <summary>Tells the guild what the player wishes for, so that others wish it along.</summary>
    /// <param name="itemColor">Six digits.</param>
    public void SendWishBoxShareGuild(long userId, string wishItemName, string itemColor, string wishContent)
    {
        if (Game.playerInfo.GuildId < 1)
            Views.Tip(NoGuild);
        else
            TellWish(JqChatType.JqChatType_GUILD, userId, wishItemName, itemColor, wishContent);
    }

    /// <summary>Shows a wish to everybody.</summary>
    public void SendWishBoxShareWorld(long userId, string wishItemName, string itemColor, string wishContent) =>
        TellWish(JqChatType.JqChatType_WORLD, userId, wishItemName, itemColor, wishContent);

    /// <summary>Asks the world for an opponent.</summary>
    public void SendOnlinePVPInviteWorld(int pvpRoomID) => SendSystemMsgByUser(
        NManagerLanguage.TextByKeyAndValue("online_pvp_invite", BuildUrlContent(OnlinePVPinvite, pvpRoomID), "xxx"),
        GetRoomIdByJqChatType((int)JqChatType.JqChatType_WORLD, "", ""));

    /// <summary>Guilds aren't asked, though scripts may try.</summary>
    public static void SendOnlinePVPInviteGuild(int pvpRoomID)
    {
    }

    public static void EnterOnlinePVPInvite(int pvpRoomID)
    {
        if (LuaScriptMgr.Instance is not { } scripts)
            return;

        scripts.LoadLuaClass(UIOnLine.VersusScript);
        scripts.CallLuaFunction("MPVPEnterRoom", pvpRoomID.AsText());
    }

    /// <summary>Goes where a link leads. One that makes no sense leads nowhere.</summary>
    public void Follow(string link)
    {
        string[] parts = link.Split(':', 2);
        string[] data = parts.Length == 2 ? parts[1].Split(',') : [];
        if (parts[0] is JoinBecome or OnlinePVPinvite or WishBoxInfo && NContainerGuildFight.Instance != null)
            Views.Tip("chat_after_war");
        else if (parts[0] == JoinBecome)
            JoinBecomeRoom(data);
        else if (parts[0] == JoinGuildLink)
            JoinGuild(data);
        else if (parts[0] == OnlinePVPinvite && data is [var room] && int.TryParse(room, CultureInfo.InvariantCulture, out int number))
            EnterOnlinePVPInvite(number);
        else if (parts[0] == WishBoxInfo && data is [var wisher] && long.TryParse(wisher, CultureInfo.InvariantCulture, out long player))
            LuaScriptMgr.Instance?.CallLuaFunction("OpenWish", player);
    }

    /// <param name="dataTable">The level, the room and the surprise that the level belongs to.</param>
    public void JoinBecomeRoom(string[] dataTable)
    {
        Count("ClickMPveUrlNoCheck");
        if (!IsOpen(EFunctionType.OnLine, OnlineClosed)
            || dataTable is not [var levelId, var room, var becomeId, ..] || !int.TryParse(levelId, CultureInfo.InvariantCulture, out int id)
            || !int.TryParse(becomeId, CultureInfo.InvariantCulture, out int become) || NGlobal.MapInfoList[id] is not { } level)
        {
            return;
        }

        if (Game.IsInRoom)
        {
            Views.Tip("chat_BattleRoomRepeatEnter");
            return;
        }

        NRequest.ChatMsgLinkEnterRoomRequest(room, reply =>
        {
            if (reply.Result)
            {
                NContainerLobby.Instance?.CheckHeart(level.OtherHeartReq, () =>
                {
                    ChooseTeamFor(level, room, become);
                    Count("ClickMPveUrl");
                });
            }
        });
    }

    /// <param name="dataTable">The guild, and the level that it asks for.</param>
    public void JoinGuild(string[] dataTable)
    {
        Count("ClickJoinGuildUrlNoCheck");
        if (!IsOpen(EFunctionType.Society, GuildsClosed) || !int.TryParse(dataTable.FirstOrDefault(), CultureInfo.InvariantCulture, out int guild))
            return;

        if (Game.playerInfo.GuildId > 0)
        {
            Views.Tip("apply_guild_you_have_in_guild");
            return;
        }

        NRequest.RequestUserGuildApply(guild, reply =>
        {
            bool joined = reply.Result == 1;
            if (joined)
            {
                NRequest.Take(reply.PlayerInfo);
                Game.GuildPackage.Arrive();
            }

            Views.Tip(joined ? "guild_join_ok" : "guild_join_doing");
            Count("ClickJoinGuildUrl");
        });
    }

    private void TellWish(JqChatType where, long userId, string thing, string color, string words)
    {
        // The line has colours and a link of its own; what the player wrote must not add to them.
        string plain = words.Replace('[', '(').Replace(']', ')');
        string room = GetRoomIdByJqChatType((int)where, "", "");
        SendSystemMsgByUser(NManagerLanguage.TextByKeyAndValue("Wish_Box_25", BuildUrlContent(WishBoxInfo, userId), thing, plain, color), room);
        Views.Tip("Wish_Box_15");
        Count("SendWishBoxUrl", room);
    }

    private void InviteToGuild(string room, int guild, int level, Func<string, string> write)
    {
        if (guild >= 1)
        {
            SendSystemMsgByUser(write(BuildUrlContent(JoinGuildLink, guild, level)), room);
            Count("SendJionGuildUrl", room);
        }

        Views.Tip(guild >= 1 ? "chat_guildInvitationSend" : NoGuild);
    }

    /// <param name="room">Where a link was posted. Following one leads away from where it was read.</param>
    private void Count(string what, string? room = null)
    {
        if (room is null)
            NManagerAnalytics.Instance.EventAppsFlyer(what, ("_sIdkey", GetUserId()));
        else
            NManagerAnalytics.Instance.EventAppsFlyer(what, ("_sIdkey", GetUserId()), ("_gIdkey", room));
    }

    private static bool IsOpen(EFunctionType function, int tip)
    {
        bool open = NGlobal.FunctionList.IsOpen(function);
        if (!open)
            Views.Say(NGlobal.FunctionList.WhyClosed(function, tip));
        return open;
    }

    private static void ChooseTeamFor(NMapInfo level, string room, int become)
    {
        Game.IsOnline = true;
        (Game.SelectLevelID, Game.RoomID, Game.SelectLevelType) = (level.ID, room, (LevelType)level.type);
        if (Game.SelectLevelType == LevelType.ELTypeBecome)
            Game.SelectBecomeID = become;
        Game.MPVEPackage.RegisterPush();
        NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_Mpve, false);
    }
}
