/*
 * Turns each report into a request and passes finish along as its callback, so the mode leaves
 * when the request calls back and not when the report returns. Where a checksum is sent, the mode
 * makes it with CreateMD5 from the result and a text of the turns; modes that keep wounds put the
 * health texts in front. A report added to BattleReports without an override here would end the
 * battle locally, and the server would hear nothing.
 */
namespace Client.Battle;

/// <summary>Tells the server, which answers with what the battle has brought.</summary>
public sealed class ServerReports : BattleReports
{
    public override void LevelEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) =>
        NRequest.LevelEnd(result, mode.CreateMD5(result, NBattleFieldState.TurnsText()), "", "", end => finish(end));

    /// <summary>
    /// A trial has no result to pass on, so the checksum is made with EBR_Win; what it brings
    /// depends on bossHealth and barsLost.
    /// </summary>
    public override void PracticeEnd(NBattleFieldState mode, FP bossHealth, int barsLost, Callback<LevelEndData?> finish) =>
        NRequest.PracticeLevelEnd(mode.CreateMD5(EBattleRes.EBR_Win, NBattleFieldState.TurnsText()), bossHealth, barsLost, end => finish(end));

    public override void SurpriseEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) =>
        NRequest.BecomeEnd(result, mode.CreateMD5(result, NBattleFieldState.TurnsText()), end => finish(end));

    public override void CompetitionEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) =>
        NRequest.CompetitionEndRequest(result == EBattleRes.EBR_Win, mode.CreateMD5(result, NBattleFieldState.TurnsText()), mode, end => finish(end));

    /// <summary>
    /// This request, like those for the ladder and the three teams, takes the mode itself and a
    /// plain won-or-not flag.
    /// </summary>
    public override void ScoreGameEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) =>
        NRequest.RequestChanllengeEnemySettleRequest(result == EBattleRes.EBR_Win, mode, end => finish(end));

    public override void MasterGameEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) =>
        NRequest.MasterChanllengeEnemySettleReq(result == EBattleRes.EBR_Win, mode, end => finish(end));

    public override void TrioEnd(NAPVPState mode, EBattleRes result, Callback<LevelEndData?> finish) =>
        NRequest.APVPEndRequest(result == EBattleRes.EBR_Win, mode, end => finish(end));

    public override void SyncCompetitionTime(Callback<int> seconds)
    {
        // Fights of three teams have a request of their own. The check also matches subclasses,
        // and it looks at the running state, because the caller passes no mode. NAPVPState then
        // subtracts the seconds that had passed before the current fight.
        if (NGlobal.MBattleField.BattleFieldState is NAPVPState)
            NRequest.SyncAPVPSecendRequest(seconds);
        else
            NRequest.SyncCompetitionSecendRequest(seconds);
    }

    /// <summary>
    /// The order is heroes, enemies, turns. After a win with one hero at half health and a charge
    /// of 20 against one enemy, the text begins "0.5,20;0,0;" and the turns follow.
    /// </summary>
    public override void TowerEnd(NBattleFieldState mode, EBattleRes result, HpMpTexts left, Callback<LevelEndData?> finish) =>
        NRequest.RequestDemonTowerEnd(result, mode.CreateMD5(result, left.Heroes + left.Enemies + NBattleFieldState.TurnsText()), left, end => finish(end));

    /// <summary>
    /// Only fought battles come here, since NGodRoadState leaves without a report when the player
    /// quits.
    /// </summary>
    public override void RoadEnd(NBattleFieldState mode, EBattleRes result, HpMpTexts left, Callback finish) =>
        NRequest.RequestGodRoadEnd(result, mode.CreateMD5(result, left.Heroes + left.Enemies + NBattleFieldState.TurnsText()), left, finish);

    public override void AncientEnd(EBattleRes result, Callback<LevelEndData?> finish) => NRequest.AncientLevelEnd(result, end => finish(end));

    /// <summary>
    /// The checksum takes the texts of both sides, but only the enemies' is sent on its own: the
    /// holders keep their wounds, while the player's heroes come fresh each time.
    /// </summary>
    public override void CloisterEnd(NBattleFieldState mode, EBattleRes result, HpMpTexts left, Callback<LevelEndData?> finish) =>
        NRequest.RequestCloisterClear(result, mode.CreateMD5(result, left.Heroes + left.Enemies + NBattleFieldState.TurnsText()), left.Enemies, finish);

    /// <summary>
    /// Takes neither mode nor result, so the request says only that the level is over, and finish
    /// gets no data.
    /// </summary>
    public override void GuildBossEnd(Callback finish) => NRequest.RequestGuildPveLevelClear(finish);
}
