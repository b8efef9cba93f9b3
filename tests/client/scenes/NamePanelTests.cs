/*
 * Plays the name panel against a server that refuses each name as taken, and watches whether the
 * field then changes without the player. The random names are loaded first, then the panel is
 * opened, and confirm is pressed four times, each press waiting for its own answer.
 */
using Client.Tests.Net;

namespace Client.Tests;

public sealed class NamePanelTests : IDisposable
{
    private readonly Line _line = new();

    public void Dispose() => _line.Dispose();

    [Theory]
    [InlineData("", true)]
    [InlineData("Ann", false)]
    public void A_taken_name_makes_way_for_another_unless_the_player_has_thought_of_it(string typed, bool changes)
    {
        int asked = 0;
        // Counts the requests and refuses each one, so that a press of confirm can be matched with
        // its answer.
        _line.Peer.Answer = (request, _) =>
        {
            asked++;
            return Envelope.Reply(request, 0, new UpdateNickNameResponse { ErrorCode = UpdateNickNameErrorCode.UpdateNickName_IS_REPEAT });
        };
        var pieces = NGlobal.MLanguage.LoadRandomName();
        _line.Until(() => pieces.IsCompleted);
        var panel = Templates.Create("UI/Login/UIInputName", _line.Container.Node)!;
        panel.SetActive(true);
        _line.Pass(0.1);
        var input = panel.Descendant("m_input")!;
        var field = input.Get<Input>()!;
        if (typed.Length > 0)
        {
            field.Value = typed;
            // Setting the value only fills the field; this call reports it as the player's own
            // input.
            input.Get<NEventInputName>()!.Input();
        }

        // Chance may propose the same name once more.
        var names = new HashSet<string> { field.Value };
        for (int i = 1; i <= 4; i++)
        {
            panel.Descendant("confirm")!.Send("OnClick");
            // The count shows that request i has arrived, and the end of waiting that its answer
            // is dealt with. Only then is the field worth reading.
            _line.Until(() => asked == i && !_line.Container.IsWaitting());
            names.Add(field.Value);
        }

        Assert.Equal(changes, names.Count > 1);
    }
}
