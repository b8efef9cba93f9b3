namespace Client.Features;

/// <summary>How the heroes of two, three or four players become one team of four.</summary>
public static class RoomTeam
{
    private static readonly (int Member, int Hero) Nobody = (-1, 0);

    private static readonly (int Member, int Hero)[][] Places =
    [
        [Nobody, Nobody, Nobody, Nobody],
        [(0, 0), Nobody, Nobody, Nobody],
        [(0, 0), (1, 0), (0, 1), (1, 1)],
        [(0, 0), (1, 0), (2, 0), (0, 1)],
        [(0, 0), (1, 0), (2, 0), (3, 0)],
    ];

    /// <summary>By turns. The owner of a room of three has every second one.</summary>
    private static readonly (int Member, int Hero)[] OfThree = [(0, 0), (1, 0), (0, 1), (2, 0)];

    /// <summary>Who stands in a place of the room, and with which hero; a member of -1 is nobody.</summary>
    public static (int Member, int Hero) Place(int members, int place) => Places[Math.Min(members, Places.Length - 1)][place];

    /// <summary>The team in the order of its turns.</summary>
    public static IReadOnlyList<(int Member, int Hero)> Fighters(int members) => members == 3 ? OfThree : Places[Math.Min(members, Places.Length - 1)];
}
