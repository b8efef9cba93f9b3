/*
 * Checks how listeners of a system's events are kept, called and refused. The constructor declares
 * a single event, SystemCard's EventCardInfoChanged, and the tests add, trigger and remove
 * listeners for it. What they hear, or what the log reports, lands in _heard, where the number and
 * order of calls can be compared.
 */
namespace Client.Tests.Core;

public class EventSystemTests
{
    private readonly List<string> _heard = [];
    private readonly NEventSystem _events = new();

    public EventSystemTests()
    {
        _ = new Loop();
        _events.CreateSystemEvents("SystemCard", "EventCardInfoChanged");
    }

    [Fact]
    public void Listeners_hear_an_event_once_each_until_they_leave()
    {
        _events.AddListener("SystemCard", "EventCardInfoChanged", Hear);
        // Adding the same method twice must count once: a second entry would put two 7s into
        // _heard.
        _events.AddListener("SystemCard", "EventCardInfoChanged", Hear);
        _events.TriggerEvents("SystemCard", "EventCardInfoChanged", 7);
        _events.RemoveListener("SystemCard", "EventCardInfoChanged", Hear);
        _events.TriggerEvents("SystemCard", "EventCardInfoChanged", 8);
        Assert.Equal(["7"], _heard);
    }

    [Fact]
    public void Functions_of_scripts_get_their_object_first()
    {
        ScriptFunction function = arguments =>
        {
            _heard.Add(string.Join(',', arguments));
            return null;
        };
        // The second round shows that removal by the function alone, without "me", leaves it free
        // to be added again.
        for (int i = 0; i < 2; i++)
        {
            _events.AddListener("me", "SystemCard", "EventCardInfoChanged", function);
            _events.AddListener("me", "SystemCard", "EventCardInfoChanged", function);
            _events.TriggerEvents("SystemCard", "EventCardInfoChanged", i);
            _events.RemoveListener("SystemCard", "EventCardInfoChanged", function);
        }

        Assert.Equal(["me,0", "me,1"], _heard);
    }

    [Fact]
    public void What_was_never_declared_is_reported_and_does_nothing()
    {
        // The log is static, so it is put back before the assertion, which may throw.
        var log = Log.Write;
        Log.Write = (_, text) => _heard.Add(text);
        _events.TriggerEvents("SystemCard", "EventStuffChanged");
        // This forgets the constructor's declaration too, so the AddListener below is refused.
        _events.CleanEvents();
        _events.AddListener("SystemCard", "EventCardInfoChanged", Hear);
        Log.Write = log;
        Assert.Equal(
            [
                "Can't trigger inexisten eventName( EventStuffChanged ) in SystemEvents:SystemCard",
                "Can't register inexistent system events, systemName:SystemCard, eventName:EventCardInfoChanged",
            ],
            _heard);
    }

    private void Hear(object?[] param) => _heard.Add(string.Join(',', param));
}
