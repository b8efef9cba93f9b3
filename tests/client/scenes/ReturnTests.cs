/*
 * Checks what the lobby restores when the player returns to a view, be it from an overlaid panel
 * or from a battle. Panels are compared by the texts of their visible labels, and ways back by the
 * name of the top view after each step. RememberWay followed by ReturnHomePage stands for leaving
 * the lobby for a battle; what happens next decides whether the remembered way is used or dropped.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>Another panel brings things and a higher VIP level; then the player comes back.</summary>
public sealed class ReturnTests : IDisposable
{
    private readonly HomeServer _home = new(startLevel: 12);
    private readonly NContainerLobby _lobby;

    public ReturnTests()
    {
        GameData.Load();
        _home.LogIn();
        _lobby = _home.OpenLobby();
    }

    public void Dispose() => _home.Dispose();

    /// <summary>
    /// Three readings are compared: before the change, after coming back, and after a fresh
    /// opening. The first two must differ, or the test would prove nothing; the last two must
    /// agree.
    /// </summary>
    [Theory]
    [InlineData("UIStuffPackage")]
    [InlineData("UIConsumePackage")]
    [InlineData("UIRMBChangeGold")]
    [InlineData("UILevelInfo")]
    public void A_panel_shows_the_same_as_if_it_were_opened_anew(string panel)
    {
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeOrdinary;
        var before = Open(panel);
        _lobby.OverLayerView("UILuaVIPPanel");
        _home.Line.Pass(0.5);
        var bag = NGlobal.MGame.StuffInfoPackage;
        // The array is a copy of the list, since the loop replaces stacks in the bag it has read
        // them from.
        foreach (var stack in bag.GetStuffInfos().ToArray())
            bag.ReplaceStuffInfo(stack.With(static more => more.Count += 7));
        NGlobal.MGame.Vip = NGlobal.MGame.Vip.With(static vip => vip.VipLevel = 5);

        _lobby.BackView();
        var after = Shown(panel);
        Assert.NotEqual(before, after);
        // Leaves the panel first, so that the opening below really builds its contents anew.
        _lobby.BackView();
        Assert.Equal(Open(panel), after);
    }

    /// <summary>
    /// The way was stuff package, PVP panel, trial, choice of heroes. Opening the trial again after
    /// the battle restores what lay below it, and the choice of heroes is left out.
    /// </summary>
    [Fact]
    public void After_a_battle_the_page_of_its_mode_leads_back_to_where_the_player_came_from()
    {
        Open("UIStuffPackage");
        Open("UILuaLobbyMainPVPPanel");
        _lobby.OverLayerView("UITrial");
        Open("UISelectActor");
        _lobby.RememberWay();
        _lobby.ReturnHomePage();
        _home.Line.Pass(1);

        Open("UITrial");
        // Each element of the sequence takes one step back, so it is run exactly once, by ToArray,
        // before the comparison.
        Assert.Equal(["UILuaLobbyMainPVPPanel", "UIStuffPackage", "PHomePage"], Enumerable.Range(0, 3).Select(_ => Back()).ToArray());
        // The remembered way serves once: the second opening of the same page has only the home
        // page below it.
        Open("UITrial");
        Assert.Equal("PHomePage", Back());
    }

    [Fact]
    public void After_a_battle_that_was_given_up_the_player_begins_at_home_again()
    {
        Open("UILuaLobbyMainPVPPanel");
        Open("UITrial");
        _lobby.RememberWay();
        _lobby.ReturnHomePage();
        // Here the loading is finished before any page of the mode is opened, and that drops the
        // way. The trial opened later therefore leads straight home.
        _home.Do(async done =>
        {
            await _lobby.EventLoadingFinish();
            done();
        });
        _home.Line.Pass(0.1);

        Open("UITrial");
        Assert.Equal("PHomePage", Back());
    }

    [Fact]
    public void After_a_battle_the_player_is_let_in_when_the_page_of_its_mode_is_there()
    {
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeGodRoad;
        string? first = null;
        _home.Do(async done =>
        {
            await _lobby.EventLoadingFinish();
            // Read directly after the await, with no time passing between. The page must thus be
            // on top when the task ends, not some moments later.
            first = _lobby.TopViewName();
            done();
        });
        Assert.Equal("UILuaGodRoad", first);
    }

    private string? Back()
    {
        _lobby.BackView();
        _home.Line.Pass(1);
        return _lobby.TopViewName();
    }

    /// <summary>
    /// Returns the texts the panel shows. The level panel needs a level to show and has its own
    /// call; the others are opened by name.
    /// </summary>
    private string[] Open(string panel)
    {
        if (panel == "UILevelInfo")
            _lobby.OpenLevelInfo(300101);
        else
            _lobby.ReplaceView(panel);
        return Shown(panel);
    }

    private string[] Shown(string panel)
    {
        // A second lets the view open and its labels fill before they are read; the check of the
        // top view keeps a wrong panel from being compared.
        _home.Line.Pass(1);
        Assert.Equal(panel, _lobby.TopViewName());
        return [.. _lobby.ViewByNameSyn(panel)!.Node.GetAllBelow<Label>().Where(static label => label.Node.ActiveInHierarchy).Select(static label => label.Text)];
    }
}
