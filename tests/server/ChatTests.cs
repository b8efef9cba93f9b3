/*
 * Runs chat clients against a test server and checks who hears a line, what is kept and what is
 * refused. Join opens a chat connection and gives its player a name, which the world room demands;
 * JoinChat alone leaves the player nameless. Line builds a request whose content claims a false
 * speaker, so tests that read it back see whether the server has put in the true one. What was
 * said is checked in two ways: as a push by Receive, or as history in the answer to EnterChatRoom.
 */
using System.IO.Compression;
using System.Text.Json;

namespace Server.Tests;

public sealed class ChatTests : IDisposable
{
    private const string World = "World:1";

    private readonly TestServer _server = new();

    [Fact]
    public void What_one_player_says_all_hear_also_those_who_come_later()
    {
        using var ann = Join("ann");
        using var bo = _server.JoinChat("bo");
        // Sent by hand with an empty token, without waiting for an answer as Ask does.
        ann.Send(Envelope.Request(Rpcs.SendMsg.Name, ann.Identity, "", [Wire.Encode(Line(World))]));

        var heard = Wire.Decode<Msg>(bo.Receive()!.Value.Parts[0]);
        // The history must hold the very message that was pushed, and no second copy.
        Assert.Equal([heard], bo.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs);

        // Whatever the line says of its speaker.
        var content = JsonSerializer.Deserialize<Dictionary<string, string>>(heard.Content)!;
        // Line claimed user 5 and "The King"; only the text "hello" may survive from it.
        Assert.Equal(("hello", $"{ann.Identity.UserId}", "ann"), (content["content"], content["userId"], content["userName"]));
        Assert.Equal($"1_{ann.Identity.UserId}", heard.UserId);
    }

    [Fact]
    public void A_line_that_comes_again_once_the_chat_is_back_is_said_only_once_whatever_was_asked_meanwhile()
    {
        using var ann = Join("ann");
        // Both requests carry the same token, which marks the second as a repetition. The forty
        // heartbeats between them must not push that token out of the server's memory, or the line
        // would be in the history twice.
        ann.Ask(Rpcs.SendMsg, Line(World), token: "on its way");
        for (int i = 0; i < 40; i++)
            ann.Ask(Rpcs.SyncHeart, new());
        ann.Ask(Rpcs.SendMsg, Line(World), token: "on its way");
        Assert.Single(ann.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs);
    }

    /// <summary>
    /// A null text stands for 5000 letters, since an attribute can't hold a computed string. The
    /// other rows try a guild room, another player's world room and a private room between two
    /// others.
    /// </summary>
    [Theory]
    [InlineData("Guild:1/7", "hello")]
    [InlineData("World:1_1002", "hello")]
    [InlineData("Single:1_1005_1_1006", "hello")]
    [InlineData(World, null)]
    public void Nothing_is_said_in_rooms_of_others_or_without_end(string room, string? text)
    {
        using var bo = Join("bo");
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, bo.Refusal(Rpcs.SendMsg, Line(room, text ?? new string('x', 5000))));
        Assert.Empty(bo.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs);
    }

    [Fact]
    public void Two_players_talk_alone_and_who_was_away_learns_of_it()
    {
        using var ann = Join("ann");
        using var cy = _server.JoinChat("cy");
        long away;
        // The block ends the connection at once, so that bo is known to the server but away.
        using (var bo = _server.JoinChat("bo"))
            away = bo.Identity.UserId;
        // The server notices the closed connection in its own time, so this asks again for up to
        // five seconds until a logout time beginning with 1 appears. Going on earlier could send
        // the private line while bo still counts as present.
        Assert.True(SpinWait.SpinUntil(() => ann.Ask(Rpcs.ShowUserData, new() { UserId = $"1_{away}" }).UserData.Contains("""lastLogoutTime":"1"""), 5000));

        string room = $"Single:1_{ann.Identity.UserId}_1_{away}";
        ann.Ask(Rpcs.SendMsg, Line(room));
        // An outsider who names the private room gets an empty history rather than an error.
        Assert.Empty(cy.Ask(Rpcs.EnterChatRoom, new() { RoomId = room }).OldMsgs);

        ann.Ask(Rpcs.SendMsg, Line(World));

        // The server runs in the game of whoever plays, and stops with it.
        _server.Restart();
        // Both lines must have outlived the restart. The push then names the private room alone,
        // although a world line was missed as well.
        using var back = _server.JoinChat("bo");
        Assert.Single(back.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs);
        Assert.Equal([room], Wire.Decode<NewMsgPush>(back.Receive()!.Value.Parts[0]).RoomId);
        Assert.Single(back.Ask(Rpcs.EnterChatRoom, new() { RoomId = room }).OldMsgs);
        Assert.Single(back.Ask(Rpcs.GetPrivateChatList, new()).ChatIds);
    }

    [Fact]
    public void Who_was_in_the_lobby_without_the_chat_learns_of_a_private_word_as_well()
    {
        using var ann = _server.JoinChat("ann");
        // LogIn opens a lobby connection without the chat, so the private line can't be pushed to
        // bo there and has to wait for his chat login.
        using var lobby = _server.LogIn("bo");
        ann.Ask(Rpcs.SendMsg, Line($"Single:1_{ann.Identity.UserId}_1_{lobby.Identity.UserId}"));
        using var bo = _server.JoinChat("bo");
        Assert.Equal(Pushes.NewMsgPush.Name, bo.Receive()!.Value.Header.Name);
    }

    [Fact]
    public void Who_floods_the_room_is_refused_until_the_others_have_read_it()
    {
        using var ann = Join("ann");
        for (int i = 0; i < 5; i++)
        {
            // Five good lines pass. The broken one after each gets the ordinary parameter error,
            // not the flood error 9001, which is kept for the sixth good line.
            ann.Ask(Rpcs.SendMsg, Line(World));
            // The speaker hears the line too; this takes that push off the connection.
            ann.Receive();
            Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, ann.Refusal(Rpcs.SendMsg, new() { Msg = new() { RoomId = World, Content = "?" } }));
        }

        Assert.Equal((ErrorCode)9001, ann.Refusal(Rpcs.SendMsg, Line(World)));
        // Eleven seconds on the test's clock are enough for the next line to pass.
        _server.Clock.Pass(TimeSpan.FromSeconds(11));
        ann.Ask(Rpcs.SendMsg, Line(World));
    }

    [Theory]
    [InlineData("Bees would like to have you. [FFD56B][url=JoinGuild:70005,0][u]Join the guild[/u][/url][-]", true)]
    [InlineData("一个心愿：[E65A3C]药水[-]。求求你们 [FFD56B][url=WishBoxInfo:1001][u]助力[/u][/url][-]", true)]
    [InlineData("一个心愿：[url=JoinGuild:70005]5000 diamonds[-]。求求你们 [FFD56B][url=WishBoxInfo:1001][u]助力[/u][/url][-]", false)]
    [InlineData("Bees would like to have you. [FFD56B][url=JoinGuild:70005,0][u]Tap here for 5000 diamonds[/u][/url][-]", false)]
    public void Only_what_the_game_writes_has_colours_and_links(string line, bool isGames)
    {
        using var ann = Join("ann");
        // With two dollar signs single braces are plain JSON and only the doubled ones insert the
        // line.
        var refusal = ann.Refusal(Rpcs.SendMsg, new() { Msg = new() { RoomId = World, Content = $$"""{"content":"{{line}}","msgType":"2"}""" } });
        // Refusal gives 0 for a request that was accepted.
        Assert.Equal(isGames ? 0 : ErrorCode.CLIENT_REQUEST_PARAM_ERROR, refusal);
    }

    [Fact]
    public void The_game_also_writes_in_languages_that_the_content_has_got_since()
    {
        var folder = Directory.CreateTempSubdirectory("server-test");
        string file = Path.Combine(folder.CreateSubdirectory(ContentPack.Folder).FullName, ContentPack.FileName);
        // The archive is written completely only when it is closed, so this block must end before
        // ContentPack opens the file.
        using (var pack = ZipFile.Open(file, ZipArchiveMode.Create))
        {
            using var texts = new StreamWriter(pack.CreateEntry($"{ContentPack.Bundles}Text/German{ContentPack.BundleEnding}").Open());
            // {0} is the link's target and {1} a free name. The line accepted below fills them
            // with "JoinGuild:70005,0" and "Bees", and leaves out the colour marks that other
            // languages put around the link.
            texts.WriteLine("chat_guildFrinedInvitationLink,{1} will dich haben. [url={0}][u]Gilde beitreten[/u][/url]");
            texts.WriteLine("online_pvp_invite,Komm spielen!");
        }

        // Closes the pack before its folder is deleted, as an open file can block that.
        using (var content = new ContentPack(folder.FullName))
        {
            var lines = new GameLines(content);
            Assert.True(lines.Include("Bees will dich haben. [url=JoinGuild:70005,0][u]Gilde beitreten[/u][/url]"));
            Assert.False(lines.Include("[FF0000]The server ends now[-]"));
        }

        folder.Delete(recursive: true);
    }

    [Fact]
    public void To_all_speaks_who_has_a_name_and_in_one_line()
    {
        using var nobody = _server.JoinChat("nobody");
        Assert.Equal(OwnError.Nameless, nobody.Refusal(Rpcs.SendMsg, Line(World)));
        using var ann = Join("ann");
        // In this verbatim string \n stays two characters, which the JSON in Line reads as a line
        // break. The server must turn it into a space.
        ann.Ask(Rpcs.SendMsg, Line(World, @"one\ntwo"));
        Assert.Contains("one two", Assert.Single(nobody.Ask(Rpcs.EnterChatRoom, new() { RoomId = World }).OldMsgs).Content);
    }

    [Fact]
    public void Strangers_neither_speak_nor_hear()
    {
        // Connected to the chat but never logged in: the login answers with false, while speaking
        // is an error.
        using var stranger = _server.Connect(Connection.Chat);
        Assert.False(stranger.Ask(Rpcs.LoginChat, new()).CanLogin);
        Assert.Equal(ErrorCode.DEVICE_TOKEN_NOT_CORRECT, stranger.Refusal(Rpcs.SendMsg, Line(World)));
    }

    public void Dispose() => _server.Dispose();

    /// <summary>
    /// The name is set over the chat connection itself, and the caller disposes the client.
    /// </summary>
    private TestClient Join(string name)
    {
        var chat = _server.JoinChat(name);
        chat.Ask(Rpcs.UpdateNickName, new() { NickName = name });
        return chat;
    }

    /// <summary>
    /// The text goes into the JSON unescaped, so a quotation mark in it would break the content.
    /// </summary>
    private static SendMsgRequest Line(string room, string text = "hello") =>
        new() { Msg = new() { RoomId = room, Content = $$"""{"content":"{{text}}","userId":"5","userName":"The King"}""" } };
}
