using System.Text.RegularExpressions;

namespace Server;

/// <summary>
/// The lines that the game writes for its players, such as invitations. They have colours and lead somewhere, so players only fill the gaps: with words of
/// their own they would lead others wherever they like.
/// </summary>
internal sealed partial class GameLines(ContentPack content)
{
    /// <summary>By this type a line is known that the game has written, and not a player.</summary>
    public const int Kind = 2;

    private static readonly string[] Keys =
        ["chat_BattleRoomInvitelink", "chat_guildWordInvitationLink", "chat_guildFrinedInvitationLink", "online_pvp_invite", "Wish_Box_25"];

    private readonly Regex[] _forms =
    [
        .. from language in (string[])["English", "Chinese"]
           from line in Table.Lines(content, language)
           let text = line.Split(',', 2)
           where Keys.Contains(text[0])
           select Form(text[1]),
    ];

    public bool Include(string line) => Array.Exists(_forms, form => form.IsMatch(line));

    /// <summary>A gap between brackets is a colour, and there are no brackets in any other.</summary>
    private static Regex Form(string text)
    {
        string form = Colour().Replace(Regex.Escape(text), @"\[[0-9A-Fa-f]{6}]");
        return new($"^{Gap().Replace(form, @"[^\[\]]*")}$", RegexOptions.NonBacktracking);
    }

    [GeneratedRegex(@"\\\[\\\{\d}]")]
    private static partial Regex Colour();

    [GeneratedRegex(@"\\\{\d}")]
    private static partial Regex Gap();
}
