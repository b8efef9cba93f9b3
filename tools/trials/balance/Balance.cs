using System.Globalization;
using Protocol;

namespace Trials;

/// <summary>
/// Finds out who is how strong, by the computer's play.
///
/// "balance 10 5 21" tells for kinds of levels, or for levels by their ids, the least power that wins most battles, the one they
/// ask for, and what a team with that power keeps and how long it takes. "balance road" and "balance cloister" do so for the teams
/// that hold those.
///
/// "balance heroes" lets teams drawn at random fight each other and tells how often each hero wins; "balance campaign" lets them
/// fight the campaign's levels. A seed and a number of fights can follow.
/// </summary>
internal static class Balance
{
    private const int Battles = 7, Weakest = 1000, Strongest = 60_000, Near = 400;

    public static void Run(string[] args)
    {
        string content = Environment.GetEnvironmentVariable("CONTENT") ?? "artifacts/content";
        NLoadResource.Source = new TextFolder(content);
        NLoadResource.LoadAsync(_ => { }).Wait();
        Log.Write = static (_, _) => { };
        NGlobal.MGame.AutoAttack = true;
        var town = new Server.Rules(content);
        var growth = new Growth(town);

        switch (args.FirstOrDefault())
        {
            case "heroes":
                Table().Duels();
                break;
            case "campaign":
                Table().Levels([.. NGlobal.MapInfoList.ElementList.Where(static map => map.type == (int)LevelType.ELTypeOrdinary)], Record);
                break;
            case "road":
                Road();
                break;
            case "cloister":
                Cloister();
                break;
            default:
                Levels([.. args.Select(static arg => int.Parse(arg, CultureInfo.InvariantCulture))]);
                break;
        }

        HeroTable Table() => new(growth, seed: Number(1, 1), fights: Number(2, 2000));

        int Number(int at, int otherwise) => args.Length > at ? int.Parse(args[at], CultureInfo.InvariantCulture) : otherwise;

        // The heroes that everybody has.
        List<OwnedCardInfo> Team(double power) => growth.Team(power, 110001, 110002, 110003, 110004);

        void Levels(int[] wanted)
        {
            foreach (var map in NGlobal.MapInfoList.ElementList.Where(map => wanted.Contains(map.type) || wanted.Contains(map.ID)))
            {
                int needed = LeastPower(power => Fight(map, power).Count(static one => one.Won));
                var asked = Fight(map, map.Recommemd_fight_num);
                Console.WriteLine($"{map.ID} type {map.type,2} from level {map.rankLimit,2} asks for {map.Recommemd_fight_num,5}, is won with {needed,5}, "
                    + $"keeps {asked.Average(static one => one.Left),5:0%}, takes {asked.Average(static one => one.Launches):0} launches, "
                    + $"{asked.Average(static one => one.Minutes):0.0} minutes");
            }
        }

        int LeastPower(Func<int, int> wins)
        {
            int low = Weakest, high = Strongest;
            while (high - low > Near)
            {
                int middle = (low + high) / 2;
                if (wins(middle) > Battles / 2)
                    high = middle;
                else
                    low = middle;
            }

            return high;
        }

        List<Outcome> Fight(NMapInfo map, double power) => [.. Enumerable.Range(0, Battles).Select(seed => Trial.Fight(Record(map, Team(power)), 100 + seed))];

        LevelSceneData Record(NMapInfo map, List<OwnedCardInfo> team) => new()
        {
            levelid = map.ID,
            gameType = DemoBattles.TypeOf((LevelType)map.type),
            Rules = new(map.ID, (LevelType)map.type, PlayerTeam: (LevelType)map.type == LevelType.ELTYPE_DEMON ? 11 : 1, HaveShenShou: false),
            playerCardInfo = team,
        };

        // The road above the clouds, stop by stop, for players of some levels with the power that they have by then.
        void Road()
        {
            foreach (var (level, power) in new[] { (17, 35000), (18, 37000), (20, 41000) })
            {
                Console.Write($"level {level,2}, {power}:");
                for (int stop = 1; stop <= 9; stop++)
                {
                    var outcomes = Enumerable.Range(0, Battles).Select(seed => Trial.Fight(Stop(level, power, stop, new Random(seed * 31 + stop)), 100 + seed)).ToList();
                    Console.Write($"  {outcomes.Count(static one => one.Won)}/{Battles} {outcomes.Average(static one => one.Left),4:0%}");
                }

                Console.WriteLine();
            }

            LevelSceneData Stop(int level, int power, int stop, Random dice) => new()
            {
                levelid = NConstValue.GodRoadID, gameType = EGameType.EGT_GodRoad, playerCardInfo = Team(power),
                enemyPlayerCardInfo = [.. Server.RoadRequests.Holders(town, level, stop, dice).Select(foe => Server.HeroCards.Card(town, foe, 8, []))],
                Rules = new(NConstValue.GodRoadID, LevelType.ELTypeGodRoad, (int)PlayerTeamIndex.PlayerTeam_GodRoad, HaveShenShou: false),
            };
        }

        // The cloister, level by level, with the townsfolk who may hold each of them.
        void Cloister()
        {
            for (int rank = 1; rank <= Server.CloisterRequests.Ranks(town); rank++)
            {
                var holders = Enumerable.Range(0, Battles).Select(seed => Server.CloisterRequests.Holder(town, rank, new Random(seed * 31 + rank))).ToList();
                var teams = holders.ConvertAll(holder => Server.CloisterRequests.Team(town, holder).ToList());
                int least = LeastPower(power => teams.Count(team => Trial.Fight(Cell(power, team), 100 + teams.IndexOf(team)).Won));
                Console.WriteLine($"level {rank,2}: players of level {holders.Average(static holder => holder.Level),4:0.0} "
                    + $"with {teams.Average(static team => team.Sum(static card => card.FightNum)):0}, won with {least}");
            }

            LevelSceneData Cell(int power, List<OwnedCardInfo> team) => new()
            {
                levelid = NConstValue.CloisterID, gameType = EGameType.EGT_Cloister, playerCardInfo = Team(power), enemyPlayerCardInfo = team,
                Rules = new(NConstValue.CloisterID, LevelType.ELTypeCloister, (int)PlayerTeamIndex.PlayerTeam_Cloister, HaveShenShou: false),
            };
        }
    }
}
