/*
 * Ends battles locally: each report calls finish at once, before it returns, with a result made
 * from the arguments alone. Modes pass their way out as finish, so an override that doesn't call
 * it, or hand it on, leaves the battle waiting. ServerReports overrides these methods to send
 * requests instead.
 */
namespace Client.Battle;

/// <summary>Whom a battle tells its result. Without a server there is no answer to wait for.</summary>
public class BattleReports
{
    public virtual void LevelEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) => finish(Outcome(result));

    /// <param name="bossHealth">The share of its health that the boss has left.</param>
    /// <param name="barsLost">The health bars that it has lost.</param>
    public virtual void PracticeEnd(NBattleFieldState mode, FP bossHealth, int barsLost, Callback<LevelEndData?> finish) => finish(new() { result = true });

    public virtual void SurpriseEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) => finish(Outcome(result));

    public virtual void TowerEnd(NBattleFieldState mode, EBattleRes result, HpMpTexts left, Callback<LevelEndData?> finish) => finish(Outcome(result));

    /// <summary>
    /// Finish takes no data here; NGodRoadState wraps its exit as ExitLevel(null), so a stop of the
    /// road ends without any LevelEndData.
    /// </summary>
    public virtual void RoadEnd(NBattleFieldState mode, EBattleRes result, HpMpTexts left, Callback finish) => finish();

    public virtual void AncientEnd(EBattleRes result, Callback<LevelEndData?> finish) => finish(Outcome(result));

    public virtual void CloisterEnd(NBattleFieldState mode, EBattleRes result, HpMpTexts left, Callback<LevelEndData?> finish) => finish(Outcome(result));

    public virtual void CompetitionEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) => finish(Outcome(result));

    public virtual void ScoreGameEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) => finish(Outcome(result));

    public virtual void MasterGameEnd(NBattleFieldState mode, EBattleRes result, Callback<LevelEndData?> finish) => finish(Outcome(result));

    public virtual void TrioEnd(NAPVPState mode, EBattleRes result, Callback<LevelEndData?> finish) => finish(Outcome(result));

    public virtual void GuildBossEnd(Callback finish) => finish();

    /// <summary>
    /// The callback isn't called, so a mode that asks after a pause keeps the ElapsedTime it has.
    /// </summary>
    public virtual void SyncCompetitionTime(Callback<int> seconds) { }

    /// <summary>
    /// Only EBR_Win becomes true; EBR_Lose, like any other value, gives false.
    /// </summary>
    private static LevelEndData Outcome(EBattleRes result) => new() { result = result == EBattleRes.EBR_Win };
}
