using System.Collections.Concurrent;

namespace Server;

/// <summary>Tells players by what their login has given them. The latest one counts: who plays on two devices has to sign in again on the first.</summary>
internal sealed class Logins(Seal seal, TimeProvider clock)
{
    /// <summary>So long earlier logins count as well: a game that signs in again may have asked for something just before.</summary>
    private static readonly TimeSpan Overlap = TimeSpan.FromSeconds(10);

    private readonly ConcurrentDictionary<long, (string Token, DateTimeOffset Since)> _latest = [];

    /// <param name="request">
    /// The token of the request. One that comes again, by another connection since its reply was late, is still the same login:
    /// the game knows only one of the replies, and not always the last.
    /// </param>
    /// <returns>What comes with each of the player's requests from now on.</returns>
    public string Begin(long player, string request)
    {
        string number = seal.Token(player, request), token = $"{number}.{seal.Token(player, number)}";
        _latest[player] = (token, clock.GetUtcNow());
        return token;
    }

    /// <summary>The player's latest login is this very request, which comes again, maybe late by a line that was cut.</summary>
    public bool IsLatest(long player, string request) => _latest.TryGetValue(player, out var latest) && latest.Token.StartsWith(seal.Token(player, request) + ".");

    /// <summary>A server that has started anew knows no latest login. Nobody has to sign in again for that.</summary>
    public bool IsGood(long player, string token) => _latest.TryGetValue(player, out var latest) && clock.GetUtcNow() - latest.Since >= Overlap
        ? Seal.Same(latest.Token, token)
        : token.Split('.') is [var number, var mark] && Seal.Same(seal.Token(player, number), mark);
}
