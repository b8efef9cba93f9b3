using System.Collections.Concurrent;

namespace Server;

/// <summary>Tells players by what their login has given them. The latest one counts: who plays on two devices has to sign in again on the first.</summary>
internal sealed class Logins(Seal seal)
{
    private readonly ConcurrentDictionary<long, string> _latest = [];

    /// <returns>What comes with each of the player's requests from now on.</returns>
    public string Begin(long player)
    {
        string number = Guid.NewGuid().ToString("N");
        return _latest[player] = $"{number}.{seal.Token(player, number)}";
    }

    /// <summary>A server that has started anew knows no latest login. Nobody has to sign in again for that.</summary>
    public bool IsGood(long player, string token) => _latest.TryGetValue(player, out var latest)
        ? Seal.Same(latest, token)
        : token.Split('.') is [var number, var mark] && Seal.Same(seal.Token(player, number), mark);
}
