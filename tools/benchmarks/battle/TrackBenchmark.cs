using Client.Battle;
using Client.Tests;

namespace Benchmark;

internal static class TrackBenchmark
{
    /// <summary>The same program takes 33 microseconds after one start and 54 after the next, however long it has run.</summary>
    private const double Limit = 75;

    /// <summary>One launch that bounces about fifty times among twenty units.</summary>
    public static Measure Crowded()
    {
        var field = new Field();
        for (int i = 0; i < 20; i++)
        {
            bool enemy = i % 4 != 0;
            field.Put(enemy ? EActorType.EAT_Monster : EActorType.EAT_Hero, enemy ? EActorSide.EAS_Defence : EActorSide.EAS_Attack,
                new(-3 + i % 5 * FP.FromFloat(1.5f), -5 + i / 5 * 3), FP.Half);
        }

        var info = new NMoveInfo { MoveType = EMoveType.EMT_Bounce, Radius = FP.Half, Friction = FP.FromFloat(1.2f), StiffRadius = FP.Half, StiffBounceSpeed = 16 };
        var move = field.Hero(info, new(0, -6), 40);
        int bounces = field.Track(move, new(3, 7)).Length - 2;
        return new($"a track with {bounces} contacts", Limit, () => move.CalculateTrack(new(3, 7), EActorType.EAT_Hero));
    }
}
