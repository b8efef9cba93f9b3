// Finds out from which player's level on a level of the game is won: "balance 10 5 21" for kinds of levels, or their ids.
// For each it tells the least power that wins most battles, beside the one it asks for and the one that players have there.

using System.Text.Json;
using Protocol;

const int Battles = 5, Weakest = 1, Strongest = 26;

string content = Environment.GetEnvironmentVariable("CONTENT") ?? "content";
NLoadResource.Source = new TextFolder(content);
NLoadResource.LoadAsync(_ => { }).Wait();
Log.Write = static (_, _) => { };
using var rules = JsonDocument.Parse(File.ReadAllText(Path.Combine(content, "server.json")), new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
var growth = rules.RootElement.GetProperty("growth");

int[] wanted = [.. args.Select(int.Parse)];
foreach (var map in NGlobal.MapInfoList.ElementList.Where(map => wanted.Contains(map.type) || wanted.Contains(map.ID)))
{
    int low = Weakest, high = Strongest;
    while (low < high)
    {
        int middle = (low + high) / 2;
        if (Wins(map, middle, out _) > Battles / 2)
            high = middle;
        else
            low = middle + 1;
    }

    // Levels that open one after the other say by their power who is meant.
    int there = map.rankLimit > 0 ? map.rankLimit : Enumerable.Range(Weakest, Strongest).First(level => level == Strongest || Power(level) >= map.Recommemd_fight_num);
    Wins(map, there, out double left);
    Console.WriteLine($"{map.ID} type {map.type} for level {there,2}: won from {low,2} on ({Power(low),5:0}), asks for {map.Recommemd_fight_num,5}, players have {Power(there),5:0} and keep {left,5:0%}  {map.Name}");
}

int Wins(NMapInfo map, int level, out double left)
{
    int won = 0;
    left = 0;
    for (int seed = 0; seed < Battles; seed++)
    {
        won += Trial.Fight(Record(map, level), 100 + seed, out double share) ? 1 : 0;
        left += share / Battles;
    }

    return won;
}

static LevelSceneData Empty(NMapInfo map) => new()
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
};

LevelSceneData Record(NMapInfo map, int level)
{
    var record = Empty(map);
    record.playerCardInfo = [.. Enumerable.Range(110001, 4).Select(hero => Card(hero, level))];
    return record;
}

double Power(int level) => Enumerable.Range(110001, 4).Sum(hero => Card(hero, level).FightNum);

// A hero as most players of a level have him.
OwnedCardInfo Card(int hero, int level)
{
    int quality = level switch { < 5 => 10, < 12 => 20, < 18 => 30, _ => 40 }, star = level switch { < 9 => 1, < 15 => 2, < 20 => 3, _ => 4 };
    double grown = (1 + Number(growth, "perLevel") * (level - 1)) * (1 + Number(growth, "perQuality") * (quality / 10 - 1)) * (1 + Number(growth, "perStar") * (star - 1));
    var born = rules.RootElement.GetProperty("heroes").GetProperty($"{hero}").GetProperty("strengths");
    float Of(string strength) => (float)(Number(born, strength) * grown);
    var card = new OwnedCardInfo
    {
        Id = hero, ActorId = hero, UserId = 7, Level = level, Star = star, Quality = quality, Speed = (float)Number(born, "speed"),
        Blood = Of("blood"), PhysicalAttack = Of("physicalAttack"), MagicAttack = Of("magicAttack"), PhysicalDefence = Of("physicalDefence"), MagicDefence = Of("magicDefence"),
        PhysicalCritical = Of("physicalCritical"), MagicCritical = Of("magicCritical"),
        Skill1Level = level, Skill2Level = level, Skill3Level = level, Skill4Level = level,
    };
    for (int mode = 0; mode < 3; mode++)
        card.OwnedCardInfoHpMp.Add(new OwnedCardInfoHpMp { Hp = 1, Mp = 0 });
    card.FightNum = (float)growth.GetProperty("power").EnumerateObject().Sum(weight => weight.Value.GetDouble() * (weight.Name == "speed" ? card.Speed : Of(weight.Name)));
    return card;
}

static double Number(JsonElement of, string name) => of.TryGetProperty(name, out var value) ? value.GetDouble() : 0;
