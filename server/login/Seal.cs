using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>Makes the marks by which this server knows its players again. Nobody else can make them.</summary>
internal sealed class Seal(byte[] secret)
{
    /// <summary>Lets a guest log in.</summary>
    public string Ticket(string guest) => Mark("guest " + guest);

    /// <summary>Completes the name by which a companion signs in, so that nobody else can do so.</summary>
    public string Companion(string name) => Mark("companion " + name)[..32];

    /// <summary>Goes into the headers of an account's requests. Whoever names the account can have it, so it opens nothing.</summary>
    public string Badge(string account) => Mark("account " + account);

    /// <summary>Comes with every request of a player who has logged in.</summary>
    public string Token(long player, string login) => Mark($"player {player} {login}");

    public static bool Same(string mark, string shown) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(mark), Encoding.UTF8.GetBytes(shown));

    private string Mark(string text) => Convert.ToHexStringLower(HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes(text)));
}
