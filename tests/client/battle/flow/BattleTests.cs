/*
 * Fights whole battles and compares what they leave behind: the result, the gold and a fingerprint
 * for each ended turn. Fight plays a new battle to its end with a given frame length and seed, and
 * Replay sets up an arena battle that follows a recorded text. Replays get another seed than the
 * live battle, so equal fingerprints can't come from equal starting numbers.
 */
namespace Client.Tests;

public class BattleTests
{
    [Theory]
    [InlineData(300101, EBattleRes.EBR_Win)]
    [InlineData(300102, EBattleRes.EBR_Win)]
    [InlineData(300304, EBattleRes.EBR_Lose)]
    public void A_level_goes_alike_at_every_frame_rate(int level, EBattleRes result)
    {
        var smooth = Fight(Battles.Level(level), 1 / 60.0);
        var slow = Fight(Battles.Level(level), 1 / 10.0);

        Assert.Equal(result, smooth.Result);
        Assert.Equal(smooth.Fingerprints, slow.Fingerprints);
    }

    /// <summary>
    /// 420 gold doesn't divide by nine: each share of 46.67 becomes 47, so 423 is handed out.
    /// </summary>
    [Fact]
    public void Equal_monsters_leave_equal_shares_of_the_levels_gold() =>
        Assert.Equal((420, 9 * 47), (NGlobal.MapInfoList[300102]!.Gold, Fight(Battles.Level(300102), 0.1).Gold));

    [Fact]
    public void The_record_of_an_arena_battle_repeats_it()
    {
        var live = Fight(Battles.Arena(), 1 / 30.0);
        string record = live.Field.BattleFieldState.Video.Text;
        var replay = Fight(Replay(record), 1 / 60.0, seed: 99);

        Assert.Equal(live.Result, replay.Result);
        Assert.Equal(live.Fingerprints, replay.Fingerprints);

        // A record that breaks off, or can't be read on, ends there.
        string[] lines = record.Split('\n');
        // Without its separators this line can't be read, though those after it are whole. The
        // replay must stop here just as if the text had ended after eight lines.
        string broken = lines[8].Replace('|', '-');
        foreach (var text in (string[])[string.Join('\n', lines[..8]), string.Join('\n', [.. lines[..8], broken, .. lines[9..]])])
            Assert.Equal((EBattleRes.EBR_Lose, 2), (Fight(Replay(text), 0.1) is var lost ? lost.Result : null, lost.Fingerprints.Count));
        // Puts a word where the numbers of a launch should begin.
        Assert.Equal(EBattleRes.EBR_Lose, Fight(Replay(record.Replace("Dir_1@", "Dir_1@far")), 0.1).Result);
    }

    [Fact]
    public void A_fight_that_time_has_decided_can_be_watched_again()
    {
        var live = new Battles(Battles.Arena());
        // Only the live battle gets this limit, so the replay has to learn of the end from the
        // record.
        live.Field.BattleFieldState.TimeLimit = 20;
        live.RunToEnd(0.1);
        var replay = Fight(Replay(live.Field.BattleFieldState.Video.Text), 0.1, seed: 99);

        Assert.Equal((EBattleRes.EBR_Lose, EBattleRes.EBR_Lose), (live.Result, replay.Result));
        // Two empty lists would be equal as well.
        Assert.NotEmpty(live.Fingerprints);
        Assert.Equal(live.Fingerprints, replay.Fingerprints);
    }

    [Fact]
    public void Turns_take_nothing_from_the_clock_of_a_fight()
    {
        var battle = new Battles(Battles.Arena());
        var mode = battle.Field.BattleFieldState;
        battle.RunUntil(() => mode.ElapsedTime == 1);
        // The moment at which the fight's clock stood at 0, since it shows 1 now. From here both
        // clocks must run side by side.
        double began = Time.Unscaled - 1;

        battle.RunUntil(() => battle.Turns.Count == 6);

        Assert.Equal(Time.Unscaled - began, mode.ElapsedTime.AsDouble(), tolerance: 1);
    }

    private static LevelSceneData Replay(string record)
    {
        var start = Battles.Arena();
        start.gameType = EGameType.EGT_PVPVideo;
        start.Replay = new(record);
        return start;
    }

    private static Battles Fight(LevelSceneData record, double frame, int seed = 2024)
    {
        var battle = new Battles(record, seed);
        battle.RunToEnd(frame);
        return battle;
    }
}
