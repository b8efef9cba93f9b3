using Client.BattleView;
using Client.Tests.Net;

namespace Client.Tests.BattleView;

public sealed class BattleQuestionTests : IDisposable
{
    private readonly HomeServer _home = new();
    private readonly GameScripts _scripts;

    public BattleQuestionTests()
    {
        GameData.Load();
        _home.LogIn();
        _scripts = new(_home);
    }

    public void Dispose()
    {
        _scripts.Dispose();
        _home.Dispose();
    }

    [Fact]
    public void Scripts_ask_the_battle_on_the_screen_and_its_menu_opens_when_the_player_turns_away()
    {
        Assert.Equal("nil", Ask("NContainerGame.Instance"));
        (NGlobal.MGame.SelectLevelID, NGlobal.MGame.SelectLevelType) = (300106, LevelType.ELTypeOrdinary);
        var scenes = NGlobal.MScene;
        scenes.OpenGameScene(TrialBattle.Of(300106, EGameType.EGT_PVE));
        scenes.OpenScene(scenes.CurrentSceneData<NIntent>("SLoading", "sceneNextData")!);
        Templates.Create("Scenes/Level");
        _home.Line.Pass(15);
        Assert.Equal("110001 true false 1", Ask("""
            NContainerGame.Instance:CurrentActorId() .. ' ' .. tostring(NContainerGame.Instance:IsBossLevel())
                .. ' ' .. tostring(NContainerGame.Instance.IsBossPhase) .. ' ' .. NContainerGame.Instance.GameRound
            """));

        var menu = NContainerGame.Instance!.gameMenu;
        Assert.False(menu.CanContinue);
        Loop.Current.Pause(true);
        Assert.True(menu.CanContinue);
    }

    private static string? Ask(string expression) => LuaScriptMgr.Instance!.DoString<string>($"return tostring({expression})");
}
