/*
 * Starts the TestLevel launcher without scripts, then adds them and waits for the battle scene,
 * checking that the language becomes English without being stored as a preference.
 */
using Client.BattleView;

namespace Client.Tests.BattleView;

public class TestLevelTests
{
    [Fact]
    public void The_battle_scene_opens_in_English_as_soon_as_there_are_scripts_and_the_player_has_chosen_no_language()
    {
        var loop = new Loop();
        NGlobal.MScene = new();
        NGlobal.MLanguage = new();
        // Another language is set beforehand, so that English at the end must come from the
        // launch.
        NGameConfig.Language = ESystemLanguage.Chinese;
        Preferences.Delete("Language");
        Scripts.Forget();
        new Node("launcher").Add<TestLevel>();
        loop.Step(0.1);
        Assert.Null(NGlobal.MScene.TopSceneName());

        new Node("scripts").Add<Scripts>();
        // Gives up after 500 rounds. The sleep grants real time, at least five seconds in all, to
        // work that doesn't advance with the loop's steps.
        for (int i = 0; i < 500 && NGlobal.MScene.TopSceneName() is null; i++)
        {
            loop.Step(0.1);
            Thread.Sleep(10);
        }

        Assert.Equal((NManagerScene.Battle, ESystemLanguage.English), (NGlobal.MScene.TopSceneName(), NGameConfig.Language));
        Assert.False(Preferences.Has("Language"));
    }
}
