/*
 * Checks that a seed leads NCustomRandom to fixed raw values, and that these hold when they are
 * exchanged as text. One test reads each stream alone; another takes the text from SyncRandom,
 * sets it back and reads the held values with RealCalc off, then goes on drawing with it on. The
 * remaining tests pin the numbers of the generator itself and the errors for broken text.
 */
using Client.Battle;
using Client.Core;

namespace Client.Tests;

public class NCustomRandomTests
{
    /// <summary>
    /// Eighteen fields split by underscores; field 7, counted from zero, is a vector with a comma
    /// between its parts. A number is its raw value over 65536, such as 38840 / 65536 = 0.5926514.
    /// </summary>
    private const string FirstOf2024 =
        "0.5926514_0.07022095_0.5477905_0.02537537_0.5029449_0.9805145_0.4580994_-0.7698669,0.3931885_0.9356689_0.4132385_" +
        "0.8908234_0.3683929_0.8459625_0.3235474_0.8011169_0.2786865_0.7562714_84.18274";

    public static TheoryData<string, Func<NCustomRandom, FP>, long[]> Streams => new()
    {
        { "medic kit", r => r.MedicKitWeightRnd, [38840, 26423, 53787] },
        { "skill direction", r => r.FSkillDirRnd, [64259, 61347] },
        { "chosen actor", r => r.SelectActorRnd, [30022, 42118] },
        { "physical critical", r => r.PDamageCritRatioRnd, [61320, 22888, 60805] },
        { "magic critical", r => r.MDamageCritRatioRnd, [27082, 3659] },
        { "third critical", r => r.IDamageCritRatioRnd, [58381, 49966] },
        { "buff odds", r => r.BuffOddRnd, [24143, 30736, 54450, 14337, 3068, 46869] },
    };

    [Theory, MemberData(nameof(Streams))]
    public void A_seed_gives_the_same_draws_everywhere(string stream, Func<NCustomRandom, FP> read, long[] raws)
    {
        var random = new NCustomRandom { Seed = 2024 };
        // Draws once for each expected number, so their order in the table is the order of the
        // draws.
        Assert.True(raws.SequenceEqual(raws.Select(_ => read(random).Raw)), stream);
    }

    [Fact]
    public void The_generator_gives_its_known_numbers()
    {
        var generator = new SubtractiveRandom(0);
        Assert.Equal([1_559_595_546, 1_755_192_844, 1_649_316_166], [generator.Next(), generator.Next(), generator.Next()]);
        // An int can't hold the positive counterpart of int.MinValue, so that seed has to share
        // the sequence of int.MaxValue.
        Assert.Equal(new SubtractiveRandom(int.MaxValue).Next(), new SubtractiveRandom(int.MinValue).Next());
    }

    [Fact]
    public void Exchanged_values_hold_for_the_whole_turn()
    {
        var random = new NCustomRandom { Seed = 2024 };
        string text = random.SyncRandom;
        Assert.Equal(FirstOf2024, text);

        random.SyncRandom = text;
        random.RealCalc = false;
        for (int read = 0; read < 2; read++)
        {
            Assert.Equal((38840, 4602, 35900, 1663, 32960), (random.MedicKitWeightRnd.Raw, random.BoostShoesWeightRnd.Raw,
                random.OffShieldWeightRnd.Raw, random.AngerKitWeightRnd.Raw, random.ThunderBoltWeightRnd.Raw));
            Assert.Equal((64259, 30022), (random.FSkillDirRnd.Raw, random.SelectActorRnd.Raw));
            Assert.Equal(new TSVector2(FP.FromRaw(-50453), FP.FromRaw(25768)), random.AIDirRnd);
            // Three of these are one lower than the first draws in Streams, because the text is
            // rounded and reading it cuts off: 61320 is written as 0.9356689, and that times 65536
            // is 61319.997.
            Assert.Equal((61319, 27081, 58381, 24142), (random.PDamageCritRatioRnd.Raw, random.MDamageCritRatioRnd.Raw,
                random.IDamageCritRatioRnd.Raw, random.BuffOddRnd.Raw));
            Assert.Equal((55441, 21204, 52501, 18263, 49563), (random.StunRatioRnd.Raw, random.SilenceRatioRnd.Raw,
                random.GroundedRatioRnd.Raw, random.CharmRatioRnd.Raw, random.TauntRatioRnd.Raw));
            Assert.Equal(5517000, random.AIStartDirectionRnd.Raw);
        }

        random.RealCalc = true;
        // This is the second draw of the stream: making the text used up the first, and the reads
        // with RealCalc off used up none.
        Assert.Equal(26423, random.MedicKitWeightRnd.Raw);
    }

    /// <summary>
    /// Fields count from zero, so a text of two fields lacks field 2. Both 1 and -1 are numbers,
    /// but outside the range that their field may have.
    /// </summary>
    [Theory]
    [InlineData("0.5_0.5", "field 2")]
    [InlineData("0.5_x_0.5", "field 1")]
    [InlineData("0.5_0.5_1", "field 2")]
    [InlineData("-1_0.5", "field 0")]
    public void Broken_exchange_text_names_its_field(string text, string named) =>
        Assert.Contains(named, Assert.Throws<FormatException>(() => new NCustomRandom().SyncRandom = text).Message);
}
