/*
 * Plays through the room for two players against the local server and checks which view ends up on
 * top. OpenRoom creates the room from a script, Greet lets the server announce a guest, and Go
 * lays a page over the current one. OpenRoom has to come before Greet and Button, as both look
 * into the room's view. Views and replies arrive later than the calls that ask for them, so the
 * steps wait for a condition before they go on.
 */
namespace Client.Tests.Lua;

/// <summary>The room in which two opponents meet, as its owner or the guest sees it.</summary>
public sealed class VersusPageTests : ScriptedLobby
{
    private const string Room = "UILuaOnLinePVP", Choice = "UILuaSelectActorPVP", Chat = "UILuaChat";

    [Fact]
    public void The_owner_can_begin_also_after_a_word_with_the_guest()
    {
        OpenRoom();
        Greet();
        Go(Chat);
        Lobby.BackView();
        Home.Line.Until(() => Lobby.TopViewName() == Room);
        // Covering the room with the chat and coming back must not lose the state that Greet
        // brought about.
        Assert.True(Button("start").ActiveInHierarchy);
    }

    [Fact]
    public void The_world_is_asked_once_for_each_guest()
    {
        OpenRoom();
        Button("ask").Send("OnClick");
        // Leaving for the chat and returning must not enable the button again while the same guest
        // is still being sought.
        Go(Chat);
        Lobby.BackView();
        Home.Line.Until(() => Lobby.TopViewName() == Room);
        Assert.False(Button("ask").Get<Button>()!.IsEnabled);

        // A guest who comes and goes ends the first search, so the button is back and may be used
        // for the next one.
        Greet();
        Home.Server.Push(Pushes.ExitMPVPRoomResponse, new());
        Home.Line.Until(() => Button("ask").ActiveInHierarchy);
        Assert.True(Button("ask").Get<Button>()!.IsEnabled);
    }

    [Theory]
    [InlineData(Room)]
    [InlineData(Choice)]
    public void The_back_key_leaves_the_room_as_its_button_does(string panel)
    {
        OpenRoom();
        // The choice of heroes lies over the room and is opened here once a guest has come, so
        // both pages are below the key press in this case.
        if (panel == Choice)
        {
            Greet();
            Go(Choice);
        }

        Lobby.ViewByNameSyn(panel)!.KeyBack();
        // On the choice page the back key first asks a question, which has to be confirmed; in the
        // empty room it leaves at once.
        if (panel == Choice)
            Lobby._message!.ButtonOk();
        Home.Line.Until(() => Lobby.TopViewName() == "UIOnLine");
        Assert.False(NGlobal.MGame.IsInRoom);
    }

    [Fact]
    public void A_room_that_is_over_closes_with_all_that_lies_over_it()
    {
        OpenRoom();
        Go(Chat);
        // Two views lie over UIOnLine now, the room and the chat, and this one push has to remove
        // both.
        Home.Server.Push(Pushes.DismissMPVPRoomResponse, new());
        Home.Line.Until(() => Lobby.TopViewName() == "UIOnLine");
        Assert.Equal((false, "The room was closed."), (NGlobal.MGame.IsInRoom, Lobby.m_tips?.m_adaptive.m_label.Text.Trim()));
    }

    [Fact]
    public void A_room_that_is_over_before_its_page_has_come_takes_that_away_again()
    {
        Go("UIOnLine", Lobby.ReplaceView);
        Run("over(ROOM)");
        // The view has to appear first. Without this wait the last check would hold simply because
        // the page hadn't come yet.
        Home.Line.Until(() => Lobby.ViewByNameSyn(Room) != null);
        Home.Line.Pass(0.5);
        Assert.Equal("UIOnLine", Lobby.TopViewName());
    }

    [Fact]
    public void Whoever_says_yes_to_leaving_a_room_that_is_over_stays_where_he_is()
    {
        OpenRoom();
        Greet();
        Go(Choice);
        Lobby.ViewByNameSyn(Choice)!.KeyBack();
        // The question opened by the back key is still unanswered when the room ends. Its yes
        // comes too late and must not lead one page further back than UIOnLine.
        Home.Server.Push(Pushes.DismissMPVPRoomResponse, new());
        Home.Line.Until(() => Lobby.TopViewName() == "UIOnLine");
        Lobby._message!.ButtonOk();
        Home.Line.Until(() => !Lobby.IsWaitting());
        Assert.Equal("UIOnLine", Lobby.TopViewName());
    }

    /// <param name="found">Somebody is found before the server hears that the player has given up.</param>
    [Theory]
    [InlineData(false, "UIOnLine")]
    [InlineData(true, "UILuaFairPVP")]
    public void Whoever_goes_back_from_the_search_for_a_fair_match_is_sought_no_longer(bool found, string page)
    {
        Lobby.ReplaceView("UIOnLine");
        Home.Line.Until(() => Lobby.TopViewName() == "UIOnLine");
        NRequest.RequestMatchFairBattle([.. NGlobal.MGame.CardInfoPackage.GetOwnedCards().Take(4).Select(static hero => hero.Id)]);
        Home.Line.Until(() => Lobby.ViewByNameSyn("UILuaFairPVP")?.Node.ActiveInHierarchy == true);
        Lobby.ViewByNameSyn("UILuaFairPVP")!.KeyBack();
        // The push is put straight into the client's own event queue after the back key, so the
        // match is found while giving up is still under way. Then the search page stays and the
        // closing of the game connection is being handled; otherwise the player is back on
        // UIOnLine. The flag therefore serves as the second expected value too.
        if (found)
            Home.Line.Net.PushNetEvent(Pushes.FairBattleLevelStartPush.Name, ENetType.Game, NRpcParams.CreateRpcParams(new FairBattleLevelStartPush { MatchUserInfo = new() }));
        Home.Line.Until(() => !Lobby.IsWaitting());
        Assert.Equal((page, found), (Lobby.TopViewName(), Home.Line.Net.IsHandleGameSocketClose()));
    }

    private void OpenRoom()
    {
        Go("UIOnLine", Lobby.ReplaceView);
        Run("MPVPCreateRoom()");
        // Existing isn't enough: the view may be there before its node is visible.
        Home.Line.Until(() => Lobby.ViewByNameSyn(Room)?.Node.ActiveInHierarchy == true);
    }

    /// <summary>A guest has come, and both are ready.</summary>
    private void Greet()
    {
        // The owner gets the player's own id, so the client takes itself for the owner, whose
        // start button is awaited below.
        Home.Server.Push(Pushes.EnterMPVPRoomResponse, new() { RoomOwner = new() { UserId = NGlobal.MGame.UserID }, RoomGuest = new() { UserId = 7, ZoneId = 1 } });
        Home.Server.Push(Pushes.GameData, new() { DataType = EGameDataType.EMPVPWait, UUID = "1" });
        Home.Line.Until(() => Button("start").ActiveInHierarchy);
    }

    /// <summary>
    /// Lays the page over the others unless another way to open it is given, as OpenRoom does with
    /// ReplaceView. It returns once the page is both on top and visible.
    /// </summary>
    private void Go(string panel, Action<string, NIntent?>? open = null)
    {
        (open ?? Lobby.OverLayerView)(panel, null);
        Home.Line.Until(() => Lobby.TopViewName() == panel && Lobby.ViewByNameSyn(panel)?.Node.ActiveInHierarchy == true);
    }

    /// <summary>
    /// Fails if the room's view hasn't been loaded or has no object of that name.
    /// </summary>
    private Node Button(string name) => ((NLuaViewBase)Lobby.ViewByNameSyn(Room)!).GameObjectsMap[name];
}
