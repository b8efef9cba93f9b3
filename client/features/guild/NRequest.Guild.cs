/*
 * Sends the requests by which a player finds, founds, joins, runs and leaves a guild, and passes
 * each answer to the caller's callback from within the reply handler. The order inside a handler
 * matters: founding and joining are reported to MBehavior after the callback, and leaving clears
 * the guild's packets and chat only after it. CallGuildPage and RequestApproveApply write their
 * result into GuildPackage themselves, while the plain queries only hand it over and leave storing
 * it to the callback. Repeated fields are passed on as new lists, so a caller may keep or change
 * them.
 */
namespace Client.Net;

/// <summary>The guild as a company: finding, founding and leading one.</summary>
public static partial class NRequest
{
    public static void RequestCreateGuild(string name, string icon, string iconKuan, string note, int applyType, int rankLimit, Callback<PlayerInfo> callback) =>
        Send(Rpcs.CreateGuild, new() { Name = name, Icon = icon, IconKuang = iconKuan, Note = note, GuildApplyType = (GuildApplyType)applyType, RankLimit = rankLimit }, reply =>
        {
            // When the reply carries no player record the current one is passed, so the callback
            // can use its argument either way.
            callback(reply.PlayerInfo ?? NGlobal.MGame.playerInfo);
            NGlobal.MBehavior.JoinGuild(1);
        });

    /// <summary>The callback gets the record as it was sent.</summary>
    public static void RequestUpdateGuild(string name, string icon, string iconKuan, string note, int applyType, int rankLimit, Callback<GuildInfo> callback)
    {
        // Built before sending, because the same object serves as the request's content and as the
        // callback's argument; the reply is read only for its player record.
        var guild = new GuildInfo { Name = name, Icon = icon, IconKuang = iconKuan, Note = note, GuildApplyType = (GuildApplyType)applyType, RankLimit = rankLimit };
        Send(Rpcs.UpdateGuildInfo, new() { GuildInfo = guild }, reply =>
        {
            Take(reply.PlayerInfo);
            callback(guild);
        });
    }

    /// <summary>
    /// The callback gets the text that was sent, not one read from the reply.
    /// </summary>
    public static void RequestEditNote(string newNote, Callback<string> callback) =>
        Send(Rpcs.GuildUpdateNote, new() { Note = newNote }, _ => callback(newNote));

    public static void RequestUserGuildApply(int guildId, Callback<UserGuildApplyResponse> callback) =>
        Send(Rpcs.UserGuildApply, new() { GuildId = guildId }, reply =>
        {
            // Runs whatever the result is, so the callback has to read Result to tell joining from
            // a mere application.
            callback(reply);
            // A guild that wants to be asked tells later whether it has taken the player in.
            if (reply.Result == (int)GuildApplyType.ALL_JOIN)
                NGlobal.MBehavior.JoinGuild(1);
        });

    public static void RequestQuitGuild(Callback<PlayerInfo> callback) => Send(Rpcs.QuitGuild, new(), reply =>
    {
        // Heroes and ShenShou are barred from the guild boss in two separate packages, and both
        // are told before the callback runs.
        NGlobal.MGame.CardInfoPackage.AllCanNotJoinGuildBoss();
        NGlobal.MGame.ShenShouPackage.AllCanNotJoinGuildBoss();
        callback(reply.PlayerInfo ?? NGlobal.MGame.playerInfo);
        // Comes last, so the callback still finds the packets of the guild that was left.
        ForgetGuild();
    });

    /// <summary>The callback also learns whether the player is in a guild by now.</summary>
    public static void RequestShowGuildList(Callback<List<GuildInfo>, bool> callback) => Send(Rpcs.ShowGuildList, new(), reply =>
    {
        Take(reply.PlayerInfo);
        // Membership is read from the presence of a player record in the reply: no record means
        // false.
        callback([.. reply.GuildInfo], reply.PlayerInfo != null);
    });

    public static void RequestSearchGuid(int id, Callback<List<GuildInfo>> callback) =>
        Send(Rpcs.SearchGuild, new() { Id = id }, reply => callback([.. reply.GuildInfo]));

    public static void RequestGuildPage(Callback<ShowGuildPageResponse> callback) => Send(Rpcs.ShowGuildPage, new(), reply => callback(reply));

    /// <summary>Only learns which guild it is.</summary>
    public static void CallGuildPage(Callback callback) => Send(Rpcs.ShowGuildPage, new(), reply =>
    {
        // An empty record replaces a missing one, so MyGuildInfo is not null after any reply.
        // IsOpenByFunctionId asks for the page only while it is null, and so stops asking from
        // here on.
        NGlobal.MGame.GuildPackage.MyGuildInfo = reply.GuildInfo ?? new();
        callback();
    });

    public static void RequestGuildLog(Callback<List<GuildLog>> callback) => Send(Rpcs.GuildLog, new(), reply => callback([.. reply.GuildLog]));

    public static void RequestGuildApplyList(Callback<List<ApplyInfo>> callBack) =>
        Send(Rpcs.GuildApplyList, new(), reply => callBack([.. reply.ApplyInfos]));

    /// <param name="isResult">0 turns the applicant away.</param>
    public static void RequestApproveApply(int userId, int isResult, Callback callBack) =>
        Send(Rpcs.ApproveApply, new() { Result = isResult != 0, UserId = userId }, reply =>
        {
            // Only an accepted applicant joins the local roster. The list of applicants is not
            // touched here; RemoveApplyList does that.
            if (isResult != 0)
                NGlobal.MGame.GuildPackage.GuildMemberList.Add(reply.GuildMember ?? new());
            callBack();
        });

    public static void RequestUpdateGuildRole(int userId, int guildRole, Callback callBack) =>
        Send(Rpcs.UpdateGuildRole, new() { GuildRole = (GuildRole)guildRole, MemberUserId = userId }, reply =>
        {
            // A refusal is only logged and the callback runs all the same, so it means that an
            // answer came, not that the role changed. The local roster is not changed here either;
            // ModifyGuildMemberGuildRole does that.
            if (!reply.Result)
                Log.Warning("UpdateGuildRole failed!!@!");
            callBack();
        });

    public static void RequestRemoveGuildMember(int userId, Callback callBack) =>
        Send(Rpcs.RemoveGuildMember, new() { MemberUserId = userId }, reply =>
        {
            // As with a role change, the callback runs after a refusal too, and taking the member
            // off the local roster is left to RemoveGuildMember in the package.
            if (!reply.Result)
                Log.Warning("RemoveGuildMember error!");
            callBack();
        });

    /// <summary>The callback gets the seconds until the next such mail.</summary>
    public static void RequestSendMemberMail(string title, string content, string senderName, Callback<int> callBack) =>
        Send(Rpcs.SendGuildMail, new() { Title = title, Content = content, SenderName = senderName }, reply => callBack(reply.ToNextSendSecs));

    public static void RequestGuildMemberList(Callback<GuildMemberListResponse> callBack) => Send(Rpcs.GuildMemberList, new(), reply => callBack(reply));

    public static void RequestGuildDismiss(Callback<GuildDismissResponse> callBack) => Send(Rpcs.GuildDismiss, new(), reply =>
    {
        callBack(reply);
        ForgetGuild();
    });

    /// <summary>
    /// Shared by quitting and dismissing. It clears the packets and the guild's chat room but
    /// leaves MyGuildInfo and the member list as they are.
    /// </summary>
    private static void ForgetGuild()
    {
        NGlobal.MGame.GuildPackage.ForgetPackets();
        NGlobal.MGame.ManagerChatPackage.ClearOneTypeChatRoom((int)JqChatType.JqChatType_GUILD, "");
    }
}
