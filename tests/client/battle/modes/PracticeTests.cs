/*
 * Plays one practice battle to its end and checks its result, its number of launches and its
 * chests, which follow from the boss's health as last seen.
 */
using Protocol;

namespace Client.Tests;

public class PracticeTests
{
    /// <summary>Each tenth of the boss's health is worth a potion, and the first tenth is free.</summary>
    [Fact]
    public void A_trial_ends_after_its_launches_and_brings_what_the_boss_has_lost()
    {
        const int trial = 306401;
        var record = Battles.Level(trial);
        record.gameType = EGameType.EGT_Practice;
        record.Rules = new(trial, LevelType.ELTypePractice, PlayerTeam: 10, HaveShenShou: false);
        var battle = new Battles(record);
        double left = 1;
        battle.RunUntil(() =>
        {
            // Keeps the latest share, as the battle may end with no boss active.
            if (NGlobal.MPhase.ActiveBoss is [{ OrigHP: var full, HP: var health }] && full > 0)
                left = (health / full).AsDouble();
            return battle.Result.HasValue;
        });

        Assert.Equal((EBattleRes.EBR_Win, 8), (battle.Result, NGlobal.MPhase.TurnCount));
        // The cast cuts off, so 0.35 left gives 9 - 3 = 6.
        Assert.Equal(9 - (int)(left * 10), battle.Chests);
    }
}
