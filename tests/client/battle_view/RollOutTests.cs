using Client.BattleView;

namespace Client.Tests;

public class RollOutTests
{
    [Fact]
    public void Victory_comes_sooner_after_the_same_battle()
    {
        var (usual, patient) = Fight(hurries: false);
        var (same, hurried) = Fight(hurries: true);
        Assert.Equal(usual, same);
        Assert.InRange(hurried, 0, patient - 0.5);
        Assert.Equal(1, Time.Scale);
    }

    /// <returns>How each turn has ended, and the seconds between the last blow and the victory.</returns>
    private static (List<ulong> Turns, double Wait) Fight(bool hurries)
    {
        var battle = new Battles(Battles.Level(300101));
        var eye = new Node("eye");
        if (hurries)
            eye.Add(new RollOut { Eye = eye.Add(new NCameraEffect { m_pBlur = eye.Add<NMotionBlur>(), bloom = eye.Add<MobileBloom>() }) });
        battle.RunUntil(() => battle.Field.BattleFieldState.IsWon);
        double won = Time.Unscaled;
        battle.RunUntil(() => battle.Result.HasValue);
        return (battle.Fingerprints, Time.Unscaled - won);
    }
}
