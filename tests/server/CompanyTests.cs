/*
 * Checks when a Company invites companions for players who wait alone, and how many. Nothing runs
 * by itself here: Wait calls Look again and again within _server.Look, which hands over the world,
 * and the company answers by calling Invite. Invite notes the invitation in _invited and returns
 * the task of _end, which stays open so that companions count as busy until a test completes it.
 * Some tests then log in under the invited guest's name to play the companion's part.
 */
namespace Server.Tests;

public sealed class CompanyTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 10);
    private readonly List<Invitation> _invited = [];
    private readonly TaskCompletionSource _end = new();

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Each_who_waits_alone_gets_a_companion_of_his_own()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var other = _server.LogIn("other");
        ann.Ask(Rpcs.MatchFairBattle, new() { PlayerActorIds = { 1, 2, 3, 4 } });
        // The rooms are gathered in the order in which they are opened, which is also the order
        // expected of the invitations after the fair match.
        List<string> rooms = [];
        _server.Look(world =>
        {
            var company = new Company(world, Invite);
            Wait(company, world);
            rooms.Add(world.Rooms.Open(RoomGameType.MPVE, ben.Identity.UserId).Id);
            Wait(company, world);

            // Who was asked to the fair match may still be on the way when nobody waits for it any more.
            world.Fair.Waiting.Clear();
            rooms.Add(world.Rooms.Open(RoomGameType.MPVE, ann.Identity.UserId).Id);
            Wait(company, world);
        });
        Assert.Equal([Invitation.FairMatch, .. rooms], _invited.Select(static one => one.Room));
        // Ann is served twice, first for the match and then for her room, but the second time by
        // another guest.
        Assert.Equal(3, _invited.DistinctBy(static one => one.Guest).Count());
    }

    [Fact]
    public void The_next_fair_match_brings_company_as_soon_as_the_first()
    {
        using var ann = _server.JoinGame("ann");
        Company? company = null;
        for (int match = 1; match <= 2; match++)
        {
            ann.Ask(Rpcs.MatchFairBattle, new() { PlayerActorIds = { 1, 2, 3, 4 } });
            _server.Look(world =>
            {
                // One company lives through both matches, so whatever it remembers of the first
                // must not delay the second.
                company ??= new Company(world, Invite);
                Wait(company, world);
                world.Fair.Waiting.Clear();
                // Lets the company look until it has nothing left to watch, which is the state in
                // which the second match finds it.
                while (company.HasToLook)
                    company.Look(new Call(world));
            });
            Assert.Equal(match, _invited.Count);
        }
    }

    /// <summary>
    /// A guest who leaves by himself is replaced, which makes two invitations; one who was kicked
    /// out is not, which leaves it at one.
    /// </summary>
    [Theory]
    [InlineData(false, 2), InlineData(true, 1)]
    public void Who_is_left_alone_gets_company_again_unless_it_was_sent_away(bool sentAway, int companions)
    {
        using var ann = _server.JoinGame("ann");
        string id = ann.Ask(Rpcs.CreateRoom, new() { LevelId = 307101 }).RoomId;
        Company company = null!;
        // The company is created within the call and kept in the variable, since the later looks
        // must come from the same one.
        _server.Look(world => Wait(company = new(world, Invite), world));
        using var guest = _server.JoinGame(_invited[0].Guest);
        guest.Ask(Rpcs.EnterRoom, new() { RoomId = id });
        // These looks happen while the guest is in the room, so the company sees him there before
        // he goes.
        _server.Look(world => Wait(company, world));
        if (sentAway)
            ann.Ask(Rpcs.MPVEKickOut, new() { UserId = guest.Identity.UserId });
        else
            guest.Ask(Rpcs.ExitRoom, new() { RoomId = id });
        _server.Look(world => Wait(company, world));
        Assert.Equal(companions, _invited.Count);
    }

    [Fact]
    public void Whoever_plays_outside_the_lobby_may_come_first_too()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        ann.Ask(Rpcs.CreateRoom, new() { LevelId = 307101 });
        // Ben is connected and making requests but sits in no room, so he might still join ann.
        ben.Ask(Rpcs.CheckPlayerFairBattleExist, new());
        // Ten looks, half the usual number, must not yet bring a companion while ben is about.
        _server.Look(world => Wait(new(world, Invite), world, looks: 10));
        Assert.Empty(_invited);
    }

    [Fact]
    public void A_companion_has_hearts_whenever_it_is_asked()
    {
        using var ann = _server.JoinGame("ann");
        string id = ann.Ask(Rpcs.CreateRoom, new() { LevelId = 307101 }).RoomId;
        _server.Look(world => Wait(new(world, Invite), world));
        string name = _invited[0].Guest;
        // Logging in once creates the companion's player, which Find needs below.
        _server.JoinGame(name).Dispose();
        _server.Look(world =>
        {
            var tired = world.Players.Find(name)!;
            // With the hearts saved as zero, entering the room succeeds only if the companion's
            // next login or its entry makes up for them.
            tired.Hearts.Points = 0;
            world.Players.Save(tired);
        });
        using var guest = _server.JoinGame(name);
        Assert.Equal(id, guest.Ask(Rpcs.EnterRoom, new() { RoomId = id }).RoomId);
    }

    [Fact]
    public void There_are_only_a_few_companions_at_a_time_and_not_all_for_one_address()
    {
        const int most = 4;
        _server.Look(world =>
        {
            List<string> rooms = [];
            for (int room = 0; room < 3 * most; room++)
            {
                var player = world.Players.Create($"player {room}");
                player.Address = room < 2 * most ? $"192.0.2.{room / most}" : null;
                world.Players.Save(player);
                rooms.Add(world.Rooms.Open(RoomGameType.MPVE, player.Id).Id);
            }

            var company = new Company(world, Invite);
            Wait(company, world);
            // These are rooms 0, 1, 4 and 8. Four companions is the limit, and the first address
            // gets two of them although four of its rooms wait.
            Assert.Equal([rooms[0], rooms[1], rooms[most], rooms[2 * most]], _invited.Select(static one => one.Room));
            // Frees the four busy companions at once. Later invitations get the same finished task
            // and never count as busy, so all twelve rooms are served.
            _end.SetResult();
            Wait(company, world);
            Assert.Equal(3 * most, _invited.DistinctBy(static one => one.Room).Count());
        });
    }

    [Fact]
    public void Nobody_else_can_be_a_companion()
    {
        using var stranger = _server.Connect();
        // The ticket is made for this very name, so the refusal is due to the companion's name and
        // not to a wrong ticket.
        string guest = $"{Invitation.Companion}10-1";
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, stranger.Refusal(Rpcs.ZorqLogin, new() { ZorqId = guest, Ext = _server.Ticket(guest) }));
    }

    [Fact]
    public void Companions_are_not_proposed_as_friends()
    {
        using var ann = _server.JoinGame("ann");
        ann.Ask(Rpcs.CreateRoom, new() { LevelId = 307101 });
        _server.Look(world => Wait(new(world, Invite), world));
        // Ben and the companion both get a name, so that being nameless can't be why one of them
        // is left out.
        foreach (var (guest, name) in ((string, string)[])[("ben", "Ben"), (_invited[0].Guest, "BrightPuddle")])
        {
            using var other = _server.LogIn(guest);
            other.Ask(Rpcs.UpdateNickName, new() { NickName = name });
        }

        Assert.Equal("Ben", Assert.Single(ann.Ask(Rpcs.GetRecommendUserList, new()).PlayerInfoList).NickName);
        // Searching for the name still finds the companion; just the proposals leave it out.
        Assert.Single(ann.Ask(Rpcs.GetRecommendUserList, new() { UserName = "Bright" }).PlayerInfoList);
    }

    private Task Invite(Invitation invitation)
    {
        _invited.Add(invitation);
        return _end.Task;
    }

    /// <summary>
    /// Twenty looks are enough for an invitation in these tests. The clock isn't moved, so it is
    /// the number of looks that counts.
    /// </summary>
    private static void Wait(Company company, World world, int looks = 20)
    {
        for (int look = 0; look < looks; look++)
            company.Look(new Call(world));
    }
}
