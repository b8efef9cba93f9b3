using Protocol;
using Server;

namespace Trials;

/// <summary>Tells how strong those are who hold the road above the clouds and the cloister.</summary>
internal sealed class HolderBalance(Growth growth, Rules town)
{
    private const int Stops = 9;

    /// <summary>Players of some levels, with the power that they have by then.</summary>
    private static readonly (int Level, int Power)[] Travellers = [(17, 76000), (18, 88000), (20, 105000)];

    /// <summary>The road, stop by stop: how many battles such players win, and what they keep.</summary>
    public void Road()
    {
        foreach (var (level, power) in Travellers)
        {
            Console.Write($"level {level,2}, {power}:");
            for (int stop = 1; stop <= Stops; stop++)
            {
                var outcomes = Challenge.Fight(seed => Stop(level, power, stop, Dice(seed, stop)));
                Console.Write($"  {outcomes.Count(static one => one.Won)}/{Challenge.Battles} {outcomes.Average(static one => one.Left),4:0%}");
            }

            Console.WriteLine();
        }
    }

    /// <summary>The cloister, level by level, with the townsfolk who may hold each of them.</summary>
    public void Cloister()
    {
        for (int rank = 1; rank <= CloisterRequests.Ranks(town); rank++)
        {
            var holders = Enumerable.Range(0, Challenge.Battles).Select(seed => CloisterRequests.Holder(town, rank, Dice(seed, rank))).ToList();
            var teams = holders.ConvertAll(holder => CloisterRequests.Team(town, holder).ToList());
            int least = Challenge.LeastPower(power => Challenge.Fight(seed => Cell(power, teams[seed])));
            Console.WriteLine($"level {rank,2}: players of level {holders.Average(static holder => holder.Level),4:0.0} "
                + $"with {teams.Average(static team => team.Sum(static card => card.FightNum)):0}, won with {least}");
        }
    }

    private static Random Dice(int seed, int place) => new(seed * 31 + place);

    private LevelSceneData Stop(int level, int power, int stop, Random dice) => new()
    {
        levelid = NConstValue.GodRoadID, gameType = EGameType.EGT_GodRoad, playerCardInfo = growth.UsualTeam(power),
        enemyPlayerCardInfo = [.. RoadRequests.Holders(town, level, stop, dice).Select(foe => HeroCards.Card(town, foe, 8, []))],
        Rules = new(NConstValue.GodRoadID, LevelType.ELTypeGodRoad, (int)PlayerTeamIndex.PlayerTeam_GodRoad, HaveShenShou: false),
    };

    private LevelSceneData Cell(int power, List<OwnedCardInfo> team) => new()
    {
        levelid = NConstValue.CloisterID, gameType = EGameType.EGT_Cloister, playerCardInfo = growth.UsualTeam(power), enemyPlayerCardInfo = team,
        Rules = new(NConstValue.CloisterID, LevelType.ELTypeCloister, (int)PlayerTeamIndex.PlayerTeam_Cloister, HaveShenShou: false),
    };
}
