/*
 * Gives small tutorial tables to the intro manager and checks which steps are done and how often
 * the battle is told to go on. Steps replaces the global table and manager, so it has to run
 * before the battle is asked; GoOn counts the callbacks and Done lists the completed steps.
 */
namespace Client.Tests.BattleView;

/// <summary>Steps of the tutorial that wait for a moment of the battle.</summary>
public sealed partial class BattlePanelTests
{
    private int _wentOn;

    [Fact]
    public void One_step_marks_each_turn_of_its_phase()
    {
        Steps("1@53,-1@2@", "2@53,-1@0@", "3@53,9@0@");
        _battle.UIGuideTurnMe(GoOn);
        Assert.Equal((1, "1"), (_wentOn, Done(3)));
        _battle.UIGuideTurnMe(GoOn);
        Assert.Equal((2, "1 2"), (_wentOn, Done(3)));
    }

    [Fact]
    public void Steps_can_mark_the_end_of_a_level()
    {
        // Step 2 names level 1 instead of this battle's level, so the end passes it by and it
        // stays undone.
        Steps($"1@56,{Level}@0@", "2@56,1@0@", "3@70@0@27");
        _battle.UIGuideTurnMe(GoOn);
        Assert.Equal((1, ""), (_wentOn, Done(3)));
        _battle.UIGuideGameEnd(GoOn);
        Assert.Equal((2, "1 3"), (_wentOn, Done(3)));
    }

    [Fact]
    public void A_step_lets_another_one_show_and_the_battle_waits_for_that()
    {
        // 4 can't show, so it is done at once.
        Steps("1@54,2@0@28", "2@50@0@28", "3@54,4@0@28", "4@50@0@7,1");
        _battle.UIGuildPlayMe(GoOn);
        // The callback is held back as long as step 2 is open.
        Assert.Equal((0, "1 3 4"), (_wentOn, Done(4)));
        NGlobal.MIntro!.CompleteIntro(2);
        _battle.CompleteIntro();
        Assert.Equal(1, _wentOn);
    }

    private static void Steps(params string[] rows)
    {
        NGlobal.IntroInfo = GameData.Table<NIntroInfoList>("ID@IntroType@IntroNextId@ConditionType\n\n\n" + string.Join('\n', rows));
        NGlobal.MIntro = new Node("Tutorial").Add<NManagerIntro>();
        NGlobal.MIntro.Init();
    }

    private static string Done(int steps) => string.Join(' ', Enumerable.Range(1, steps).Where(NGlobal.MIntro!.IsCompleted));

    private void GoOn() => _wentOn++;
}
