using Client.Tests.Net;

namespace Client.Tests;

public sealed class CelebrationTests : IDisposable
{
    private readonly HomeServer _home = new(startLevel: 16);

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_higher_level_is_told_before_a_chapter_gives_its_reward()
    {
        GameData.Load();
        new Node("levels").Add<NEventLevelUp>();
        _home.LogIn();
        var lobby = _home.OpenLobby();
        NGlobal.MGame.playerInfo.Level++;
        NEventLevelUp.Event();
        lobby.ShowLevelMap(-1, Protocol.LevelType.ELTypeOrdinary);
        _home.Line.Pass(3);
        Assert.Equal(["UIPlayerLevelUp", "UILevelMap"], lobby.Way.Take(2));

        lobby.BackView();
        _home.Line.Live(() => lobby.TopViewName() == "UILuaCommonReward");
    }
}
