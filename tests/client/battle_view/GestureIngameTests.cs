/*
 * Runs a real battle level, feeds it touches and checks whether the active actor is launched or
 * stays idle. The constructor wires the gesture node to the battle and waits until the player may
 * act, so a test can press at once. Touches are queued through Touches and take effect when Frames
 * lets the battle run on. One test leaves the gestures aside and draws the aiming guide directly.
 */
using Client.BattleView;

namespace Client.Tests;

public class GestureIngameTests
{
    private readonly Battles _battle = new(Battles.Level(300101));

    /// <summary>
    /// xUnit builds a new instance for each test, so each starts from a fresh battle that has
    /// already reached the player's turn.
    /// </summary>
    public GestureIngameTests()
    {
        var field = _battle.Field;
        field.AutoBattle = false;
        var node = new Node("gestures");
        // The initializer runs first, so both recognizers are on the node before the component
        // that refers to them is added.
        node.Add(new NGestureIngame { m_pPanGesture = node.Add<PanGesture>(), m_pTapGesture = node.Add<TapGesture>() });
        // Without this wait the first press could fall before the turn, and such a pull launches
        // nobody.
        _battle.RunUntil(() => field.ControlState == 0 && NGlobal.MPhase.ActiveActor?.CurState == EActorState.EAS_Idle);
    }

    [Fact]
    public void A_press_that_ended_behind_a_menu_leaves_no_trace_in_the_next_aim()
    {
        var field = _battle.Field;
        Touches.Press(0, new(300, 300));
        Frames(2);
        // The state is set while the finger is down, so the release happens behind the menu and
        // the old start at (300, 300) must be forgotten.
        field.SetControlState(EControlState.ECS_GAMEUI);
        Touches.Release(0);
        Frames(2);
        field.ClearControlState(EControlState.ECS_GAMEUI);

        Touches.Press(0, new(100, 500));
        Frames(2);
        AssertPullLaunchesStraightUp();
    }

    [Fact]
    public void A_pull_that_began_before_the_turn_does_nothing()
    {
        var field = _battle.Field;
        field.SetControlState(EControlState.ECS_GAMEUI);
        Touches.Press(0, new(300, 500));
        Frames(2);
        field.ClearControlState(EControlState.ECS_GAMEUI);

        // This pull goes 150 down, as far as the one that launches elsewhere here. That nothing
        // happens is therefore due to the press during ECS_GAMEUI, not to a short way.
        Touches.Move(0, new(100, 350));
        Frames(2);
        Touches.Release(0);
        Frames(2);
        Assert.Equal(EActorState.EAS_Idle, NGlobal.MPhase.ActiveActor!.CurState);
    }

    [Fact]
    public void Whoever_comes_back_to_the_middle_before_letting_go_launches_nobody()
    {
        Touches.Press(0, new(100, 500));
        Frames(2);
        Touches.Move(0, new(100, 350));
        Frames(2);
        // The finger ends 10 from where it began, after having been 150 away, so the distance at
        // release counts and not the longest one. No frame lies between this move and the release.
        Touches.Move(0, new(100, 490));
        Touches.Release(0);
        Frames(2);
        Assert.Equal(EActorState.EAS_Idle, NGlobal.MPhase.ActiveActor!.CurState);
    }

    [Fact]
    public void An_aim_turns_red_at_a_foe_but_not_at_an_obstacle()
    {
        _ = new Stage();
        _ = new Battles(Battles.Level(300106));
        var guide = Templates.Create("Game/GuideItem")!.Get<NGuideItem>()!;
        guide.Init(EMoveType.EMT_Stick, 0.5f);
        var (plain, reds) = (guide.m_pCorner.Color, new HashSet<bool>());
        foreach (var met in NGlobal.MPhase.ActorGroup.DefenceList)
        {
            // Starting from -1 proves that the 0 expected below was written by Draw.
            int corner = -1;
            guide.Draw(TSVector2.up * 500, [new() { Type = ECrossPointType.ECPT_Diff, Owner = met, Point = TSVector2.up }], ref corner);
            Assert.Equal((0, met is NActorBarrier), (corner, guide.m_pCorner.Color == plain));
            reds.Add(guide.m_pCorner.Color != plain);
        }

        // Both outcomes must have occurred, or a level without obstacles, without foes or without
        // anybody would pass the loop unnoticed.
        Assert.Equal(2, reds.Count);
    }

    /// <summary>The finger is at (100, 500) and goes straight down.</summary>
    private void AssertPullLaunchesStraightUp()
    {
        // The pull is (0, -150) and the launch goes the opposite way. A start left over from (300,
        // 300) would slant it.
        Touches.Move(0, new(100, 350));
        Frames(2);
        Touches.Release(0);
        Frames(2);

        var hero = NGlobal.MPhase.ActiveActor!;
        Assert.Equal((EActorState.EAS_Run, TSVector2.up), (hero.CurState, hero.Dir));
    }

    /// <summary>
    /// The lambda counts its own captured parameter down: for 2 it answers false, false and then
    /// true.
    /// </summary>
    private void Frames(int count) => _battle.RunUntil(() => count-- <= 0);
}
