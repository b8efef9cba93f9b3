/*
 * Gives the scripts their calls for the guild itself: founding, joining, leaving, members,
 * applicants and rankings. A call goes out through NRequest; where the reply matters to the
 * client, it is stored in the guild package, the rank package or the player info first, and only
 * then does the callback run, so a script can read the new values at once. Calls that store
 * nothing hand the callback straight on. The guild page is the broadest load and fills most of the
 * state that the narrower calls then keep up to date.
 */
namespace Client.Lua;

/// <summary>The guild. Most answers go into its package, where the scripts read them.</summary>
public static partial class NToLuaInterface
{
    private static NDataGuildPackage Guild => NGlobal.MGame.GuildPackage;

    public static void RequestCreateGuild(string name, string icon, string iconKuan, string note, int applyType, int rankLimit, Callback callback) =>
        NRequest.RequestCreateGuild(name, icon, iconKuan, note, applyType, rankLimit, player =>
        {
            // The new player info has to be in place before Arrive and the callback, since both
            // may read it.
            NGlobal.MGame.playerInfo = player;
            Guild.Arrive();
            callback();
        });

    /// <param name="needChangeNote">Without it the note that is shown stays, though it is sent.</param>
    public static void RequestUpdateGuild(string name, string icon, string iconKuan, string note, int applyType, int rankLimit, bool needChangeNote, Callback callback) =>
        NRequest.RequestUpdateGuild(name, icon, iconKuan, note, applyType, rankLimit, sent =>
        {
            // Replaces the record by a changed copy instead of writing into it, so whoever holds
            // the old one sees no change. Without a guild record it starts from a new one, and
            // only the fields set here are filled.
            Guild.MyGuildInfo = (Guild.MyGuildInfo ?? new()).With(guild =>
            {
                (guild.Name, guild.Icon, guild.IconKuang) = (sent.Name, sent.Icon, sent.IconKuang);
                (guild.GuildApplyType, guild.RankLimit) = (sent.GuildApplyType, sent.RankLimit);
                if (needChangeNote)
                    guild.Note = sent.Note;
            });
            callback();
        });

    public static void RequestEditNote(string newNote, Callback<string> callback) => NRequest.RequestEditNote(newNote, note =>
    {
        Guild.MyGuildInfo = (Guild.MyGuildInfo ?? new()).With(guild => guild.Note = note);
        callback(note);
    });

    /// <summary>The callback gets 1 when the player is in, and otherwise something else.</summary>
    public static void RequestJoinGuild(int guildId, Callback<int> callback) => NRequest.RequestUserGuildApply(guildId, reply =>
    {
        // Comes before the check of GuildId, which has to see the player as he is after the reply.
        // If GuildId is still 0, Arrive is left out, but the callback runs all the same with the
        // result.
        NRequest.Take(reply.PlayerInfo);
        if (NGlobal.MGame.playerInfo.GuildId > 0)
            Guild.Arrive();
        callback(reply.Result);
    });

    public static void RequestQuitGuild(Callback callback) => NRequest.RequestQuitGuild(player =>
    {
        NGlobal.MGame.playerInfo = player;
        Guild.GuildLevelPackage.PublishLevel = 0;
        // The callback is handed on to the card request rather than called here, so the script
        // goes on when that request calls it and not as soon as the guild is left.
        NRequest.RequestCardInfoList(callback);
    });

    public static void RequestGuildPage(Callback callback) => NRequest.RequestGuildPage(page =>
    {
        // A page without guild info gives a new record instead of null, which the next line relies
        // on when it reads the score.
        Guild.MyGuildInfo = page.GuildInfo ?? new();
        Guild.GuildBattleScore = Guild.MyGuildInfo.GuildBattleScore;
        TakeMembers(page.GuildMember);
        Guild.DonatedUserIdList = [.. page.DonatedUserId];
        // Has to follow TakeMembers, which sets the role too if it finds the player among the
        // members. In this order the role named by the page itself wins.
        Guild.MyGuildRole = (int)page.GuildRole;
        Guild.MyActiveData = page.MyActive ?? new();
        (Guild.GuildLevelRedDot, Guild.GuildTaskRedDot) = (page.GuildLevelRedDot, page.GuildTaskRedDot);
        (Guild.CashaStep, Guild.OpenWelfare) = ([.. page.TodayGainWelfareInfo?.Steps ?? []], page.OpenWelfare);
        Guild.IsApply = page.IsApply;
        // Only the value 1 turns this on, whereas the foundation mark below is on for anything but
        // 0. A 2 would give false here and true there.
        Guild.GuildWelfarePoint = page.GuildWelfare == 1;
        Guild.TodayHasDonateExpCount = page.TodayHasDonateExpTime;
        Guild.InitDonateExpLog(page.DonateExpLog ?? new());
        Guild.IsGuildFoundtionRed = page.GuildFoundtion != 0;
        NRequest.RequestCardInfoList(callback);
    });

    public static void RequestShowGuild(Callback<List<GuildInfo>, bool> callback) => NRequest.RequestShowGuildList(callback);

    public static void RequestSearchGuild(int guildId, Callback<List<GuildInfo>> callback) => NRequest.RequestSearchGuid(guildId, callback);

    public static void RequestGuildLog(Callback<List<GuildLog>> callback) => NRequest.RequestGuildLog(callback);

    public static void RequestGuildApply(Callback callback) => NRequest.RequestGuildApplyList(applicants =>
    {
        Guild.ApplyMemberList = applicants;
        callback();
    });

    /// <summary>
    /// The reply is not stored, so ApplyMemberList stays as it was until RequestGuildApply loads it
    /// again.
    /// </summary>
    public static void RequestApproveApplyMember(int userId, bool isApply, Callback callback) =>
        NRequest.RequestApproveApply(userId, isApply ? 1 : 0, callback);

    public static void RequestChanageGuildRole(int userId, int guildRole, Callback callback) => NRequest.RequestUpdateGuildRole(userId, guildRole, callback);

    public static void RequestRemoveMember(int userId, Callback callback) => NRequest.RequestRemoveGuildMember(userId, callback);

    public static void RequestGuildMemberListToLua(Callback callback) => NRequest.RequestGuildMemberList(reply =>
    {
        TakeMembers(reply.GuildMember);
        callback();
    });

    public static void RequestSendMemberMail(string title, string content, string senderName, Callback<int> callback) =>
        NRequest.RequestSendMemberMail(title, content, senderName, callback);

    /// <summary>The callback learns whether the guild is gone.</summary>
    public static void RequestDismissGuild(Callback<bool> callback) => NRequest.RequestGuildDismiss(reply =>
    {
        if (reply.Result)
        {
            // The player and the cards are renewed only if the guild is really gone. After a
            // refusal everything stays as it was, and the callback gets false.
            NRequest.Take(reply.PlayerInfo);
            NGlobal.MGame.CardInfoPackage.Renew();
        }

        callback(reply.Result);
    });

    public static void RequestGuildBattleScoreRankingReq(Callback callback) => NRequest.GuildBattleScoreRankingReq(ranking =>
    {
        NGlobal.MGame.RankPackage.SetGuildRankingData(ranking);
        callback();
    });

    public static void RequestGuildCostRankReq(Callback callback) => NRequest.GuildCostRankMesReq(ranking =>
    {
        NGlobal.MGame.RankPackage.SetGuildcostRankingData(ranking);
        callback();
    });

    /// <summary>A script may still hold the old list, which then is empty.</summary>
    private static void TakeMembers(IEnumerable<GuildMember> members)
    {
        Guild.GuildMemberList.Clear();
        Guild.GuildMemberList = [.. members];
        // The role is read from the list just stored, so a change of rank shows after any reload
        // of the members. If the player isn't in the list, the role known so far stays.
        if (Guild.GetMyGuildMember() is { } me)
            Guild.MyGuildRole = (int)me.GuildRole;
    }
}
