namespace Server;

/// <summary>What a war leaves behind, once it is over.</summary>
internal static class WarSpoils
{
    public const int WonLetter = 300, LostLetter = 301, GradeLetter = 302;

    /// <summary>How many points of a war's score make one for the guild's grade, and what winning adds.</summary>
    private const int ScorePerPoint = 10, PointsForWinning = 100;

    public static void Share(Call call, WarCourse course)
    {
        var war = course.War;
        if (call.Guilds.Find(war.Sides[War.Own].Guild) is not { } guild)
            return;

        bool isWon = war.Winner == War.Own;
        int before = Grade(call.Rules, guild.War.Points);
        guild.War.LastScore = war.Sides[War.Own].Score;
        guild.War.Points += guild.War.LastScore / ScorePerPoint + (isWon ? PointsForWinning : 0);

        // Also whoever has left the guild since. Those whom the server plays have no record to write to.
        foreach (var fighter in war.Fighters.Where(static fighter => fighter.Score > 0))
        {
            if (call.World.Players.Find(fighter.Id) is not { } player)
                continue;

            call.Write(player, new Letter { Text = isWon ? WonLetter : LostLetter, Gifts = [.. OwnPart(call.Rules, fighter.Score, isWon)] });
            for (int grade = before + 1; grade <= Grade(call.Rules, guild.War.Points); grade++)
                call.Write(player, new Letter { Text = GradeLetter, Gifts = [.. Awards.Of(call.Rules.WarGrades.First(row => row.Number("STEP") == grade).Numbers("REWARDS"))] });
        }
    }

    /// <summary>The highest grade that a guild's points reach, or 0.</summary>
    public static int Grade(Rules rules, int points) => rules.WarGrades.Where(row => row.Number("NEED_SCORE") <= points).Max(row => (int?)row.Number("STEP")) ?? 0;

    /// <summary>A band reaches up to its score, the last one further.</summary>
    private static IEnumerable<Award> OwnPart(Rules rules, int score, bool isWon)
    {
        var band = rules.WarRewards.FirstOrDefault(row => score <= row.Number("NEED_SCORE")) ?? rules.WarRewards.Last();
        return Awards.Of(band.Numbers(isWon ? "GUILD_WIN_REWARDS" : "GUILD_LOSE_REWARDS"));
    }
}
