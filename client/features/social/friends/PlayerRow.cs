namespace Client.Features;

/// <summary>What a list shows of another player.</summary>
/// <param name="Key">The name that the chat knows the player by.</param>
public sealed record PlayerRow(string Key, string Name, string Icon, string Frame, int Level)
{
    public string Line { get; init; } = "";

    /// <summary>The player is in the game now; null where the row doesn't tell.</summary>
    public bool? IsHere { get; init; }

    public PlayerRowButton? First { get; init; }
    public PlayerRowButton? Second { get; init; }

    /// <summary>A row that tells how strong the player is.</summary>
    public static PlayerRow Of(ContentMsg player) => new(player.Key, player.userName, player.icon, player.iconkuang, player.userLevel)
    {
        Line = NManagerLanguage.TextByKeyAndValue("friend_power", player.allFightingNum),
    };

    /// <summary>A row that tells when the player was last there.</summary>
    public static PlayerRow Friend(ContentMsg player) => Of(player) with
    {
        IsHere = player.lastLogoutTime <= 0,
        Line = player.lastLogoutTime <= 0 ? NManagerLanguage.TextByKeyAndValue("friend_here") : NManagerGame.GetCompetitionedTime((int)player.lastLogoutTime),
    };
}
