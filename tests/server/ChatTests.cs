namespace Server.Tests;

public sealed class ChatTests : IDisposable
{
    private const string World = "World:1";

    private readonly TestServer _server = new();

    [Fact]
    public void What_one_player_says_all_hear_also_those_who_come_later()
    {
        using var ann = Join("ann");
        using var bo = Join("bo");
        ann.Send(Envelope.Request(Rpcs.SendMsg.Name, ann.Identity, "", [Wire.Encode(Line(ann, World))]));

        var heard = Wire.Decode<Msg>(bo.Receive()!.Value.Parts[0]);
        Assert.Equal(($"1_{ann.Identity.UserId}", Line(ann, World).Msg.Content), (heard.UserId, heard.Content));
        Assert.Equal([heard], bo.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs);
    }

    [Fact]
    public void Nobody_speaks_for_others_or_in_rooms_that_are_not_there()
    {
        using var ann = Join("ann");
        using var bo = Join("bo");
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, bo.Refusal(Rpcs.SendMsg, Line(ann, World)));
        Assert.Equal((ErrorCode)9000, bo.Refusal(Rpcs.SendMsg, Line(bo, "Guild:1/7")));
        using var stranger = _server.Connect(Connection.Chat);
        Assert.False(stranger.Ask(Rpcs.LoginChat, new()).CanLogin);
        Assert.Equal(ErrorCode.DEVICE_TOKEN_NOT_CORRECT, stranger.Refusal(Rpcs.SendMsg, Line(ann, World)));
    }

    public void Dispose() => _server.Dispose();

    private static SendMsgRequest Line(TestClient speaker, string room) =>
        new() { Msg = new() { RoomId = room, Content = $$"""{"content":"hello","userId":"{{speaker.Identity.UserId}}"}""" } };

    private TestClient Join(string guest)
    {
        using var lobby = _server.LogIn(guest);
        var chat = _server.Connect(Connection.Chat);
        chat.Identity = lobby.Identity;
        Assert.True(chat.Ask(Rpcs.LoginChat, new()).CanLogin);
        return chat;
    }
}
