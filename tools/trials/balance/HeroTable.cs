using Protocol;

namespace Trials;

/// <summary>Lets teams drawn at random fight and tells what each hero is worth to them.</summary>
internal sealed class HeroTable(Growth growth, int seed, int fights)
{
    private const int TeamSize = 4;

    private readonly Random _dice = new(seed);
    private readonly Dictionary<int, (int Won, int Fought)> _counts = DemoBattles.Heroes.ToDictionary(static hero => hero, static _ => (0, 0));

    /// <summary>Teams against each other, all of whose heroes are equally grown.</summary>
    public void Duels()
    {
        const double least = 1.2, most = 6;
        Run(() =>
        {
            int[] own = Draw(), other = Draw();
            double grown = least + _dice.NextDouble() * (most - least);
            var outcome = Trial.Fight(Duel(own, other, grown), _dice.Next());

            // Who is on both sides has won and lost.
            Count(own.Except(other), outcome.Won);
            Count(other.Except(own), !outcome.Won);
            return outcome;
        });
    }

    /// <summary>Teams in some levels, a little weaker than those ask for, so that who is in them decides.</summary>
    public void Levels(IReadOnlyList<NMapInfo> levels)
    {
        const double share = 0.85;
        Run(() =>
        {
            int[] own = Draw();
            var level = levels[_dice.Next(levels.Count)];
            var outcome = Trial.Fight(LevelBalance.Record(level, growth.Team(level.Recommemd_fight_num * share, own)), _dice.Next());
            Count(own, outcome.Won);
            return outcome;
        });
    }

    private void Run(Func<Outcome> fight)
    {
        var outcomes = Enumerable.Range(0, fights).Select(_ => fight()).ToList();
        foreach (var (hero, (won, fought)) in _counts)
            Console.WriteLine($"{NGlobal.HeroInfoList[hero]!.ElementName,-14} wins {(double)won / fought,4:0%} of {fought}");
        Console.WriteLine($"Whoever begins wins {outcomes.Average(static one => one.Won ? 1 : 0):0%} of {fights}, "
            + $"with {outcomes.Average(static one => one.Launches):0.0} launches. The seed was {seed}.");
    }

    private void Count(IEnumerable<int> team, bool won)
    {
        foreach (int hero in team)
            _counts[hero] = (_counts[hero].Won + (won ? 1 : 0), _counts[hero].Fought + 1);
    }

    private int[] Draw()
    {
        int[] drawn = [.. DemoBattles.Heroes];
        _dice.Shuffle(drawn);
        return drawn[..TeamSize];
    }

    private LevelSceneData Duel(int[] own, int[] other, double grown) => new()
    {
        levelid = NConstValue.PVPLevelID, gameType = EGameType.EGT_PVPTest,
        playerCardInfo = [.. own.Select(hero => growth.Card(hero, grown))],
        enemyPlayerCardInfo = [.. other.Select(hero => growth.Card(hero, grown, user: 8))],
        Rules = new(NConstValue.PVPLevelID, LevelType.ELTypePVP, (int)PlayerTeamIndex.PlayerTeam_Pvp_Attack, HaveShenShou: false),
    };
}
