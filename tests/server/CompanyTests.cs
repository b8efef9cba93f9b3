namespace Server.Tests;

public sealed class CompanyTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 10);
    private readonly List<Invitation> _invited = [];

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Each_who_waits_alone_gets_a_companion_of_his_own()
    {
        using var ann = Join("ann");
        using var ben = Join("ben");
        using var other = _server.LogIn("other");
        ann.Ask(Rpcs.MatchFairBattle, new() { PlayerActorIds = { 1, 2, 3, 4 } });
        List<string> rooms = [];
        _server.Look(world =>
        {
            var company = new Company(world, _invited.Add);
            Wait(company, world);
            rooms.Add(world.Rooms.Open(RoomGameType.MPVE, ben.Identity.UserId).Id);
            Wait(company, world);

            // Who was asked to the fair match may still be on the way when nobody waits for it any more.
            world.Fair.Waiting = null;
            rooms.Add(world.Rooms.Open(RoomGameType.MPVE, ann.Identity.UserId).Id);
            Wait(company, world);
        });
        Assert.Equal([Invitation.FairMatch, .. rooms], _invited.Select(static one => one.Room));
        Assert.Equal(3, _invited.DistinctBy(static one => one.Guest).Count());
    }

    [Theory]
    [InlineData(false, 2), InlineData(true, 1)]
    public void Who_is_left_alone_gets_company_again_unless_it_was_sent_away(bool sentAway, int companions)
    {
        using var ann = Join("ann");
        string id = ann.Ask(Rpcs.CreateRoom, new() { LevelId = 307101 }).RoomId;
        Company company = null!;
        _server.Look(world => Wait(company = new(world, _invited.Add), world));
        using var guest = Join(_invited[0].Guest);
        guest.Ask(Rpcs.EnterRoom, new() { RoomId = id });
        _server.Look(world => Wait(company, world));
        if (sentAway)
            ann.Ask(Rpcs.MPVEKickOut, new() { UserId = guest.Identity.UserId });
        else
            guest.Ask(Rpcs.ExitRoom, new() { RoomId = id });
        _server.Look(world => Wait(company, world));
        Assert.Equal(companions, _invited.Count);
    }

    [Fact]
    public void A_companion_has_hearts_whenever_it_is_asked()
    {
        using var ann = Join("ann");
        string id = ann.Ask(Rpcs.CreateRoom, new() { LevelId = 307101 }).RoomId;
        _server.Look(world => Wait(new(world, _invited.Add), world));
        string name = _invited[0].Guest;
        Join(name).Dispose();
        _server.Look(world =>
        {
            var tired = world.Players.Find(name)!;
            tired.Hearts.Points = 0;
            world.Players.Save(tired);
        });
        using var guest = Join(name);
        Assert.Equal(id, guest.Ask(Rpcs.EnterRoom, new() { RoomId = id }).RoomId);
    }

    [Fact]
    public void Companions_are_not_proposed_as_friends()
    {
        using var ann = Join("ann");
        foreach (var (guest, name) in ((string, string)[])[("ben", "Ben"), ($"{Invitation.Companion}10-1", "BrightPuddle")])
        {
            using var other = _server.LogIn(guest);
            other.Ask(Rpcs.UpdateNickName, new() { NickName = name });
        }

        Assert.Equal("Ben", Assert.Single(ann.Ask(Rpcs.GetRecommendUserList, new()).PlayerInfoList).NickName);
        Assert.Single(ann.Ask(Rpcs.GetRecommendUserList, new() { UserName = "Bright" }).PlayerInfoList);
    }

    private static void Wait(Company company, World world)
    {
        for (int look = 0; look < 20; look++)
            company.Look(new Call(world, ""));
    }

    private TestClient Join(string guest)
    {
        using var lobby = _server.LogIn(guest);
        var game = _server.Connect(Connection.Game);
        game.Identity = lobby.Identity;
        return game;
    }
}
