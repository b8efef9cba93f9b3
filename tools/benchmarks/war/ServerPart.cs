/*
 * Times how long WarCourse needs to decide an hour of a war on a grid of forts. Decide builds a
 * fresh war, map and dice from a seed and runs it to the end of the hour. Run calls it twice and
 * times only the second, so that compiling and first use don't count.
 */
using System.Diagnostics;
using Server;

namespace Benchmark;

/// <summary>What the server has to do for a war.</summary>
internal static class ServerPart
{
    private const int Columns = 6, Rows = 10;
    private const int Fighters = 200;
    private const int Hour = 3_600_000;
    private const double Limit = 1000;

    public static bool Run()
    {
        Decide(seed: 1);
        var watch = Stopwatch.StartNew();
        var war = Decide(seed: 2);
        double time = watch.Elapsed.TotalMilliseconds;
        Console.WriteLine($"An hour of {war.Forts.Count} forts and {Fighters} fighters: {time:0} of {Limit} ms, "
            + $"{war.LastEvent} events, {war.Sides[0].Score} to {war.Sides[1].Score}");
        return time < Limit;
    }

    private static War Decide(int seed)
    {
        var dice = new Random(seed);
        var rules = new WarRules
        {
            Gathering = 0, Rest = 0, Length = 3600, WinScore = int.MaxValue, GainEvery = 10, Protection = 30, Help = 60,
            Fighters = Fighters, Armies = 3, ArmySize = 4, ScoreForWinning = 20, ScoreForLosing = 5,
        };
        var map = Map();
        // Ends 1 ms after the hour that is decided, and WinScore is out of reach, so the full hour
        // is played.
        var war = new War { Ends = Hour + 1, NextGain = 10_000, Sides = [new() { Guild = 1, Zone = 1 }, new() { Guild = 2, Zone = 2 }] };
        // A home gets its index in Homes as its side, other forts get -1.
        war.Forts.AddRange(map.Forts.Select(place => new Fort { Id = place.Id, Side = Array.IndexOf(map.Homes, place.Id) }));
        for (int id = 1; id <= Fighters; id++)
        {
            // Odd and even numbers split the fighters 100 to 100, each starting at the side's
            // home. Random first moves within 10 seconds spread their actions.
            war.Fighters.Add(new Fighter
            {
                Id = id, Side = id % 2, IsVillager = true, Pace = 4, Recovery = 60, Place = map.Homes[id % 2], Next = dice.Next(10_000),
                Armies = [.. Enumerable.Range(1, 3).Select(number => new Army { Number = number, Whole = 1000, Strength = 1000 })],
            });
        }

        new WarCourse(war, map, rules, dice).DecideUntil(Hour);
        return war;
    }

    private static WarMap Map()
    {
        // The homes are forts 1 and 60, in opposite corners.
        const int forts = Columns * Rows;
        return new(
            from id in Enumerable.Range(1, forts)
            select new FortPlace(id, id is 1 or forts ? FortKind.Home : FortKind.Camp, 0.1, 30, 1, 3),
            from id in Enumerable.Range(1, forts)
            from next in new[] { id % Columns == 0 ? 0 : id + 1, id + Columns }
            where next is > 0 and <= forts
            select new WarRoad(id, next, 4));
    }
}
