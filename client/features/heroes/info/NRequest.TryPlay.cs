namespace Client.Net;

public static partial class NRequest
{
    /// <summary>Asks for the heroes of both sides with whom a player may try out a hero.</summary>
    public static void RequestTryPlay(int actorId, Callback<TryPlayResponse> callback) =>
        Send(Rpcs.TryPlay, new() { ActorId = actorId }, reply => callback(reply));
}
