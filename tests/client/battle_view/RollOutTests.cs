/*
 * Fights the same level twice, with and without the RollOut component, and compares the two runs.
 * Fight returns the fingerprints of the turns, which must be equal, and two durations, which must
 * be shorter with the component.
 */
using Client.BattleView;

namespace Client.Tests;

public class RollOutTests
{
    [Fact]
    public void The_same_battle_takes_less_time()
    {
        var (usual, slow, patient) = Fight(hurries: false);
        var (same, quick, hurried) = Fight(hurries: true);
        Assert.Equal(usual, same);
        Assert.InRange(quick, 0, slow - 1.5);
        Assert.InRange(hurried, 0, patient - 0.5);
        // The hurried run came last, so a scale it left behind would show here and reach later
        // tests.
        Assert.Equal(1, Time.Scale);
    }

    /// <returns>How each turn has ended, and the seconds until the last blow and from there to the victory.</returns>
    private static (List<ulong> Turns, double Fight, double Wait) Fight(bool hurries)
    {
        var battle = new Battles(Battles.Level(300103));
        var eye = new Node("eye");
        if (hurries)
            eye.Add(new RollOut { Eye = eye.Add(new NCameraEffect { m_pBlur = eye.Add<NMotionBlur>(), bloom = eye.Add<MobileBloom>() }) });
        battle.RunUntil(() => battle.Field.BattleFieldState.IsWon);
        // Unscaled time is what a player waits, whatever Time.Scale is meanwhile.
        double won = Time.Unscaled;
        battle.RunUntil(() => battle.Result.HasValue);
        return (battle.Fingerprints, won, Time.Unscaled - won);
    }
}
