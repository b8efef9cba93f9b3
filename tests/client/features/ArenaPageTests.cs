using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A player in the arena, with the local server behind it.</summary>
public sealed class ArenaPageTests : IDisposable
{
    private readonly HomeServer _home = new();
    private readonly NContainerLobby _lobby;

    public ArenaPageTests()
    {
        GameData.Load();
        _home.LogIn();
        _home.Do(done => NRequest.RequestLoadCacheData(() => done()));
        NGlobal.MGame.playerInfo = NGlobal.MGame.playerInfo.With(player => player.Level = 6);
        _lobby = Templates.Create("Scenes/SLobby")!.Get<NContainerLobby>()!;
        Pass(3);
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void Both_teams_meet_and_the_winner_rises()
    {
        NRequest.ShowCompetitionRequest(null);
        _home.Line.Until(() => _lobby.TopViewName() == "UIPVPPanel");
        Pass(1);
        int before = NGlobal.MGame.CompetionPackage.CurRank;
        Press("challenge");
        _home.Line.Until(() => NGlobal.MScene.CurrentSceneData(NManagerScene.Loading) != null);

        var record = NGlobal.MScene.CurrentSceneData(NManagerScene.Loading)!.Value<NIntent>(NManagerScene.NextData)!.Value<LevelSceneData>(NManagerScene.SceneData)!;
        Assert.Equal((EGameType.EGT_PVP, 4, 4), (record.gameType, record.playerCardInfo!.Count, record.enemyPlayerCardInfo!.Count));
        BattleWorld.Open(new("battle"), new NoView()).Begin(record);
        LevelEndData? end = null;
        _home.Do(done => NRequest.CompetitionEndRequest(isWin: true, "", NGlobal.MBattleField.BattleFieldState, result =>
        {
            end = result;
            done();
        }));
        Assert.Equal(before, end!.ranking);
        Assert.True(NGlobal.MGame.CompetionPackage.CurRank < before);
    }

    private void Press(string node)
    {
        _lobby.Node.Descendants(node).Last(n => n.ActiveInHierarchy).Send("OnClick");
        Pass(0.3);
    }

    private void Pass(double seconds) => _home.Line.Pass(seconds);
}
