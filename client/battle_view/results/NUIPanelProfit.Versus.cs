/*
 * Fills the part of the result panel that belongs to fights against players. PvpShow first sets
 * the three groups for every kind of battle, so that those which don't apply are hidden, and then
 * goes one of three ways: fights for score go on to CrossPvpShow, victories push three ranks, and
 * defeats show the other team with its best hero. The kind of fight is read anew from the selected
 * level type each time, so that type must still be the one of the battle that has ended.
 */
using Protocol;

namespace Client.BattleView;

/// <summary>After a fight against another player: the ranks, or whoever was too strong.</summary>
public sealed partial class NUIPanelProfit
{
    private const int DamageText = 354;

    [Authored] public Node pvpWinShow { get; set; } = null!;
    [Authored] public Node pvpLoseShow { get; set; } = null!;

    [Authored] public TeamRow otherTeam { get; set; } = null!;
    [Authored] public Label pvpActorPowers { get; set; } = null!;

    /// <summary>Tells of the one who has struck hardest.</summary>
    [Authored] public Node pvpLoseGroup { get; set; } = null!;
    [Authored] public NActorIcon pvpBestActor { get; set; } = null!;
    [Authored] public Label pvpBestData { get; set; } = null!;

    /// <summary>After a fight for score against another server.</summary>
    [Authored] public Node crossServerPvp { get; set; } = null!;

    private static bool IsForScore => NGlobal.MGame.SelectLevelType == LevelType.ELTypeCrossServerPvp;

    /// <summary>
    /// Includes fights for score, so whoever needs only the ranked ones must exclude IsForScore as
    /// well.
    /// </summary>
    private static bool IsVersus => IsForScore || NGlobal.MGame.SelectLevelType is LevelType.ELTypePVP or LevelType.ELTypeCrossServerMasterPvp;

    private void PvpShow(LevelEndData end)
    {
        crossServerPvp.SetActive(IsForScore);
        pvpWinShow.SetActive(IsVersus && !IsForScore && end.result);
        pvpLoseShow.SetActive(IsVersus && !IsForScore && !end.result);
        if (!IsVersus)
            return;

        if (IsForScore)
        {
            CrossPvpShow(end);
            return;
        }

        if (end.result)
        {
            var game = NGlobal.MGame;
            // The same field has two meanings: for ELTypePVP end.ranking is the rank before the
            // fight, for the master fights it is the rank now.
            var (now, before, highest) = game.SelectLevelType == LevelType.ELTypePVP
                ? (game.CompetionPackage.CurRank, end.ranking, game.CompetionPackage.HistoryMaxRanking)
                : (end.ranking, end.oldRanking, game.HistoryHightestMasterPvpRank);
            Push("_pvpNum", now);
            Push("_pvpLastNum", before);
            Push("_pvpHistroyNum", highest);
            return;
        }

        // After a lost fight these fields hold the other team, not an earlier state of one's own.
        var heroes = end.oldOwnedCardInfo ?? [];
        otherTeam.Show(heroes, end.oldOwnedShenShouInfo, tapped: ClickGotoHeroShow);
        pvpActorPowers.Text = heroes.Sum(static hero => (int)hero.FightNum).AsText();
        // Base ids are compared on both sides, so different ids of the same base still match. The
        // last match counts; without one the group stays hidden.
        var best = heroes.FindLast(hero => NManagerGame.BaseActorId(hero.ActorId) == NManagerGame.BaseActorId(end.BestEnemy?.ActorID ?? 0));
        pvpLoseGroup.SetActive(best != null);
        if (best is null)
            return;

        pvpBestActor.SetActorInfo(best);
        pvpBestActor.SetClickDelegate(() => ClickGotoHeroShow(NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(best)));
        // The cast cuts off the fraction: 1234.9 reads 1234.
        pvpBestData.Text = NManagerLanguage.TextByKeyAndValue(DamageText, (int)end.BestEnemy!.DamageData.AsFloat());
    }

    private void CrossPvpShow(LevelEndData end)
    {
        // The points are added here for display only; the stored score isn't changed.
        Push("_curCrossScore", NGlobal.MGame.crossServerCurrentScore + end.addScore);
        Push("_addCrossMoney", end.addCrossCorn);
        Push("_addCrossScroe", end.addScore);
        LuaScriptMgr.TryCall<object>("CrossServerSetChanllengeEnemySettleResponse", out _,
            end.result, end.addScore, end.addCrossCorn, end.nextPrice, end.randomRewardList, true);
        Push("_pokerManager", NIntent.With(("isTrue", true), ("isWin", end.result), ("rewards", end.randomRewardList), ("price", end.nextPrice)));
    }
}
