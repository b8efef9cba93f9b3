// Finds out how strong a team has to be for the game's levels: "balance 10 5 21" for kinds of levels, or their ids. "balance road"
// and "balance cloister" do so for the teams that hold those.
// For each it tells the least power that wins most battles, the one it asks for, and what a team with that power keeps and how long it takes.

using System.Globalization;
using System.Text.Json;
using Protocol;

// Seven is odd, so a series has no tie: 7 / 2 is 3, and four wins make most. The search stops when
// its bounds are at most 400 apart, so powers are found no closer than that.
const int Battles = 7, Weakest = 6000, Strongest = 60_000, Near = 400;

string content = Environment.GetEnvironmentVariable("CONTENT") ?? "content";
NLoadResource.Source = new TextFolder(content);
NLoadResource.LoadAsync(_ => { }).Wait();
Log.Write = static (_, _) => { };
NGlobal.MGame.AutoAttack = true;
using var rules = JsonDocument.Parse(File.ReadAllText(Path.Combine(content, "server.json")), new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
// This element reads from the document, as Born does, so the document has to stay open until the
// last team is made.
var growth = rules.RootElement.GetProperty("growth");

var town = new Server.Rules(content);

if (args is ["road", ..])
{
    Road();
    return;
}

if (args is ["cloister", ..])
{
    Cloister();
    return;
}

int[] wanted = [.. args.Select(static arg => int.Parse(arg, CultureInfo.InvariantCulture))];
// A number is taken as a type and as an id at once. Without arguments nothing matches and nothing
// is printed.
foreach (var map in NGlobal.MapInfoList.ElementList.Where(map => wanted.Contains(map.type) || wanted.Contains(map.ID)))
{
    int high = LeastPower(power => Wins(map, power, out _, out _));
    // Fights another series at the power the level asks for, since the search above drops its
    // shares and launches.
    Wins(map, map.Recommemd_fight_num, out double left, out double launches);
    Console.WriteLine($"{map.ID} type {map.type,2} from level {map.rankLimit,2} asks for {map.Recommemd_fight_num,5}, is won with {high,5}, keeps {left,5:0%}, takes {launches:0} launches");
}

// Halves the range between a power taken as too weak and one taken as enough, which works only if
// more power doesn't win less. The two ends aren't tried themselves: from 54,000 apart they come
// within 400 after eight series. If all of these are won the result is 6210, not 6000; if all are
// lost it is 60,000, untested.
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

// Returns the battles won out of seven; left and launches become means over all seven, lost ones
// included. The seeds 100 to 106 are the same for any power, so that two powers can be compared.
int Wins(NMapInfo map, double power, out double left, out double launches)
{
    int won = 0;
    left = launches = 0;
    for (int seed = 0; seed < Battles; seed++)
    {
        won += Trial.Fight(Record(map, power), 100 + seed, out double share, out int turns) ? 1 : 0;
        launches += (double)turns / Battles;
        left += share / Battles;
    }

    return won;
}

LevelSceneData Record(NMapInfo map, double power) => new()
{
    levelid = map.ID,
    gameType = (LevelType)map.type switch
    {
        LevelType.ELTypePractice => EGameType.EGT_Practice,
        LevelType.ELTYPE_DEMON => EGameType.EGT_DemonTower,
        LevelType.ELTypeBecome => EGameType.EGT_BeCome,
        >= LevelType.ELTypeAncientOrdinary and <= LevelType.ELTypeAncientNightmare => EGameType.EGT_Ancient_PVE,
        _ => EGameType.EGT_PVE,
    },
    Rules = new(map.ID, (LevelType)map.type, PlayerTeam: (LevelType)map.type == LevelType.ELTYPE_DEMON ? 11 : 1, HaveShenShou: false),
    playerCardInfo = Team(power),
};

// The heroes that everybody has, so much grown that they have this power together.
List<OwnedCardInfo> Team(double power)
{
    int[] heroes = [110001, 110002, 110003, 110004];
    // The factor from the power the four have at birth to the one wanted: 4000 at birth and 14,000
    // wanted make 3.5. It works because Power is a weighted sum of strengths, which Card
    // multiplies by this factor, except speed.
    double grown = power / heroes.Sum(hero => Power(hero));
    return [.. heroes.Select(hero => Card(hero, grown))];
}

// The road above the clouds, stop by stop, for players of some levels with the power that levels ask of them.
void Road()
{
    foreach (var (level, power) in new[] { (9, 14900), (12, 16500), (15, 19000), (18, 23700), (20, 26000) })
    {
        Console.Write($"level {level,2}, {power}:");
        for (int stop = 1; stop <= 9; stop++)
        {
            int won = 0;
            double kept = 0;
            for (int seed = 0; seed < Battles; seed++)
            {
                // 31 is more than the nine stops, so no two pairs of seed and stop share a number:
                // 0 and 9 give 9, 1 and 1 give 32.
                var foes = Server.RoadRequests.Holders(town, level, stop, new Random(seed * 31 + stop));
                LevelSceneData record = new()
                {
                    levelid = NConstValue.GodRoadID, gameType = EGameType.EGT_GodRoad, playerCardInfo = Team(power),
                    enemyPlayerCardInfo = [.. foes.Select(foe => Server.HeroCards.Card(town, foe, 8, []))],
                    Rules = new(NConstValue.GodRoadID, LevelType.ELTypeGodRoad, (int)PlayerTeamIndex.PlayerTeam_GodRoad, HaveShenShou: false),
                };
                won += Trial.Fight(record, 100 + seed, out double share, out _) ? 1 : 0;
                kept += share / Battles;
            }

            Console.Write($"  {won}/{Battles} {kept,4:0%}");
        }

        Console.WriteLine();
    }
}

// The cloister, level by level, with the townsfolk who may hold each of them.
void Cloister()
{
    for (int rank = 1; rank <= Server.CloisterRequests.Ranks(town); rank++)
    {
        var holders = Enumerable.Range(0, Battles).Select(seed => Server.CloisterRequests.Holder(town, rank, new Random(seed * 31 + rank))).ToList();
        // The lists are made once here, so that each power is tried against the same teams and
        // IndexOf, which compares lists by reference, finds the place from 0 to 6 that sets the
        // seed.
        var teams = holders.ConvertAll(holder => Server.CloisterRequests.Team(town, holder).ToList());
        int least = LeastPower(power => teams.Count(team => Trial.Fight(Cell(power, team), 100 + teams.IndexOf(team), out _, out _)));
        Console.WriteLine($"level {rank,2}: players of level {holders.Average(static holder => holder.Level),4:0.0} with {teams.Average(static team => team.Sum(static card => card.FightNum)):0}, won with {least}");
    }

    LevelSceneData Cell(int power, List<OwnedCardInfo> team) => new()
    {
        levelid = NConstValue.CloisterID, gameType = EGameType.EGT_Cloister, playerCardInfo = Team(power), enemyPlayerCardInfo = team,
        Rules = new(NConstValue.CloisterID, LevelType.ELTypeCloister, (int)PlayerTeamIndex.PlayerTeam_Cloister, HaveShenShou: false),
    };
}

double Power(int hero) => growth.GetProperty("power").EnumerateObject().Sum(weight => weight.Value.GetDouble() * Born(hero, weight.Name));

// The factor sets level and quality too: 2.5 gives level 12, as 12.5 is cut off, and quality 30;
// from 4 on the level stays at 20.
OwnedCardInfo Card(int hero, double grown)
{
    // Skills open with a hero's quality, which grows along.
    int level = Math.Clamp((int)(grown * 5), 1, 20), quality = grown switch { < 1.5 => 10, < 2.3 => 20, < 3.6 => 30, _ => 40 };
    var card = new OwnedCardInfo
    {
        Id = hero, ActorId = hero, UserId = 7, Level = level, Star = 2, Quality = quality, Speed = (float)Born(hero, "speed"),
        Blood = Of("blood"), PhysicalAttack = Of("physicalAttack"), MagicAttack = Of("magicAttack"), PhysicalDefence = Of("physicalDefence"), MagicDefence = Of("magicDefence"),
        PhysicalCritical = Of("physicalCritical"), MagicCritical = Of("magicCritical"),
        Skill1Level = level, Skill2Level = level, Skill3Level = level, Skill4Level = level,
    };
    for (int mode = 0; mode < 3; mode++)
        card.OwnedCardInfoHpMp.Add(new OwnedCardInfoHpMp { Hp = 1, Mp = 0 });
    return card;

    float Of(string strength) => (float)(Born(hero, strength) * grown);
}

// A strength missing from the hero's entry is 0, but a hero missing from the rules throws.
double Born(int hero, string strength) =>
    rules.RootElement.GetProperty("heroes").GetProperty($"{hero}").GetProperty("strengths").TryGetProperty(strength, out var value) ? value.GetDouble() : 0;
