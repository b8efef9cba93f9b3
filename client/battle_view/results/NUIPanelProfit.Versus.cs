using Protocol;

namespace Client.BattleView;

/// <summary>After a fight against another player: the ranks, or whoever was too strong.</summary>
public sealed partial class NUIPanelProfit
{
    private const int DamageText = 354;

    [Authored] public Node pvpWinShow { get; set; } = null!;
    [Authored] public Node pvpLoseShow { get; set; } = null!;

    /// <summary>The other team, one for each place.</summary>
    [Authored] public NActorIcon[] pvpActorIcons { get; set; } = [];
    [Authored] public Label pvpActorPowers { get; set; } = null!;

    /// <summary>Tells of the one who has struck hardest.</summary>
    [Authored] public Node pvpLoseGroup { get; set; } = null!;
    [Authored] public NActorIcon pvpBestActor { get; set; } = null!;
    [Authored] public Label pvpBestData { get; set; } = null!;

    private static bool IsVersus => NGlobal.MGame.SelectLevelType is LevelType.ELTypePVP or LevelType.ELTypeAPVP;

    private void PvpShow(LevelEndData end)
    {
        pvpWinShow.SetActive(IsVersus && end.result);
        pvpLoseShow.SetActive(IsVersus && !end.result);
        if (!IsVersus)
            return;

        if (end.result)
        {
            var (game, duel) = (NGlobal.MGame, NGlobal.MGame.SelectLevelType == LevelType.ELTypePVP);
            Push("_pvpNum", duel ? game.CompetionPackage.CurRank : game.APvpPackage.CurRank);
            Push("_pvpLastNum", end.ranking);
            Push("_pvpHistroyNum", duel ? game.CompetionPackage.HistoryMaxRanking : game.playerInfo.APVPMaxRank);
            return;
        }

        var heroes = end.oldOwnedCardInfo ?? [];
        for (int i = 0; i < pvpActorIcons.Length; i++)
        {
            pvpActorIcons[i].Node.SetActive(i < heroes.Count);
            if (i < heroes.Count)
                pvpActorIcons[i].SetActorInfo(heroes[i]);
        }

        pvpActorPowers.Text = heroes.Sum(static hero => (int)hero.FightNum).AsText();
        var best = heroes.FindLast(hero => NManagerGame.BaseActorId(hero.ActorId) == NManagerGame.BaseActorId(end.BestEnemy?.ActorID ?? 0));
        pvpLoseGroup.SetActive(best != null);
        if (best is null)
            return;

        pvpBestActor.SetActorInfo(best);
        pvpBestData.Text = NManagerLanguage.TextByKeyAndValue(DamageText, (int)end.BestEnemy!.DamageData.AsFloat());
    }
}
