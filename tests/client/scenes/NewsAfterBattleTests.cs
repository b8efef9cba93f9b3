/*
 * Follows the player from the profit page of a battle to the page of its mode, with a level gained
 * on the way. The level rises and its event is raised while the profit page is still on top; the
 * back key then leaves that page. Both the mode's page and the level-up panel must come up, the
 * latter first in the way, with no intro open.
 */
using Client.Tests.Net;

namespace Client.Tests;

public sealed class NewsAfterBattleTests : IDisposable
{
    private const int Pip = 110007;

    private readonly HomeServer _home = new(startLevel: 10);

    public void Dispose() => _home.Dispose();

    /// <summary>One page is that of a lent hero, whom the player can try out at once. The other one takes several answers of the server, at home.</summary>
    [Theory]
    [InlineData(LevelType.ELTypeOrdinary, "UIRibbonPreviewPanel")]
    [InlineData(LevelType.ELTypePVP, "UIPVPPanel")]
    public void What_a_battle_has_opened_is_told_when_the_page_after_it_is_there(LevelType kind, string page)
    {
        GameData.Load();
        using var scripts = new GameScripts(_home);
        new Node("levels").Add<NEventLevelUp>();
        var guide = new Node("guide").Add<NManagerIntro>();
        _home.LogIn();
        var lobby = _home.OpenLobby();
        var game = NGlobal.MGame;
        game.SelectLevelType = kind;
        // Only the ordinary battle is in the midst of choosing a lent hero, which leads to the
        // preview page; PVP leads to its own panel.
        game.HiredPackage.IsChoosing = kind == LevelType.ELTypeOrdinary;
        game.HiredPackage.Team.Add(new() { ActorId = Pip, IsMercenary = true });
        lobby.ShowProfit(new() { result = true });
        _home.Line.Live(() => lobby.TopViewName() == "UIProfit");
        guide.InitServerData("50,34,43,44,61,62,63,76,77");
        guide.Init();
        // From level 10 to 11. The event has to follow the change, as it carries no level itself.
        game.playerInfo.Level++;
        NEventLevelUp.Event();

        lobby.ViewByNameSyn("UIProfit")!.KeyBack();
        // The page may need several answers, so both views are awaited before their order is
        // compared.
        _home.Line.Live(() => lobby.IsRunView(page) && lobby.IsRunView("UIPlayerLevelUp"));
        Assert.Equal(["UIPlayerLevelUp", page], lobby.Way.Take(2));
        Assert.False(lobby.IntroIsOpen());
    }
}
