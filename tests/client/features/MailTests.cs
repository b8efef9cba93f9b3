/*
 * Plays the mailbox through requests to a test server and then reads the shared mail package in
 * NGlobal.MGame. The constructor logs in and loads before it takes that package, and the tests
 * rely on this order. A test waits for a request's callback through Do, waits on the line until a
 * condition holds, or fills the package by hand with SetData.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class MailTests : IDisposable
{
    private const int Gold = 2, Rmb = 1, Item = 10;

    private readonly HomeServer _home = new();
    private readonly NDataMailPackage _mails;

    public MailTests()
    {
        _home.LogIn();
        _home.Load();
        _mails = NGlobal.MGame.MailPackage;
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void The_welcome_letter_is_emptied_into_the_bag_and_gone()
    {
        _home.Do(done => NRequest.ShowMailReq(() => done()));
        int id = Assert.Single(_mails.MailIds());
        Assert.True(_mails.sync_isNewMail);
        // Gifts and gold are read before accepting, because the letter is gone afterwards and the
        // gold has already grown.
        var gifts = _mails.GetCanRewards([id]);
        int gold = NGlobal.MGame.playerInfo.Gold;

        _home.Do(done => NRequest.ClickAcceptMailRequst([id], () => done()));
        Assert.Equal(gold + gifts.Find(gift => gift.AwardType == Gold)!.AwardCount, NGlobal.MGame.playerInfo.Gold);
        Assert.All(gifts.Where(gift => gift.AwardType == Item), gift =>
            Assert.True(NGlobal.MGame.StuffInfoPackage.ItemCount(gift.AwardId) >= gift.AwardCount));
        Assert.Empty(_mails.MailIds());
        Assert.False(_mails.sync_isNewMail);
    }

    [Fact]
    public void A_letter_that_comes_meanwhile_lies_in_the_open_mailbox()
    {
        _home.OpenLobby();
        NRequest.ShowMailReq();
        _home.Line.Until(() => NContainerLobby.Instance!.TopViewName() == "UILuaLobbyMailAndNotice");
        // An empty answer clears out the welcome letter, so the wait below can't be met by what
        // the opened mailbox had already fetched.
        _mails.SetData(new ShowMailResponse());
        // The push carries only a flag and no letter; the client has to fetch the list itself for
        // the count to rise.
        _home.Server.Push(Pushes.SocketSyncPointPush, new() { SyncPoint = new() { IsNewMail = true } });
        _home.Line.Until(() => _mails.MailIds().Count > 0);
    }

    [Fact]
    public void A_letter_can_be_put_away_with_its_gifts_still_in_it()
    {
        var lobby = _home.OpenLobby();
        _home.Do(done => NRequest.ShowMailReq(() => done()));
        int id = Assert.Single(_mails.MailIds());
        lobby.OverLayerView("UIMailReceive", NIntent.With(("_singleMail", _mails.MailDataById(id))));
        _home.Line.Until(() => lobby.ViewByNameSyn("UIMailReceive") != null);

        lobby.ViewByNameSyn("UIMailReceive")!.Node.Descendant("close")!.Send("OnClick");
        _home.Line.Until(() => lobby.TopViewName() != "UIMailReceive");
        // Closing the view accepts nothing, so the letter still counts among those with gifts.
        Assert.Equal([id], _mails.GetRewardsMailIds());
    }

    [Fact]
    public void Letters_keep_their_order_and_equal_gifts_add_up()
    {
        // Currency holds "type,count;" pairs. Id 5 comes twice, and the static letters have no
        // title of their own.
        _mails.SetData(new ShowMailResponse
        {
            MailContent =
            {
                new MailContent { Id = 5, Title = "a", MailAttachment = new() { Currency = "2,100;" } },
                new MailContent { Id = 3, Title = "b", MailAttachment = new() { Currency = "2,50;1,7;" } },
                new MailContent { Id = 5, Title = "again" },
                new MailContent { Id = 4, Title = "c" },
            },
            StaticMailContent = { new StaticMailContent { Id = 6, MailId = 1 }, new StaticMailContent { Id = 7, MailId = -1 } },
        });

        // The second letter 5 is dropped and the first keeps its place; static letters follow the
        // others.
        Assert.Equal([5, 3, 4, 6, 7], _mails.MailIds());
        Assert.Equal([5, 3], _mails.GetRewardsMailIds());
        // The unknown id 99 is skipped. Gold adds up to 100 + 50 = 150, and Rmb stays at 7.
        Assert.Equal([(Gold, 150), (Rmb, 7)], _mails.GetCanRewards([5, 99, 3]).Select(gift => (gift.AwardType, gift.AwardCount)));
        Assert.Equal("Welcome to the Company", _mails.MailDataById(6)!.m_title);

        // Letter 3 had gifts and leaves the list; letter 4 had none, so it stays and is marked as
        // read.
        _mails.RefreshAcceptMail([3, 4]);
        Assert.Equal([5, 4, 6, 7], _mails.MailIds());
        Assert.Equal(1, _mails.MailDataById(4)!.m_isRead);
    }
}
