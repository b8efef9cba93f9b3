/*
 * Plays five levels in a row as fast as the processor allows, ten rounds over, and judges speed
 * and garbage. Run makes a new instance for each level, because the flag that ends a fight is
 * never reset. Fight passes that instance to the battle as its view and steps the loop until the
 * battle calls Ended. It adds one byte count per step to the list, from which Run gets both the
 * number of steps and the share that allocates nothing.
 */
using System.Diagnostics;
using Client.Battle;
using Client.Config;
using Protocol;

namespace Benchmark;

/// <summary>Fights the demo's first chapter without a display and without a hand on the mouse.</summary>
internal sealed class ChapterBenchmark : IBattleView
{
    private const int FirstLevel = 300101;
    private const int Levels = 5;
    private const int Rounds = 10;
    private const double RealTime = 1000;

    private bool _ended;

    public static bool Run(string content)
    {
        NLoadResource.Source = new TextFolder(content);
        NLoadResource.LoadAsync(_ => { }).Wait();

        var speeds = new double[Rounds];
        var left = new List<long>();
        for (int round = 0; round < Rounds; round++)
        {
            // Only the last round's steps are left to be judged for garbage, when the code is
            // warm.
            left.Clear();
            var watch = Stopwatch.StartNew();
            for (int level = 0; level < Levels; level++)
                new ChapterBenchmark().Fight(FirstLevel + level, left);
            // Steps times their length is the time passed in the battles; divided by the time that
            // took, 1000 means a second of battle in a millisecond.
            speeds[round] = left.Count * (double)FP.DeltaTime.AsFloat() / watch.Elapsed.TotalSeconds;
        }

        double speed = speeds[(Rounds / 2)..].Order().ElementAt(Rounds / 4);
        int quiet = left.Count(static bytes => bytes == 0);
        Console.WriteLine(
            $"the first chapter: {speed:0} times real time, {left.Count} steps, {left.Average():0} bytes a step; "
            + $"{100.0 * quiet / left.Count:0.0} % of the steps allocate nothing");
        return speed >= RealTime && quiet >= left.Count * 0.8;
    }

    /// <param name="left">Gets the bytes that each step leaves.</param>
    private void Fight(int id, List<long> left)
    {
        var loop = new Loop { Failed = static e => throw e };
        var field = BattleWorld.Open(new Node("battle"), this);
        NGlobal.CustomRandom.Seed = id;
        field.AutoBattle = true;
        field.Begin(new()
        {
            levelid = id,
            gameType = EGameType.EGT_PVE,
            playerCardInfo = [Card(1, 110001), Card(2, 110002), Card(3, 110003), Card(4, 110004)],
            Rules = new(id, LevelType.ELTypeOrdinary, PlayerTeam: 1, HaveShenShou: false),
        });

        while (!_ended)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            loop.Step(FP.DeltaTime.AsFloat());
            // The difference is taken before Add runs, so the list's own growth isn't counted
            // against a step.
            left.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
    }

    /// <summary>
    /// This alone ends the loop in Fight.
    /// </summary>
    void IBattleView.Ended(EBattleRes result, bool quit) => _ended = true;

    private static OwnedCardInfo Card(int id, int hero) => new()
    {
        Id = id, ActorId = hero, UserId = 1, Level = 1, Star = 1, Quality = 40, Blood = 900, PhysicalAttack = 200, MagicAttack = 200,
        PhysicalDefence = 40, MagicDefence = 12, PhysicalCritical = 20, MagicCritical = 20, Speed = 120,
        Skill1Level = 1, Skill2Level = 1, Skill3Level = 1, Skill4Level = 1, FightNum = 1000,
    };
}
