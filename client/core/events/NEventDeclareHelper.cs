namespace Client.Core;

public static class NEventDeclareHelper
{
    /// <summary>Declares the events that parts of the game tell each other.</summary>
    public static void DeclareEvents()
    {
        var events = NGlobal.MEventSystem;
        events.CreateSystemEvents("SystemLobby", "EventBackToHomePage");
        events.CreateSystemEvents("SystemRune", "EventRunePut", "EventRuneCover");
        events.CreateSystemEvents("SystemCard", "EventCardInfoChanged");
        events.CreateSystemEvents("SystemStuff", "EventStuffChanged");
    }
}
