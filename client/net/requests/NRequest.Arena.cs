/*
 * Asks for the arena's ranking again, stores the reply in the competition package and then
 * broadcasts the new values to the views by name. Reactions uses it when the ranking has changed
 * under the player.
 */
namespace Client.Net;

public static partial class NRequest
{
    /// <summary>Shows the arena's opponents as they are now, after somebody has moved between the ranks.</summary>
    public static void RefrashCompetitionRequest() =>
        Send(Rpcs.OpenCompetition, new() { RankingType = RankingType.COMPETITION_RANKING }, reply =>
        {
            // The package is filled before the broadcasts, so whoever reads it on hearing one
            // finds the new values.
            TakeCompetition(reply);
            NForestRoot.Broadcast("_competitors", reply.Competitors);
            NForestRoot.Broadcast("_pictureNum", reply.Ranking);
            NForestRoot.Broadcast("_compititionContent1", reply.CompetitionedNum);
            // Both values travel in one intent, since a broadcast here carries a single argument.
            NForestRoot.Broadcast("_ruleConent3", NIntent.With(("_curRanking", reply.Ranking), ("_awardMailId", reply.MyArawdmailId)));
            NForestRoot.Broadcast("_inCompetitionPonit", NGlobal.MGame.sync_isNewCompetition);
        });

    private static void TakeCompetition(OpenCompetitionResponse reply)
    {
        var arena = NGlobal.MGame.CompetionPackage;
        arena.CurRank = reply.Ranking;
        arena.CurCompetionCount = reply.CompetitionedNum;
        arena.SyncCompetion = reply.LastSec;
        arena.TodayBuyCount = reply.TodayBuyCount;
        arena.FreshCount = reply.DailyFreshCount;
        // A reply without award data counts as an empty list of awards.
        TakeRankingAwards(RankingType.COMPETITION_RANKING, reply.SyncRankingAwardResponse?.RankingAwardId ?? []);
    }
}
