using System.Text.Json;

namespace Server.Tests;

public sealed class ChatTests : IDisposable
{
    private const string World = "World:1";

    private readonly TestServer _server = new();

    [Fact]
    public void What_one_player_says_all_hear_also_those_who_come_later()
    {
        using var ann = _server.JoinChat("ann");
        using var bo = _server.JoinChat("bo");
        ann.Send(Envelope.Request(Rpcs.SendMsg.Name, ann.Identity, "", [Wire.Encode(Line(World))]));

        var heard = Wire.Decode<Msg>(bo.Receive()!.Value.Parts[0]);
        Assert.Equal([heard], bo.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs);

        // Whatever the line says of its speaker.
        var content = JsonSerializer.Deserialize<Dictionary<string, string>>(heard.Content)!;
        Assert.Equal(("hello", $"{ann.Identity.UserId}", ""), (content["content"], content["userId"], content["userName"]));
        Assert.Equal($"1_{ann.Identity.UserId}", heard.UserId);
    }

    [Theory]
    [InlineData("Guild:1/7", "hello", 9000)]
    [InlineData("World:1_1002", "hello", 9000)]
    [InlineData(World, null, (int)ErrorCode.CLIENT_REQUEST_PARAM_ERROR)]
    public void Nothing_is_said_in_rooms_that_are_not_there_or_without_end(string room, string? text, int refusal)
    {
        using var bo = _server.JoinChat("bo");
        Assert.Equal((ErrorCode)refusal, bo.Refusal(Rpcs.SendMsg, Line(room, text ?? new string('x', 5000))));
        Assert.Empty(bo.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs);
    }

    [Fact]
    public void Strangers_neither_speak_nor_hear()
    {
        using var stranger = _server.Connect(Connection.Chat);
        Assert.False(stranger.Ask(Rpcs.LoginChat, new()).CanLogin);
        Assert.Equal(ErrorCode.DEVICE_TOKEN_NOT_CORRECT, stranger.Refusal(Rpcs.SendMsg, Line(World)));
    }

    public void Dispose() => _server.Dispose();

    private static SendMsgRequest Line(string room, string text = "hello") =>
        new() { Msg = new() { RoomId = room, Content = $$"""{"content":"{{text}}","userId":"5","userName":"The King"}""" } };
}
