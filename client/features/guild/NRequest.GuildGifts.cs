/*
 * Sends the requests for donations, hired heroes, guild buffs, welfare and red packets. Most of
 * them only pass the reply on, and the callback must store what it wants to keep. RequestDonate,
 * RequestEmployMercenary and OnGuildDonateExpRequest instead update the player's or the guild's
 * data first, so their callbacks take no argument and read the new state from there.
 */
namespace Client.Net;

/// <summary>What members of a guild do for each other.</summary>
public static partial class NRequest
{
    public static void RequestGetBeDonate(Callback<int> callback) => Send(Rpcs.GetBeDonate, new(), reply => callback(reply.BeDonateGold));

    /// <param name="donateType">A <see cref="DonateType"/>.</param>
    public static void RequestDonate(int userId, int donateType, Callback callBack) =>
        Send(Rpcs.Donate, new() { UserId = userId, Type = (DonateType)donateType }, reply =>
        {
            // The player record and hearts are taken in before the callback, so that it sees the
            // state after the gift; MBehavior hears of the donation last.
            Take(reply.PlayerInfo, hearts: reply.SyncHeart);
            callBack();
            NGlobal.MBehavior.Donate();
        });

    /// <param name="teamid">The mode for which the hero is hired, a <see cref="GuildMercenaryIndex"/>.</param>
    public static void RequestEmployMercenary(int ownedcardid, long owneduserid, int teamid, Callback callback) =>
        Send(Rpcs.EmployMercenary, new() { OwnedCardId = ownedcardid, OwnedCardUserId = owneduserid, FunctionId = (GuildMercenaryIndex)teamid }, reply =>
        {
            var hired = NGlobal.MGame.GuestsFor((GuildMercenaryIndex)teamid);
            // Clearing first leaves one hired hero in the list for this mode, so a new hire takes
            // the place of the former one. The lists of other modes are not asked for.
            hired.Clear();
            hired.Add(reply.Info ?? new());
            Take(reply.PlayerInfo);
            callback();
        });

    /// <summary>
    /// The reply's heroes arrive as a new list, but MyMercenary in the package is not set here;
    /// that is up to the callback.
    /// </summary>
    public static void RequestShowMyMercenary(Callback<List<MyMercenaryInfo>> callback) =>
        Send(Rpcs.ShowMyMercenary, new(), reply => callback([.. reply.MyMercenaryInfo]));

    /// <summary>
    /// The guild id is read from the player's record at the moment of sending, so that record has
    /// to be current.
    /// </summary>
    public static void RequestShowGuildMercenary(int mercenaryIndex, Callback<ShowGuildMercenaryResponse> callBack) =>
        Send(Rpcs.ShowGuildMercenary, new() { GuildId = NGlobal.MGame.playerInfo.GuildId, Index = (GuildMercenaryIndex)mercenaryIndex }, reply => callBack(reply));

    public static void RequestSendMercenary(int cardId, Callback<List<MyMercenaryInfo>> callback) =>
        Send(Rpcs.SendMercenary, new() { OwnedCardId = cardId }, reply => callback([.. reply.MyMercenaryInfo]));

    public static void RequestBackMercenary(int cardId, Callback<BackMercenaryResponse> callback) =>
        Send(Rpcs.BackMercenary, new() { OwnedCardId = cardId }, reply => callback(reply));

    public static void RequestGuildBuffInfo(Callback<MyGuildBuffInfoResponse> callback) => Send(Rpcs.MyGuildBuffInfo, new(), reply => callback(reply));

    /// <summary>
    /// The nested braces add the items to the request's own collection instead of assigning the
    /// list, so the caller's list is not itself part of the message.
    /// </summary>
    public static void RequestGuildDonateBuff(List<CommonItem> items, Callback<GuildDonateBuffResponse> callback) =>
        Send(Rpcs.GuildDonateBuff, new() { ItemInfos = { items } }, reply => callback(reply));

    public static void RequestGuildQuickDonateBuff(Callback<GuildQuickDonateBuffResponse> callback) =>
        Send(Rpcs.GuildQuickDonateBuff, new(), reply => callback(reply));

    /// <param name="step">The way to donate; the first one takes gold.</param>
    public static void OnGuildDonateExpRequest(int step, Callback callBack) => Send(Rpcs.GuildDonateExp, new() { Step = step }, reply =>
    {
        var guild = NGlobal.MGame.GuildPackage;
        Take(reply.CommonRes);
        guild.MyActiveData = reply.MyActive ?? new();
        // Replaced before the callback runs, so a caller that wants GetGuildIsLevelUp to notice a
        // new level must note the old one before sending. With 4 noted and 5 in the reply it gives
        // true; read only in the callback, both would be 5.
        guild.MyGuildInfo = reply.GuildInfo ?? new();
        guild.TodayHasDonateExpCount = reply.TodayHasDonateExpTime;
        // Replaces the whole donation log. A reply without one leaves an empty list, and
        // GetLastDonateExpLog then gives a blank line with step 0.
        guild.InitDonateExpLog(reply.Log ?? new());
        callBack();
        // Only step 1 is reported to MBehavior, and only after the callback; the other steps end
        // with the callback.
        if (step == 1)
            NGlobal.MBehavior.GuildDonateExpDonate();
    });

    public static void RequestGetGuildWelfare(int step, Callback<GetGuildWelfareResponse> callback) =>
        Send(Rpcs.GetGuildWelfare, new() { Step = step }, reply => callback(reply));

    /// <summary>
    /// The reply is handed on untouched, and the packet lists in GuildPackage stay as they are
    /// until the callback changes them. The same holds for listing and opening packets below.
    /// </summary>
    public static void RequestSendGuildRedPacket(int itemId, int stepType, Callback<SendGuildRedPacketResponse> callback) =>
        Send(Rpcs.SendGuildRedPacket, new() { ItemId = itemId, Type = stepType }, reply => callback(reply));

    public static void RequestGetOneGuildAllRedPacket(Callback<GetOneGuildAllRedPacketResponse> callback) =>
        Send(Rpcs.GetOneGuildAllRedPacket, new(), reply => callback(reply));

    public static void RequestGainGuildRedPacket(int id, Callback<GainGuildRedPacketResponse> callback) =>
        Send(Rpcs.GainGuildRedPacket, new() { Id = id }, reply => callback(reply));

    public static void RequestShowGuildRedPackageRanking(int guildId, Callback<ShowGuildRedPackageRankingResponse> callback) =>
        Send(Rpcs.ShowGuildRedPackageRanking, new() { GuildId = guildId }, reply => callback(reply));

    /// <summary>Who in the guild has spent how much yesterday.</summary>
    public static void GuildCostRankMesReq(Callback<GuildCostRankMesResponse> callback) => Send(Rpcs.GuildCostRankMes, new(), reply => callback(reply));
}
