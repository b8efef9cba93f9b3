/*
 * Sends the requests that make a talent grow and takes in what the server answers. The six
 * requests differ only in the call they use; their replies all go through ResponseTalent, which
 * updates the player's data, counts the growth, replaces the talent and only then tells the views
 * and the caller. HandleSyncTalent instead replaces the whole set of talents.
 */
namespace Client.Net;

/// <summary>Talents grow by points, then by quality. The quick forms pay with diamonds what is missing.</summary>
public static partial class NRequest
{
    public static void RequestTalentAddPoint(int iTalentID, Callback callBack) => Send(Rpcs.TalentAddPoint, new() { TalentId = iTalentID },
        reply => ResponseTalent(reply.PlayerInfo, reply.StuffInfo, reply.TalentInfo, reply.OwnedCardInfos, callBack));

    public static void RequestTalentAddAllPoints(int iTalentID, Callback callBack) => Send(Rpcs.TalentAddAllPoint, new() { TalentId = iTalentID },
        reply => ResponseTalent(reply.PlayerInfo, reply.StuffInfo, reply.TalentInfo, reply.OwnedCardInfos, callBack));

    public static void RequestTalentAdvanced(int iTalentID, Callback callBack) => Send(Rpcs.TalentAdvanced, new() { TalentId = iTalentID },
        reply => ResponseTalent(reply.PlayerInfo, reply.StuffInfo, reply.TalentInfo, reply.OwnedCardInfos, callBack));

    public static void RequestTalentQuickAddPoint(int iTalentID, Callback callBack) => Send(Rpcs.TalentQuickAddPoint, new() { TalentId = iTalentID },
        reply => ResponseTalent(reply.PlayerInfo, reply.StuffInfo, reply.TalentInfo, reply.OwnedCardInfos, callBack));

    public static void RequestTalentQuickAddAllPoints(int iTalentID, Callback callBack) => Send(Rpcs.TalentQuickAddAllPoint, new() { TalentId = iTalentID },
        reply => ResponseTalent(reply.PlayerInfo, reply.StuffInfo, reply.TalentInfo, reply.OwnedCardInfos, callBack));

    public static void RequestTalentQuickAdvanced(int iTalentID, Callback callBack) => Send(Rpcs.TalentQuickAdvanced, new() { TalentId = iTalentID },
        reply => ResponseTalent(reply.PlayerInfo, reply.StuffInfo, reply.TalentInfo, reply.OwnedCardInfos, callBack));

    /// <summary>
    /// A response without talent info becomes an empty list, which clears the stored talents.
    /// </summary>
    public static void HandleSyncTalent(SyncPlayerTalentInfoResponse response) =>
        NGlobal.MGame.TalentPackage.SetData((response.TalentInfo ?? new()).Info.ToList());

    /// <summary>Takes over a talent that has grown. Each point counts for the day's task, and so does a new quality.</summary>
    private static void ResponseTalent(
        PlayerInfo? player, IEnumerable<StuffInfo> stacks, PlayerTalentInfo0? talent, IEnumerable<OwnedCardInfo> heroes, Callback callback)
    {
        // Comes first because ReplacePlayerTalentInfo ends by checking gold and items to see
        // whether a talent can grow.
        Take(player, stacks, heroes);
        if (talent != null)
        {
            // The old record has to be read before it is replaced. If there is none, the new one
            // stands in for it, and the growth comes out as 0.
            var before = NGlobal.MGame.TalentPackage.GetPlayerTalentInfoBySysTalentID(talent.SysTalentId) ?? talent;
            // Rank 3 to 7 at the same quality counts 4; a new quality counts 1, whatever the ranks
            // are.
            int grown = before.Quality == talent.Quality ? talent.Rank - before.Rank : 1;
            if (grown > 0)
                NGlobal.MBehavior.TalentAdvanceAndAddPoint(grown);
            NGlobal.MGame.TalentPackage.ReplacePlayerTalentInfo(talent);
        }

        // Sent after the data is in place, so listeners read the new state, and also when the
        // reply held no talent.
        NForestRoot.Broadcast("_treasureTalent");
        callback();
    }
}
