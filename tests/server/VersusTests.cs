/*
 * Tests duels between two players: opening a room, choosing heroes by turns, confirming the teams
 * and ending the fight. Players log in at the lobby and carry their identity over to a game
 * connection, where all room requests go. The order matters, since choices count only after the
 * owner has started the selection, and the room is gone once the owner reports the end.
 */
namespace Server.Tests;

public sealed class VersusTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 16);

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Two_opponents_choose_by_turns_and_fight_with_what_they_have_chosen()
    {
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben");
        using var cay = _server.JoinGame("cay");
        string room = ann.Ask(Rpcs.CreateMPVPRoom, new()).RoomId;
        Assert.Equal(ErrorCode.ROOM_NOT_EXIST, ben.Refusal(Rpcs.EnterMPVPRoom, new() { RoomId = "7" }));
        Assert.Equal(ann.Identity.UserId, ben.Ask(Rpcs.EnterMPVPRoom, new() { RoomId = room }).RoomOwner.UserId);
        // A room holds two, so the third player is turned away.
        Assert.Equal(ErrorCode.ROOM_SIZE_FULL, cay.Refusal(Rpcs.EnterMPVPRoom, new() { RoomId = room }));
        Assert.Equal(ErrorCode.ROOM_NOT_OWNER, ben.Refusal(Rpcs.StartMPVPSelectActor, new()));
        // Nobody may choose before the owner starts the selection.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, Choice(ann, 1));
        ann.Ask(Rpcs.StartMPVPSelectActor, new());

        // The owner has the first turn, so the guest's choice is refused although hero 5 is
        // accepted later.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, Choice(ben, 5));
        int[] owners = [1, 2, 3, 4], guests = [5, 6, 7, 8];
        foreach (var (own, other) in owners.Zip(guests))
        {
            // Choice returns the error code of the reply, so the default value, zero, means that
            // the hero was accepted.
            Assert.Equal(default, Choice(ann, own));
            Assert.Equal(default, Choice(ben, other));
        }

        // The guest never chose heroes 1 to 4, so the teams are refused. The room survives this,
        // and the right lists pass next.
        Assert.Equal(ErrorCode.MPVP_NOT_ENOUGH_CARDS, ann.Refusal(Rpcs.ReadyMPVP, new() { RoomOwnerCardIds = { owners }, RoomGuestCardIds = { owners } }));
        var teams = ann.Ask(Rpcs.ReadyMPVP, new() { RoomOwnerCardIds = { owners }, RoomGuestCardIds = { guests } });
        Assert.Equal(guests, teams.RoomGuestCards.Select(hero => hero.Id));
        // Every choice claimed a Blood of 1e9, so a value of at most 1e5 shows that the claim was
        // not taken over.
        Assert.All(teams.RoomGuestCards, hero => Assert.InRange(hero.Blood, 1, 1e5f));
        Assert.Equal(ErrorCode.ROOM_NOT_OWNER, ben.Refusal(Rpcs.MPVPLevelEnd, new() { LevelClear = false }));
        ann.Ask(Rpcs.MPVPLevelEnd, new() { LevelClear = true });
        // The owner's report closes the room for the guest as well.
        Assert.Equal(ErrorCode.ROOM_NOT_EXIST, ben.Refusal(Rpcs.SyncMPVPSec, new()));
    }

    [Fact]
    public void A_duel_takes_good_heroes()
    {
        using var beginners = new TestServer(startLevel: 10);
        using var lobby = beginners.LogIn("ann");
        using var ann = beginners.Connect(Connection.Game);
        ann.Identity = lobby.Identity;
        // Heroes of a player who starts at level 10 do not suffice, and this shows as early as the
        // creation of the room.
        Assert.Equal(ErrorCode.MPVP_NOT_ENOUGH_CARDS, ann.Refusal(Rpcs.CreateMPVPRoom, new()));
    }

    [Fact]
    public void Nobody_finds_a_duel_by_trying_numbers()
    {
        using var ann = _server.JoinGame("ann");
        using var stranger = _server.JoinGame("stranger");
        string room = ann.Ask(Rpcs.CreateMPVPRoom, new()).RoomId;
        // Refusal asserts nothing, so these replies are ignored; the attempts only have to add up.
        for (int number = 0; number < 50; number++)
            stranger.Refusal(Rpcs.EnterMPVPRoom, new() { RoomId = $"{number}" });
        // The right number now gets the same answer as a wrong one, so the reply does not give the
        // room away.
        Assert.Equal(ErrorCode.ROOM_NOT_EXIST, stranger.Refusal(Rpcs.EnterMPVPRoom, new() { RoomId = room }));
        // After a minute the same player may enter, so the block is temporary and the room has
        // been there all along.
        _server.Clock.Pass(TimeSpan.FromMinutes(1));
        stranger.Ask(Rpcs.EnterMPVPRoom, new() { RoomId = room });
    }

    /// <summary>Claims to be stronger than possible, which must not count.</summary>
    private static ErrorCode Choice(TestClient client, int hero) => client.Refusal(Rpcs.GamePush, new()
    {
        Data = new() { DataType = EGameDataType.EMPVPConfirmCard, Data = Convert.ToBase64String(Wire.Encode(new OwnedCardInfo { Id = hero, Blood = 1e9f })) },
    });
}
