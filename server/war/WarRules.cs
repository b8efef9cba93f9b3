namespace Server;

/// <summary>The numbers of the guild war. Times are seconds.</summary>
internal sealed record WarRules
{
    /// <summary>Between the call to arms and the first march, and between a war's end and the next call.</summary>
    public required int Gathering { get; init; }
    public required int Rest { get; init; }

    public required int Length { get; init; }
    public required int WinScore { get; init; }

    /// <summary>How often forts bring their score.</summary>
    public required int GainEvery { get; init; }

    /// <summary>How long nobody can attack a fort that was just taken.</summary>
    public required int Protection { get; init; }

    /// <summary>How long a call for help is heard, and how soon one can call again.</summary>
    public required int Help { get; init; }

    public required int Fighters { get; init; }
    public required int Armies { get; init; }
    public required int ArmySize { get; init; }
    public required int ScoreForWinning { get; init; }
    public required int ScoreForLosing { get; init; }

    public static WarRules Read(Table numbers, int map)
    {
        return new WarRules
        {
            Gathering = Number("gather_seconds"),
            Rest = Number("rest_seconds"),
            Length = Number("war_seconds"),
            WinScore = Number($"guild_map_win_score_{map}"),
            GainEvery = Number("gain_seconds"),
            Protection = Number("protect_seconds"),
            Help = Number("help_seconds"),
            Fighters = Number("most_fighters"),
            Armies = Number("most_armies"),
            ArmySize = Number("most_heroes"),
            ScoreForWinning = Number("fight_success_gain_person_score"),
            ScoreForLosing = Number("fight_fail_gain_person_score"),
        };

        int Number(string key) => numbers.First(row => row["CONFIG_KEY"] == key).Number("CONFIG_VALUE");
    }
}
