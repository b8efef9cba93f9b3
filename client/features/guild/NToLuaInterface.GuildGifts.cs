/*
 * Gives the scripts their calls for what guild members give each other. Replies that carry rewards
 * or player data go through NRequest.Take first, then the guild package is brought up to date, and
 * the callback comes after both. Rewards to be shown pass through one helper that turns them into
 * the client's own reward records. Failures reach a script only where the callback carries a
 * result.
 */
namespace Client.Lua;

/// <summary>Donations, welfare, red packets and lent heroes of the guild.</summary>
public static partial class NToLuaInterface
{
    public static void RequestGetBeDonate(Callback<int> callback) => NRequest.RequestGetBeDonate(callback);

    public static void RequestDonateToLua(int userId, int donateType, Callback callback) =>
        NRequest.RequestDonate(userId, donateType, () => RequestGuildMemberListToLua(callback));

    public static void RequestGuildDonateExp(int step, Callback callback) => NRequest.OnGuildDonateExpRequest(step, callback);

    public static void RequestGetGuildWelfareAwards(int step, Callback callback) => NRequest.RequestGetGuildWelfare(step, reply =>
    {
        NRequest.Take(reply.CommonRes);
        // RequestGuildPage loads the whole list of steps; this adds the one just answered, so the
        // page needn't be loaded again for it.
        Guild.CashaStep.Add(reply.Step);
        callback();
    });

    public static void RequestSendGuildRedBag(int itemId, int stepType, Callback<List<NRewardItemData>> callback) =>
        NRequest.RequestSendGuildRedPacket(itemId, stepType, reply =>
        {
            NRequest.Take(reply.CommonRes);
            Guild.MyActiveData = reply.MyActive ?? new();
            callback(Rewards(reply.ShowRewards));
        });

    public static void RequestGetOneGuildAllRedBag(Callback callback) => NRequest.RequestGetOneGuildAllRedPacket(reply =>
    {
        // Has to come before the loop, which only adds packets to what the package holds.
        Guild.ForgetPackets();
        foreach (var packet in reply.Info)
        {
            Guild.CanGetRedBagAwardList.Add(packet);
            // A packet without a log gets an empty list, so each packet listed here also has an
            // entry under its number.
            Guild.GetRedBagAwardMembers[packet.Id] = [.. packet.GainLog?.OneLog ?? []];
        }

        Guild.GainMaxRedBagCount = reply.TotalGainRedPacketDiamondInTheGuild;
        callback();
    });

    /// <summary>The callback gets -1 when the packet was opened, otherwise why it wasn't.</summary>
    public static void RequestGainGuildRedBag(int id, Callback<int> callback) => NRequest.RequestGainGuildRedPacket(id, reply =>
    {
        if (reply.IsSuccess)
        {
            NRequest.Take(reply.CommonRes);
            Guild.GainMaxRedBagCount = reply.TotalGainRedPacketDiamondInTheGuild;
            // The list is emptied and filled again, not replaced, so a script that holds it sees
            // the new rewards. If the packet wasn't opened, the rewards of the last one stay.
            Guild.GainRedBagAwardList.Clear();
            Guild.GainRedBagAwardList.AddRange(Rewards(reply.ShowRewards));
        }

        callback(reply.IsSuccess ? -1 : reply.FailCode);
    });

    public static void RequestGainGuildRedBagRanking(int guildId, Callback callback) => NRequest.RequestShowGuildRedPackageRanking(guildId, reply =>
    {
        Guild.GainRedBagRankingList.Clear();
        Guild.GainRedBagRankingList.AddRange(reply.RedPackageMemberInfo);
        callback();
    });

    /// <summary>Who has done how much against the guild's boss.</summary>
    public static void RequestShowOutputList(int guildId, int levelId, Callback callback) => NRequest.ShowOutputRankingListRequest(guildId, levelId, callback);

    /// <param name="i">A <see cref="GuildMercenaryIndex"/>.</param>
    public static void RequestAllMercenaryInfo(int i, Callback<List<MercenaryInfo>> callback) =>
        NRequest.RequestShowGuildMercenary(i, reply => callback([.. reply.MercenaryInfo]));

    public static void RequestMyMercenary(Callback callback) => NRequest.RequestShowMyMercenary(lent =>
    {
        Guild.MyMercenary = lent;
        callback();
    });

    public static void RequestSendMercenary(int cardId, Callback callback) => NRequest.RequestSendMercenary(cardId, lent =>
    {
        Guild.MyMercenary = lent;
        // Counted here because the reply brings only the heroes lent, not the count for the day.
        // Calling one back doesn't lower it here.
        Guild.TodayMercenaryCount++;
        callback();
        // Comes after the callback, so the script has dealt with the reply before the behavior is
        // told.
        NGlobal.MBehavior.SendMercenary();
    });

    /// <summary>The callback gets what hires have brought, and what the time away has.</summary>
    public static void RequestBackMercenary(int cardId, Callback<int, int> callback) => NRequest.RequestBackMercenary(cardId, reply =>
    {
        NRequest.Take(reply.PlayerInfo);
        Guild.MyMercenary = [.. reply.MyMercenaryInfo];
        callback(reply.EmployGold, reply.SendGold);
    });

    /// <summary>
    /// Without anything to show the list is empty, never null, so callers can add it or hand it on
    /// unchecked.
    /// </summary>
    private static List<NRewardItemData> Rewards(ShowRewards? shown) =>
        [.. (shown?.Rewards ?? []).Select(NRewardItemData.Of)];
}
