/*
 * Checks how NManagerIntro leads a player through the tutorial: which steps count as done, which
 * may show now, and what text the server keeps of it. The tests replace the global table of steps
 * through Steps and call Init afterwards, which takes up the new rows. Then they complete steps
 * and compare the answers. Table and manager are global, so the constructor remembers the table
 * and Dispose puts it back for the tests that follow.
 */
namespace Client.Tests.Features;

public sealed class TutorialTests : IDisposable
{
    private const int Always = 50, Again = 100;

    private readonly Loop _loop = new();
    private readonly NIntroInfoList _before;
    private readonly NManagerIntro _intro;

    public TutorialTests()
    {
        GameData.Load();
        // Taken after the load, so that it is the game's own table and not nothing.
        _before = NGlobal.IntroInfo;
        NGlobal.MGame = new();
        NGlobal.MGame.InitDataPackage();
        _intro = new Node("Tutorial").Add<NManagerIntro>();
        NGlobal.MIntro = _intro;
    }

    public void Dispose()
    {
        NGlobal.IntroInfo = _before;
        NGlobal.MIntro = null;
    }

    [Fact]
    public void Chains_go_on_step_by_step_and_the_server_remembers_their_ends()
    {
        // The first ends with 3, which also ends the second; the third begins anew whenever it comes to its last step.
        Steps("1@1@2@@", "2@1@3@@", "3@1@0@12@", "11@50@12@@", "12@50@0@@", "21@2@22@@", "22@2@23@@", $"23@{Again}@0@@");
        _intro.Init();
        Assert.Equal("", _intro.Compress());

        Assert.True(_intro.CompleteIntroWithNoBroad(1));
        // Only the first completion of a known step returns true; a repeated one and the unknown
        // 99 return false.
        Assert.False(_intro.CompleteIntroWithNoBroad(1));
        Assert.False(_intro.CompleteIntroWithNoBroad(99));
        // Step 1 is done, but its chain isn't at an end, so there is nothing to send yet.
        Assert.Equal("", _intro.Compress());
        _intro.CompleteIntroWithNoBroad(3);
        Assert.Equal("3,,12,,", _intro.Compress());

        // The step after 22 is of type 100 and the last, so the chain starts over and 22 doesn't
        // stay completed.
        _intro.CompleteIntroWithNoBroad(22);
        Assert.False(_intro.IsCompleted(22));

        // Doubles and what isn't a number drop out when the server's text is read: only 3 and 12
        // remain.
        _intro.InitServerData("3,3,x,,12,,");
        _intro.Init();
        Assert.True(_intro.IsCompleted(3) && _intro.IsCompleted(12));
        Assert.Equal("3,,12,,", _intro.Compress());
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("1020,,", true)]
    [InlineData("50,,", false)]
    [InlineData("90000,", false)]
    public void Newcomers_fight_the_opening_battle(string progress, bool fights)
    {
        _intro.InitServerData(progress);
        Assert.Equal(fights, _intro.CheckDreamIntro());
    }

    [Fact]
    public void A_step_waits_for_what_the_table_asks()
    {
        // A step of type 100 waits for no scene. Conditions 29 and 59 hold outside their scenes, 7 and 69 don't, and nobody knows 35.
        // 70 holds until a hero has a quality, 72 until one has learnt something.
        NGlobal.MGame.CardInfoPackage.SetData(new object[] { new List<OwnedCardInfo> { new() { ActorId = 110002, Quality = 20, Skill2Level = 2 } }, new List<WantedCardInfo>() });
        Steps($"1@{Again}@0@@3", $"2@{Again}@0@@", $"3@{Again}@0@@@29,-1,2;;", $"4@{Again}@0@@@7,300101",
            $"5@{Again}@0@@@35", $"6@{Always}@0@@", $"7@{Again}@0@@@59", $"8@{Again}@0@@@69",
            $"9@{Again}@0@@@70,110002,20", $"10@{Again}@0@@@70,110002,30", $"11@{Again}@0@@@72");
        _intro.Init();
        // Step 1 asks for level 3, 6 waits for a scene, and 9 and 11 fail because the hero already
        // has quality 20 and a skill at level 2. Quality 30 is still ahead, so 10 holds.
        Assert.Equal([2, 3, 7, 10], Enumerable.Range(1, 11).Where(_intro.IntroIsShowCondition));

        NGlobal.MGame.playerInfo = new() { Level = 3 };
        _intro.CompleteIntroWithNoBroad(2);
        // Level 3 lets step 1 in, while 2 drops out because it is completed.
        Assert.Equal([1, 3, 7, 10], Enumerable.Range(1, 10).Where(_intro.IntroIsShowCondition));
    }

    [Fact]
    public void A_panel_that_opens_while_the_steps_are_about_to_be_looked_through_hears_of_them()
    {
        Steps($"1@{Again}@0@@");
        _intro.Init();
        var scene = new Node("scene");
        scene.Add<NForestRoot>();
        // The panel is made after this call and before the next frame, so it has to learn of step
        // 1 although it wasn't there when the search was asked for.
        _intro.TriggerIntro();

        var panel = new Node("panel", scene);
        var values = panel.Add<NTreeRoot>();
        var notices = panel.Add<NForestTree>();
        panel.Add<NEventForestIntro>();
        notices.Open();
        _loop.Step(0.1);
        Assert.Equal(new SIntroData(1, EIntroState.Open), values.Value(NEventForestIntro.KeyOf(1)));
    }

    [Fact]
    public void A_step_can_be_forgotten_while_its_chain_stays_done()
    {
        Steps("1@1@2@@", "2@1@0@@");
        _intro.Init();
        _intro.CompleteIntroWithNoBroad(1);
        _intro.CompleteIntroWithNoBroad(2);
        _intro.UnCompleteIntro(1);
        Assert.Equal((false, true, "2,,"), (_intro.IsCompleted(1), _intro.IsCompleted(2), _intro.Compress()));
    }

    /// <summary>
    /// Two empty lines stand between the column names and the first row. A row may end early, which
    /// leaves its last columns without a value.
    /// </summary>
    private static void Steps(params string[] rows) =>
        NGlobal.IntroInfo = GameData.Table<NIntroInfoList>("ID@IntroType@IntroNextId@CompleteId@PlayerRank@ConditionType\n\n\n" + string.Join('\n', rows));
}
