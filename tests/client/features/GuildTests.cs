/*
 * Sends guild requests to a scripted peer. A test puts the answer into `_line.Peer.Answer`, calls
 * a client entry point and waits on the line until a callback or condition shows that the answer
 * was taken. The results are read from the shared state under `NGlobal.MGame`, so a test first
 * sets the fields that it depends on. The invitation test uses a `HomeServer` instead.
 */
using Client.Tests.Net;

namespace Client.Tests;

public sealed class GuildTests : IDisposable
{
    private readonly Line _line = new();

    [Fact]
    public void Whoever_is_made_an_elder_leads_as_soon_as_the_members_are_shown()
    {
        NGlobal.MGame.playerInfo = new() { UserId = 1001, GuildId = 7 };
        var guild = NGlobal.MGame.GuildPackage;
        // Starts as Normal, so the Elder at the end can only come from the list, out of the entry
        // with the player's own UserId.
        guild.MyGuildRole = (int)GuildRole.Normal;
        _line.Peer.Answer = static (request, _) => Envelope.Reply(request, 0, new GuildMemberListResponse
        {
            GuildMember = { new GuildMember { UserId = 3, GuildRole = GuildRole.Leader }, new GuildMember { UserId = 1001, GuildRole = GuildRole.Elder } },
        });
        bool isShown = false;
        NToLuaInterface.RequestGuildMemberListToLua(() => isShown = true);
        _line.Live(() => isShown);
        Assert.Equal((int)GuildRole.Elder, guild.MyGuildRole);
    }

    [Fact]
    public void An_offering_shows_the_first_reward_of_each_step()
    {
        // Rewards are split by semicolons and the count stands last: step 1 begins with
        // `2,0,1000`, step 2 with `10,230002,1`, hence 1000 and 1.
        NGlobal.GuildDonateBuffInfoList = GameData.Table<NGuildDonateBuffInfoList>("ID@STEP@REWARDS\n1@1@2,0,1000;5,0,20\n2@2@10,230002,1");
        _line.Peer.Answer = static (request, _) => Envelope.Reply(request, 0, new GuildDonateBuffResponse { GainRewardSteps = { 1, 2 } });
        List<NRewardItemData> shown = [];
        NGlobal.MGame.GuildPackage.GuildBufferPackage.RequestGuildDonateBuff([1], [1], rewards => shown = rewards);
        _line.Live(() => shown.Count > 0);
        Assert.Equal([1000, 1], shown.Select(static reward => reward.AwardCount));
    }

    [Fact]
    public void Whoever_follows_an_invitation_in_the_chat_arrives_as_others_do()
    {
        using var home = new HomeServer(startLevel: 14);
        GameData.Load();
        home.LogIn();
        home.Load();
        int guild = 0;
        home.Do(done => NToLuaInterface.RequestShowGuild((guilds, _) => NToLuaInterface.RequestJoinGuild(guild = guilds[0].Id, _ => done())));
        home.Do(done => NToLuaInterface.RequestSendMercenary(NGlobal.MGame.CardInfoPackage.GetOwnedCards()[0].Id, () => done()));
        home.Do(done => NToLuaInterface.RequestQuitGuild(() => done()));

        NGlobal.MGame.ManagerChatPackage.JoinGuild([guild.AsText()]);
        home.Line.Until(static () => NGlobal.MGame.playerInfo.GuildId > 0);
        Assert.Empty(NGlobal.MGame.GuildPackage.MyMercenary);
    }

    [Fact]
    public void An_answer_that_says_nothing_of_the_boss_doesnt_kill_it()
    {
        _line.Peer.Answer = static (request, _) => Envelope.Reply(request, 0);
        bool isTold = false;
        NRequest.RequestSyncGuildPveBlood(1000, _ => isTold = true);
        // Waits until the lobby's list is empty again; otherwise `isTold` could be false merely
        // because the answer was still on its way.
        _line.Until(() => _line.Peer.Names.Count > 0 && _line.Net.NetMessageList[(int)ENetType.Lobby].Count == 0);
        Assert.False(isTold);
    }

    public void Dispose() => _line.Dispose();
}
