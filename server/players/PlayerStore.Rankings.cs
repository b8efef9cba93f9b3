/*
 * Ranks named players by columns that stand beside their state, and keeps the scores of draws in a
 * table of their own. Best and CountBetter share Column and settle ties by power, so a list and a
 * place in it agree. Save(Player) writes level and storey but not power, which Rank sets.
 */
namespace Server;

/// <summary>Who is first among all players.</summary>
internal sealed partial class PlayerStore
{
    /// <summary>
    /// Unreadable records are dropped after the limit is applied, so fewer than most may come back.
    /// </summary>
    public List<Player> Best(Merit merit, int most)
    {
        using var reader = Command($"select id, state from player where name != '' order by {Column(merit)} desc, power desc limit @most", [("@most", most)]).ExecuteReader();
        return ReadAll(reader);
    }

    /// <summary>
    /// Pairs compare by merit first: (10, 500) beats (10, 400), while an equal pair doesn't count.
    /// An unknown id compares with null, which gives 0.
    /// </summary>
    public int CountBetter(long player, Merit merit) => Convert.ToInt32(
        Ask($"select count(*) from player where name != '' and ({Column(merit)}, power) > (select {Column(merit)}, power from player where id = @id)", ("@id", player))[0]);

    public void Rank(long player, int power) => Run("update player set power = @power where id = @id", ("@id", player), ("@power", power));

    /// <summary>Keeps what a player has scored in a draw that began on a day.</summary>
    public void Score(int draw, long begun, long player, int score) =>
        Run("insert or replace into draw (event, begun, player, score) values (@event, @begun, @player, @score)",
            ("@event", draw), ("@begun", begun), ("@player", player), ("@score", score));

    public int CountBetter(int draw, long begun, int score) =>
        Convert.ToInt32(Ask("select count(*) from draw where event = @event and begun = @begun and score > @score", ("@event", draw), ("@begun", begun), ("@score", score))[0]);

    /// <summary>The best scores of a draw, the highest first.</summary>
    public List<(long Player, int Score)> Scores(int draw, long begun, int most)
    {
        using var reader = Command("select player, score from draw where event = @event and begun = @begun order by score desc limit @most",
            [("@event", draw), ("@begun", begun), ("@most", most)]).ExecuteReader();
        var scores = new List<(long, int)>();
        while (reader.Read())
            scores.Add((reader.GetInt64(0), reader.GetInt32(1)));
        return scores;
    }

    /// <summary>
    /// A column name can't be bound as a parameter, so just these fixed words enter the SQL.
    /// </summary>
    private static string Column(Merit merit) => merit switch
    {
        Merit.Level => "level",
        Merit.Storey => "storey",
        _ => "power",
    };
}
