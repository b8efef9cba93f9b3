/*
 * Sends the player's orders to the server and passes the replies on. Moves, recalls and speed-ups
 * go to the war container together with their event number, so that they take the same way as
 * events pushed for others. New armies are stored here directly, and a look at another player
 * fills OtherArmyInfo and OtherUniqueUserInfo.
 */
namespace Client.Features;

/// <summary>The player's orders. What they lead to passes through the war's events, like the orders of others.</summary>
public sealed partial class NDataFightPlayerPackage
{
    /// <summary>
    /// Null while there is no war container; replies that come then are not passed on.
    /// </summary>
    private static NContainerGuildFight? War => NContainerGuildFight.Instance;

    /// <param name="selfId">The player's own; the server knows it.</param>
    public void MoveArmyReq(string selfId, int fromPoint, int toPoint) => NRequest.GuildBattleMoveArmyReq(fromPoint, toPoint, static reply =>
        War?.ResponseGuildBattleMoveArmyEvent(reply.EventId, reply.MoveInfo ?? new()));

    public void RequestGuildBattleArrange(int pointId, int armyId, Callback callback) => NRequest.GuildBattleArrangeReq(pointId, armyId, callback);

    /// <param name="battleArmys">For each army the heroes, or null for none.</param>
    /// <param name="armysNumber">The armies' numbers, place by place.</param>
    public void RequestGuildBattleSetBattleArmy(List<object?> battleArmys, List<object?> armysNumber, Callback callback) =>
        NRequest.RequestGuildBattleSetBattleArmy(battleArmys, armysNumber, reply =>
        {
            // Comes before the check for success, so the event number is noted even if the armies
            // were refused.
            War?.CheckAndSetEventId(reply.EventId);
            if (!reply.IsSuccess)
                return;

            // Armies and positions are stored before the notice and the callback, as both may lead
            // to reading them.
            TakeArmies(reply.AllArmyInfo);
            BuildPlayersFromData(reply.AllPlayerPositionInfo ?? new());
            NForestRoot.Broadcast(ArmyChange);
            callback();
        });

    public void RequestGuildBattleRecall(int pointId, int armyId, Callback callback) => NRequest.GuildBattleRecallReq(pointId, armyId, reply =>
    {
        // Without a war container the comparison with true fails too, so the callback stays out.
        if (War?.ResponseGuildBattleRecallEvent(reply.EventId, reply.RecallArmyResult ?? new()) == true)
            callback();
    });

    public void RequestGetGuildBattleOneUserAllInfo(int zoneId, long userId, Callback callback) => NRequest.GetGuildBattleOneUserAllInfoReq(zoneId, userId, reply =>
    {
        if (reply.AllArmyInfo is null)
            Log.Warning("can not get the other armyinfo");
        // Replaced even if nothing came: the list is then empty, and no armies of the player
        // looked at before remain.
        OtherArmyInfo = [.. reply.AllArmyInfo?.ArmyInfo ?? []];
        OtherUniqueUserInfo = reply.UserInfo ?? new();
        callback();
    });

    public void RequestGuildBattleUseSpeedUpItem(int itemId, Callback callback) => NRequest.GuildBattleUseSpeedUpItemReq(itemId, reply =>
    {
        War?.ResponeGuildBattleUseSpeedUpItem(reply.EventId, itemId, reply.UseSpeenUpItemResult ?? new());
        callback();
    });
}
