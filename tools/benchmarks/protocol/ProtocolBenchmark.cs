/*
 * Builds two large messages in memory and times how long Wire takes to encode and decode them
 * against Google.Protobuf alone on the same data. Filled gives the records their numbers, Compare
 * runs both ways in turn through Time, and Median picks the usual value. Run returns 0 only if
 * both shares are at most 1.1.
 */
using System.Diagnostics;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Protocol;

namespace Benchmark;

/// <summary>
/// Encodes and decodes what a full player loads at login, through the project's own checks and through the library alone.
/// The checks should cost no more than a tenth.
/// </summary>
internal static class ProtocolBenchmark
{
    private const int Rounds = 301;
    /// <summary>
    /// One timing averages this many runs, as a single one would be short for the clock.
    /// </summary>
    private const int Repeats = 10;

    public static int Run()
    {
        var player = new CommonUserDataResponse { CardInfos = new(), StuffInfos = new(), LevelInfos = new() };
        var heroes = new PlayerActorListOwnedCardAfterResponse();
        for (var i = 1; i <= 100; i++)
        {
            player.CardInfos.OwnedCardInfoBefore.Add(Filled(new OwnedCardInfoBefore(), i));
            heroes.OwnedCardInfo.Add(Filled(new OwnedCardInfoAfter(), i));
        }

        for (var i = 1; i <= 500; i++)
            player.StuffInfos.OwnedStuffInfo.Add(Filled(new StuffInfo(), i));

        for (var i = 1; i <= 300; i++)
            player.LevelInfos.MapData.Add(Filled(new LevelData(), i));

        var playerBytes = player.ToByteArray();
        var heroBytes = heroes.ToByteArray();

        var encode = Compare("encode",
            () => (Wire.Encode(player), Wire.Encode(heroes)),
            () => (player.ToByteArray(), heroes.ToByteArray()));
        var decode = Compare("decode",
            () => (Wire.Decode<CommonUserDataResponse>(playerBytes), Wire.Decode<PlayerActorListOwnedCardAfterResponse>(heroBytes)),
            () => (CommonUserDataResponse.Parser.ParseFrom(playerBytes), PlayerActorListOwnedCardAfterResponse.Parser.ParseFrom(heroBytes)));
        return encode <= 1.1 && decode <= 1.1 ? 0 : 1;

        double Compare<T>(string what, Func<T> ours, Func<T> library)
        {
            // The two take turns, so that whatever else the machine does slows both.
            var times = Enumerable.Range(0, Rounds).Select(_ => (Ours: Time(ours), Library: Time(library))).ToList();
            // The share is taken within each pair before the median, not from the two medians, so
            // a slow moment that hits both halves cancels out: 2.1 ms against 2.0 ms gives 1.05,
            // as 1.05 against 1.0 does.
            var share = Median(times.Select(time => time.Ours / time.Library));
            Console.WriteLine($"{what} {playerBytes.Length + heroBytes.Length} bytes: {Median(times.Select(time => time.Ours)):0.000} ms, "
                + $"library alone {Median(times.Select(time => time.Library)):0.000} ms, {share:0.00} of its time");
            return share;
        }
    }

    private static double Time<T>(Func<T> run)
    {
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Repeats; i++)
            run();
        return watch.Elapsed.TotalMilliseconds / Repeats;
    }

    /// <summary>
    /// With 301 times, index 150 is the middle one, with 150 on either side. It expects exactly
    /// Rounds times.
    /// </summary>
    private static double Median(IEnumerable<double> times) => times.Order().ElementAt(Rounds / 2);

    private static T Filled<T>(T record, int number) where T : IMessage
    {
        // Repeated fields can't be set through SetValue and stay empty. Of the others only Int32
        // and Float get a value: number 4 gives 4 and 6.
        foreach (var field in record.Descriptor.Fields.InFieldNumberOrder().Where(field => !field.IsRepeated))
        {
            if (field.FieldType is FieldType.Int32)
                field.Accessor.SetValue(record, number);
            else if (field.FieldType is FieldType.Float)
                field.Accessor.SetValue(record, number * 1.5f);
        }

        return record;
    }
}
