using System.Text.RegularExpressions;

namespace Server;

/// <summary>
/// The lines that the game writes for its players, such as invitations. They have colours and lead somewhere. The words that are tapped are the game's: with
/// their own, players would lead others wherever they like.
/// </summary>
internal sealed partial class GameLines(ContentPack content)
{
    /// <summary>By this type a line is known that the game has written, and not a player.</summary>
    public const int Kind = 2;

    private static readonly string[] Texts =
        ["chat_BattleRoomInvitelink", "chat_guildWordInvitationLink", "chat_guildFrinedInvitationLink", "online_pvp_invite", "Wish_Box_25"];

    private readonly HashSet<string> _links =
    [
        // The content may have got another language since, whose texts lie beside the others and the tables.
        .. from file in content.Names
           where file.StartsWith($"{ContentPack.Bundles}Text/", StringComparison.Ordinal)
           from line in content.ReadText(file).Split('\n')
           where Texts.Contains(line.Split(',')[0])
           select Link().Match(line).Groups[1].Value,
    ];

    public bool Include(string line)
    {
        var link = Link().Match(line);
        return link.Success && _links.Contains(link.Groups[1].Value) && !Colour().Replace(line.Remove(link.Index, link.Length), "").AsSpan().ContainsAny('[', ']');
    }

    [GeneratedRegex(@"\[url=[^\[\]]*]\[u]([^\[\]]*)\[/u]\[/url]")]
    private static partial Regex Link();

    [GeneratedRegex(@"\[([0-9A-Fa-f]{6}|-)]")]
    private static partial Regex Colour();
}
