/*
 * Tests pick-ups on a bare Field without a battle: how they grow with the turns, and which one the
 * tutorial points at. The turn count and the list of pick-ups both live in NGlobal.MPhase.
 */
using Client.Battle;

namespace Client.Tests;

public class PropTests
{
    [Theory]
    [InlineData("Model/soup", "1 1 2 2 3")]
    [InlineData("Model/chest", "1 1 1 1 1")]
    public void A_pick_up_gets_better_as_far_as_its_figure_can_show_it(string model, string levels)
    {
        GameData.Load();
        _ = new Field();
        var prop = new Node("prop").Add<NActorProp>();
        prop.Init(0, new NPropInfo { ModelPrefab = model, MoveID = 708, PhysxType = EPhysxType.EPT_Circle });
        // The pick-up appears in turn 5, so its age has to be counted from there and not from turn
        // 0.
        NGlobal.MPhase.TurnCount = 5;
        prop.Show = true;
        int step = NGlobal.ParameterInfo.PropGrowUpPerTurn;

        // Ages just before and at each step. The soup grows at one and two whole steps, giving 1 1
        // 2 2 3, while the chest stays at 1.
        int[] seen = [.. ((int[])[0, step - 1, step, 2 * step - 1, 2 * step]).Select(age =>
        {
            NGlobal.MPhase.TurnCount = 5 + age;
            prop.ResetTurn();
            return prop.GrowthLevel;
        })];

        Assert.Equal(levels, string.Join(' ', seen));
    }

    [Fact]
    public void The_tutorial_points_at_a_pick_up_until_somebody_takes_it()
    {
        GameData.Load();
        var field = new Field();
        var phase = NGlobal.MPhase;
        NActorProp soup = field.Prop(190001, new(-2, 3)), shoes = field.Prop(190002, new(1, 5));
        Assert.Equal((true, soup.Place), (phase.PropAppear, phase.PropPositions.First()));

        // Hiding a pick-up is how it counts as taken. The pointer then moves to the next, and goes
        // out with the last.
        soup.Show = false;
        Assert.Equal((true, shoes.Place), (phase.PropAppear, phase.PropPositions.First()));

        shoes.Show = false;
        Assert.False(phase.PropAppear);
    }
}
