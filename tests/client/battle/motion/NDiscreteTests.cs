/*
 * Puts two summons of radius one half on the x axis, starts a flow with an NDiscrete node for
 * their side, and steps the loop 26 times by 0.02, so 0.52 seconds, before it compares their
 * places. Pairs closer than 1.2 are moved to 1.15 or 1.2 apart, even from the same spot, where no
 * direction between them exists.
 */
using Client.Battle;

namespace Client.Tests;

public class NDiscreteTests
{
    [Theory]
    [InlineData("a little too close", -0.475f, 0.475f, -0.575f, 0.575f)]
    [InlineData("on the same spot", 0, 0, -0.6f, 0.6f)]
    [InlineData("far enough", -0.6f, 0.6f, -0.6f, 0.6f)]
    [InlineData("one at the wall", 3.45f, 3, 3.35f, 2.2f)]
    public void Summons_glide_apart_and_stay_on_the_field(string how, float left, float right, float leftAfter, float rightAfter)
    {
        var field = new Field();
        Body first = Summon(left), second = Summon(right);

        NGlobal.ManagerUpdate.StartFlow(new Node("discrete").Add<NDiscrete>().Calculate(EActorSide.EAS_Attack, pve: true));
        for (int step = 0; step < 26; step++)
            field.Loop.Step(0.02);

        Assert.True(IsAt(first, leftAfter) && IsAt(second, rightAfter), $"{how}: {first.FieldPlace} and {second.FieldPlace}");

        Body Summon(float x) => field.Put(EActorType.EAT_Summon, EActorSide.EAS_Attack, new(FP.FromFloat(x), 0), FP.Half);

        // Measures the distance to the expected point on the axis, so a drift along y fails as
        // well.
        static bool IsAt(Body body, float x) => (body.FieldPlace - new TSVector2(FP.FromFloat(x), 0)).Length < FP.FromFloat(0.001f);
    }
}
