/*
 * Tries the lobby with replies that hold just the required fields, and with events that are empty
 * or unknown. OpenAll walks through the panels and notes the first fault of each page, and the
 * guild test compares such a walk against the usual server with one against a peer that answers by
 * Least. The other two tests put their event data straight into the activity package and then look
 * at the nodes of the lobby.
 */
using Client.Tests.Net;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Client.Tests.Lua;

/// <summary>A server may leave out all that isn't required: what it has none of, and what it doesn't know.</summary>
public sealed class SparseServerTests : ScriptedLobby
{
    [Fact]
    public void Pages_that_open_for_a_member_of_a_guild_also_open_when_the_server_has_nothing_to_show()
    {
        // Joining is nested in the callback because it needs an Id from the list that was just
        // shown.
        Home.Do(done => NToLuaInterface.RequestShowGuild((guilds, _) => NToLuaInterface.RequestJoinGuild(guilds[0].Id, _ => done())));
        Home.Do(done => NToLuaInterface.RequestGuildPage(() => done()));
        var usual = OpenAll();

        // The addresses are changed before the connections are closed, so that what connects
        // afterwards reaches the peer.
        var peer = Home.Line.Peer;
        peer.Answer = static (request, _) => Envelope.Reply(request, 0, Least(Rpcs.Named(request.Name)!.Reply));
        NGameConfig.HostAndPort = $"127.0.0.1:{peer.Port}";
        Home.Line.Net.InitNetGame("127.0.0.1", peer.Port);
        Home.Line.Net.CloseAll();
        // Compared by page and not by text: a page that already failed with the usual server isn't
        // held against the sparse one.
        Assert.Empty(OpenAll().ExceptBy(usual.Keys, static fault => fault.Key));
    }

    [Fact]
    public void An_event_without_steps_leaves_the_lobbys_buttons_in_their_places()
    {
        NGlobal.MGame.ActivityPackage.SetSyncEvents(new() { PurchaseGetHero = new() });
        Home.Line.Pass(0.5);
        var buttons = Lobby.Node.Descendant("always")!.Children.Where(static button => button.ActiveSelf).Select(static button => button.LocalPosition).ToList();
        // Buttons lying on top of each other would share a position and give, say, (4, 3).
        Assert.Equal((4, 4), (buttons.Count, buttons.Distinct().Count()));
    }

    [Fact]
    public void An_event_that_no_table_knows_leaves_the_others_on_their_page()
    {
        const int unknown = 777777;
        NGlobal.MGame.ActivityPackage.SetData(new List<PlayerEvent> { new() { Id = 1, EventId = unknown, Type = (int)PlayerEventType.Plain, IsVisible = true } });
        Lobby.ReplaceView("UIAllActivityPanel");
        Home.Line.Until(() => Lobby.Node.Descendant("UIAllActivityPanel")?.Descendant("event1") is { ActiveInHierarchy: true });
    }

    /// <returns>What went wrong, by the page. Some can't be opened without what other pages hand over.</returns>
    private Dictionary<string, string> OpenAll()
    {
        Dictionary<string, string> faults = [];
        // The log callback below captures this variable, so an error is booked on the page that is
        // being opened at that moment.
        string page = "";
        Log.Write = (kind, text) => _ = kind == LogLevel.Error && !text.StartsWith("Can't trigger", StringComparison.Ordinal) && faults.TryAdd(page, text);
        foreach (var panel in LobbyPanels.All.Where(static panel => panel is { IsResult: false, AtStart: false } && Templates.Exist(panel.Address)))
        {
            page = panel.Name;
            try
            {
                Lobby.ReplaceView(page);
                Home.Line.Live(() => !Lobby.IsWaitting());
                Home.Line.Pass(0.1);
            }
            catch (Exception fault) when (fault is not Xunit.Sdk.XunitException)
            {
                // Failed assertions aren't caught and end the test. TryAdd keeps an error that was
                // logged earlier for the same page.
                faults.TryAdd(page, fault.Message);
            }

            // Also reached after a fault, so that the next page starts from the home page again.
            Lobby.ReturnHomePage();
        }

        return faults;
    }

    private static IMessage Least(MessageDescriptor type)
    {
        var message = type.Parser.ParseFrom(ByteString.Empty);
        // Writing a field's own default back marks it as present, which a required field must be.
        // Required messages are built in the same way, so the recursion ends as long as no type
        // requires itself.
        foreach (var field in type.Fields.InFieldNumberOrder().Where(static field => field.IsRequired))
            field.Accessor.SetValue(message, field.FieldType == FieldType.Message ? Least(field.MessageType) : field.Accessor.GetValue(message));
        return message;
    }
}
