namespace Client.Features;

/// <summary>The three teams that the player attacks or defends with, as the server writes them.</summary>
internal sealed class TrioLineup
{
    public const int Attack = 1;
    public const int Defence = 2;

    private const int Size = 3;

    public string[] Teams { get; } = ["", "", ""];
    public string[] Stances { get; } = ["", "", ""];
    public int[] ShenShou { get; } = new int[Size];

    public void Take(GetAPVPPlayerTeam teams)
    {
        (Teams[0], Teams[1], Teams[2]) = (teams.Team1PlayerCardIds, teams.Team2PlayerCardIds, teams.Team3PlayerCardIds);
        (Stances[0], Stances[1], Stances[2]) = (teams.PositionInfo1, teams.PositionInfo2, teams.PositionInfo3);
        (ShenShou[0], ShenShou[1], ShenShou[2]) = (teams.ShenShouId1, teams.ShenShouId2, teams.ShenShouId3);
    }

    /// <summary>Does nothing for a team beyond the third.</summary>
    public static void Set<T>(T[] values, int teamIndex, T value)
    {
        if (teamIndex is >= 1 and <= Size)
            values[teamIndex - 1] = value;
    }

    /// <summary>The team that a hero is in, from 1; 0 for none.</summary>
    public int TeamOf(int card) => Array.FindIndex(Teams, team => NDataTeamPackage.Parse(team).Contains(card)) + 1;

    /// <summary>The teams with one of them changed. Whom it takes from another is replaced there by somebody whom it has let go.</summary>
    public string[] With(int teamIndex, string heroes)
    {
        string[][] teams = [.. Teams.Select(Members)];
        string[] chosen = Members(heroes);
        var free = new Queue<string>(teams[teamIndex - 1].Except(chosen));
        for (int i = 0; i < Size; i++)
        {
            teams[i] = i == teamIndex - 1 ? chosen
                : [.. teams[i].Select(hero => !chosen.Contains(hero) ? hero : free.TryDequeue(out var other) ? other : null).OfType<string>()];
        }

        return [.. teams.Select(static team => string.Concat(team.Select(static hero => hero + ";")))];
    }

    private static string[] Members(string team) => team.Split(';', StringSplitOptions.RemoveEmptyEntries);
}
