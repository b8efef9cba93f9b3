/*
 * Tests matches of several fights, in which each phase brings new teams until one side has won
 * twice. Record puts all cards of a side into one list and tells by counts where each team ends,
 * and the match state keeps a win flag and a video for each fight. The last test is about
 * something else: a script that sets the odds of buffs.
 */
namespace Client.Tests;

public class ArenaTests
{
    [Fact]
    public void Three_teams_meet_until_one_player_has_won_twice()
    {
        var battle = new Battles(Record());
        battle.RunToEnd(0.1);
        var arena = (NAPVPState)battle.Field.BattleFieldState;

        Assert.InRange(arena.AttackWins.Count, 2, 3);
        // The match stops at the deciding fight, so the last flag belongs to the winner and must
        // occur exactly twice.
        bool won = arena.AttackWins[^1];
        Assert.Equal((2, won ? EBattleRes.EBR_Win : EBattleRes.EBR_Lose), (arena.AttackWins.Count(w => w == won), battle.Result!.Value));

        // Teams of two and three are filled up to four places with 199999. Only teams whose fight
        // took place are expected.
        string[] teams = ["110001 110002 110003 110004", "110001 110002 199999 199999", "110001 110002 110003 199999"];
        Assert.Equal(teams[..arena.AttackWins.Count], battle.MadeReady);

        // Each fight has a record of its own.
        int before = 0;
        for (int fight = 0; fight < arena.AttackWins.Count; fight++)
        {
            var start = Record();
            start.gameType = EGameType.EGT_APVPVideo;
            start.Replay = new(arena.Recorded.Videos[fight].VideoData, Fight: fight);
            var replay = new Battles(start, seed: 99);
            replay.RunToEnd(0.1);
            // Moves before on while it cuts the slice: fights with 5 and 7 fingerprints give 0..5
            // and 5..12.
            Assert.Equal(battle.Fingerprints[before..(before += replay.Fingerprints.Count)], replay.Fingerprints);
            Assert.Equal(arena.AttackWins[fight] ? EBattleRes.EBR_Win : EBattleRes.EBR_Lose, replay.Result);
        }

        // No fingerprint of the match may be left over without a replay.
        Assert.Equal(battle.Fingerprints.Count, before);
    }

    [Fact]
    public void A_fight_that_was_left_before_it_began_has_no_record()
    {
        var battle = new Battles(Record());
        var arena = (NAPVPState)battle.Field.BattleFieldState;
        battle.RunUntil(() => battle.Turns.Count == 3);
        battle.Field.QuitLevel(EBattleRes.EBR_Lose);
        // The second fight has been set up, but no hero has had a turn yet.
        battle.RunUntil(() => arena.PhaseCount == 1 && NGlobal.MPhase.ActiveActor is null);
        battle.Field.QuitLevel(EBattleRes.EBR_Lose);
        battle.RunToEnd(0.1);

        // The first fight was left after three turns and has a record; the second has an empty
        // one, yet keeps its place in the list.
        Assert.Equal([true, false], arena.Recorded.Videos.Select(static fight => fight.VideoData.Length > 0));
    }

    [Fact]
    public void Who_leaves_loses_one_fight_only()
    {
        var battle = new Battles(Record());
        var arena = (NAPVPState)battle.Field.BattleFieldState;
        battle.RunUntil(() => battle.Turns.Count == 3);
        battle.Field.QuitLevel(EBattleRes.EBR_Lose);
        // More than six turns show that the next fight is really being played after the first was
        // left.
        battle.RunUntil(() => arena.PhaseCount == 1 && battle.Turns.Count > 6);
        Assert.Equal([false], arena.AttackWins);
    }

    [Fact]
    public void After_pauses_a_later_fight_still_has_its_own_time()
    {
        var battle = new Battles(Record(), reports: new MatchClock());
        var arena = (NAPVPState)battle.Field.BattleFieldState;
        battle.RunUntil(() => arena.PhaseCount == 1, 0.1);
        Loop.Current.Pause(true);
        battle.RunUntil(static () => NGlobal.BFTurnState.BFTState == EBFTState.EBFTS_Attack, 0.1);
        // The reported seconds run from the start of the match, so what earlier fights took has to
        // come off, or it would show here.
        Assert.InRange(arena.ElapsedTime.AsFloat(), 0, 10);
        Loop.Current.Pause(true);
        Assert.InRange(arena.ElapsedTime.AsFloat(), 0, 10);
    }

    /// <summary>Counts from the beginning of the match, as the server does.</summary>
    private sealed class MatchClock : BattleReports
    {
        public override void SyncCompetitionTime(Callback<int> seconds) => seconds((int)Time.Unscaled);
    }

    /// <summary>Teams of four, two and three against three times four.</summary>
    private static LevelSceneData Record()
    {
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_APVP;
        var (own, other) = (record.playerCardInfo!, record.enemyPlayerCardInfo!);
        // The counts below must add up to the length of these lists: 4 + 2 + 3 = 9 own cards
        // against 3 * 4 = 12.
        record.playerCardInfo = [.. own, .. own[..2], .. own[..3]];
        record.enemyPlayerCardInfo = [.. other, .. other, .. other];
        (record.AttackTeamCount, record.DefenceTeamCount) = ([4, 2, 3], [4, 4, 4]);
        return record;
    }

    /// <summary>The demo leaves chance alike for both.</summary>
    [Fact]
    public void The_odds_of_buffs_can_follow_the_strength_of_the_teams()
    {
        using var host = new ScriptHost();
        host.Scripts.DoString("function GetBuffRateFunction(strength) return strength end");
        GameData.Load();
        GameData.Change(NGlobal.ParameterInfo, nameof(NParameterInfo.PVPSkillRate), 1);
        var record = Battles.Arena();
        // Nothing but the heroes shall add to the strength of a team.
        record.shenShouInfo = record.enemyShenShouInfo = [];
        foreach (var hero in record.enemyPlayerCardInfo!)
            hero.FightNum /= 2;
        var mode = new Battles(record).Field.BattleFieldState;
        // The script returns what it is given, so the ratio itself comes out: 4 * 1000 against 4 *
        // 500 is 2 one way and 0.5 the other.
        Assert.Equal((2, 0.5), (mode.BuffRate(EActorSide.EAS_Attack, EActorSide.EAS_Defence).AsDouble(), mode.BuffRate(EActorSide.EAS_Defence, EActorSide.EAS_Attack).AsDouble()));
    }
}
