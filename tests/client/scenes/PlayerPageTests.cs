/*
 * Works the player's own page through its buttons, against a home server that keeps the account.
 * The constructor names the player Ann, opens the lobby and presses the face, so each test begins
 * on that page. Changes of face and name are checked on the page and after a second login; the
 * back key is checked against questions lying over a panel.
 */
using Client.Tests.Net;

namespace Client.Tests;

public sealed class PlayerPageTests : IDisposable
{
    private readonly HomeServer _home = new();
    private readonly GameScripts _scripts;
    private readonly NContainerLobby _lobby;

    public PlayerPageTests()
    {
        GameData.Load();
        _scripts = new(_home);
        _home.LogIn();
        // The test of renaming relies on this name when it enters "Ann" again and expects a
        // refusal.
        _home.Do(done => NRequest.UpdateNickName("Ann", _ => done()));
        _lobby = _home.OpenLobby();
        Press("face");
    }

    private string Tip => _lobby.m_tips!.m_adaptive.m_label.Text.Trim();

    public void Dispose()
    {
        // The scripts were built on the home server, so they go before it.
        _scripts.Dispose();
        _home.Dispose();
    }

    [Fact]
    public void Another_face_is_free_and_another_name_is_paid_for()
    {
        var game = NGlobal.MGame;
        Press("changeFace");
        // This face is not among those on offer to the player, while 110002 is.
        Assert.Empty(_lobby.Node.Descendants("face110005"));
        Press("face110002");
        _home.Line.Until(() => _lobby.TopViewName() == "UIPlayerInfoPanel");

        Press("rename");
        Rename("Ann");
        Assert.Equal("That is your name already.", Tip);
        Rename("");
        Assert.Equal("A name, please.", Tip);
        // The name itself is acceptable, so the question about the price appears. Agreeing to it
        // fails for want of diamonds.
        Rename("Bo");
        _lobby._message!.ButtonOk();
        _home.Line.Pass(0.5);
        Assert.StartsWith("You are short of diamonds", _lobby._message.contentLabel.Text.Trim());
        _lobby._message.ButtonClose();

        _home.Do(done => NRequest.ShowMailReq(() => done()));
        // The attachments of the mails bring the diamonds that were lacking a moment ago.
        _home.Do(done => NRequest.ClickAcceptMailRequst([.. game.MailPackage.MailIds()], () => done()));
        // Read after the mails are accepted, so that the difference below is the price of the name
        // alone: 100.
        int diamonds = game.playerInfo.Rmb;
        Rename("Bo");
        _lobby._message.ButtonOk();
        _home.Line.Until(() => game.NickName == "Bo");
        Assert.Equal(diamonds - 100, game.playerInfo.Rmb);

        // A new login takes the name and the face from the server, which proves that they were not
        // changed on the client only.
        _home.LogIn();
        Assert.Equal(("Bo", "110002"), (game.NickName, game.IconName));
    }

    [Theory]
    [InlineData("rename", "UIPlayerInfoPanel")]
    [InlineData("reward", "UIPlayerSetting")]
    public void The_back_key_closes_a_question_before_the_panel_that_asks_it(string asks, string panel)
    {
        // The reward question is asked from the settings panel, which has to be opened first; the
        // rename question belongs to the page already open.
        if (panel == "UIPlayerSetting")
            Press("settings");
        Press(asks);
        // The question is recognised by its input field, the single selected one in the lobby.
        var question = Assert.Single(_lobby.Node.GetAllBelow<Input>(), field => field.IsSelected);
        _lobby.ViewByNameSyn(panel)!.KeyBack();
        Assert.Equal((panel, false), (_lobby.TopViewName(), question.Node.ActiveInHierarchy));
        // With the question gone, the same key now closes the panel itself.
        _lobby.ViewByNameSyn(panel)!.KeyBack();
        Assert.NotEqual(panel, _lobby.TopViewName());
    }

    private void Rename(string name)
    {
        _lobby.Node.GetAllBelow<UIPlayerInfoPanel>()[0].inputName.Value = name;
        Press("confirm");
    }

    private void Press(string node) => _home.Press(_lobby, node);
}
