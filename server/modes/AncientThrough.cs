/*
 * Keeps one record for each ancient level, shared by all players: the teams and the name of a
 * winner. Tell writes it after a win if the new teams are weaker than those kept, and Of reads it.
 * Until somebody has won, Of makes up a record from the townsfolk without storing it.
 */
using static Protocol.PlayerTeamIndex;

namespace Server;

/// <summary>Who has been through a level of the ancient dungeon with the weakest teams, for others to learn from.</summary>
internal static class AncientThrough
{
    public static AncientLeveThroughResponse Of(Call call, int level) =>
        call.World.Players.Shared(Name(level)) is { } kept ? Wire.Decode<AncientLeveThroughResponse>(kept) : Townsman(call, level);

    /// <summary>Keeps the teams of a player who has just won, if nobody has done it with less.</summary>
    public static void Tell(Call call, Row level)
    {
        var player = call.Player;
        var first = TeamRequests.Fighters(player, PlayerTeam_Ancient_team1);
        // A level with one battle leaves the second team empty, so it adds nothing to the power
        // that is compared.
        var second = level.Numbers("BATTLES").Length > 1 ? TeamRequests.Fighters(player, PlayerTeam_Ancient_team2) : [];
        var own = Record(call, player, first, second);
        // The first winner is kept without comparison. After that only less power replaces a
        // record: against 5000, a team of 4999 does and another of 5000 doesn't.
        if (call.World.Players.Shared(Name(level.Id)) is not { } kept || PowerOf(own) < PowerOf(Wire.Decode<AncientLeveThroughResponse>(kept)))
            call.World.Players.Share(Name(level.Id), Wire.Encode(own));
    }

    /// <summary>One of the strongest of the town was there first. Further down it was somebody stronger.</summary>
    private static AncientLeveThroughResponse Townsman(Call call, int level)
    {
        // The levels are sorted from the highest id down, so the last one meets place 1. With ids
        // 101, 102 and 103, level 101 meets place 3.
        int[] levels = [.. call.Rules.AncientLevels.Select(static row => row.Id).OrderDescending()];
        var one = call.Meet(Array.IndexOf(levels, level) + 1);
        bool twice = call.Rules.AncientLevels[level].Numbers("BATTLES").Length > 1;
        return Record(call, one, [.. one.Heroes.Take(TeamRequests.TeamSize)], twice ? [.. one.Heroes.Skip(TeamRequests.TeamSize).Take(TeamRequests.TeamSize)] : []);
    }

    private static AncientLeveThroughResponse Record(Call call, Player player, Hero[] first, Hero[] second) => new()
    {
        FirstCardInfo = Team(call, player, first),
        SecondCardInfo = Team(call, player, second),
        PlayerInfo = new() { UserId = player.Id, NickName = player.Name, Icon = player.Icon, Iconkuang = player.Frame, Level = player.Level },
    };

    /// <summary>
    /// The message has four numbered places instead of a list. Places without a hero keep a power
    /// of 0, which lets PowerOf add up all four.
    /// </summary>
    private static CardInfo Team(Call call, Player player, Hero[] heroes)
    {
        OwnedCardInfo[] cards = [.. heroes.Select(hero => call.Card(player, hero))];
        var team = new CardInfo();
        if (cards.Length > 0)
            (team.CompetitorActor1, team.FinghtNum1) = (Arena.Outline(cards[0]), (int)cards[0].FightNum);
        if (cards.Length > 1)
            (team.CompetitorActor2, team.FinghtNum2) = (Arena.Outline(cards[1]), (int)cards[1].FightNum);
        if (cards.Length > 2)
            (team.CompetitorActor3, team.FinghtNum3) = (Arena.Outline(cards[2]), (int)cards[2].FightNum);
        if (cards.Length > 3)
            (team.CompetitorActor4, team.FinghtNum4) = (Arena.Outline(cards[3]), (int)cards[3].FightNum);
        return team;
    }

    private static int PowerOf(AncientLeveThroughResponse record) => PowerOf(record.FirstCardInfo) + PowerOf(record.SecondCardInfo);

    private static int PowerOf(CardInfo team) => team.FinghtNum1 + team.FinghtNum2 + team.FinghtNum3 + team.FinghtNum4;

    /// <summary>
    /// Tell and Of find the same record only through this text. If it changes, records kept under
    /// the old one are no longer found.
    /// </summary>
    private static string Name(int level) => $"through ancient level {level}";
}
