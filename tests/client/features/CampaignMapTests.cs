using Client.Tests.Net;

namespace Client.Tests;

public sealed class CampaignMapTests : IDisposable
{
    private readonly HomeServer _home = new(startLevel: 20);

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_nightmare_shows_the_plays_that_all_of_them_share()
    {
        GameData.Load();
        _home.LogIn();
        var lobby = _home.OpenLobby();
        var nightmares = NGlobal.MGame.LevelNightmarePackage;
        nightmares.ReplaceLevelData(new() { LevelId = 300501, Star = 2, DailyCount = 1 });
        nightmares.NightmareDailyCount = 2;

        lobby.ShowLevelMap(-1, LevelType.ELTypeNightmare);
        _home.Line.Live(() => lobby.Node.GetAllBelow<NChapterLevelItem>() is [var first, ..] && first.haveCount?.Text == "1/3");
    }
}
