/*
 * Checks that each way to strengthen a hero changes the numbers a battle starts with and lowers
 * none of them. Raises maps a name to two steps, one that prepares and one that raises, and the
 * theory runs once for each name. It prepares, takes the team's numbers with Team, raises, takes
 * them again and compares. A second theory follows single heroes through two rises in quality.
 */
namespace Server.Tests;

/// <summary>Whatever makes heroes stronger shows in the next battle.</summary>
public sealed class RaiseTests : IDisposable
{
    /// <summary>
    /// Heroes have two numbers: the small ones go into PlayerActorId, the long ones for their kind
    /// into ActorId and OwnerCardId.
    /// </summary>
    private const int Corin = 1, Tamsin = 2, Linnet = 3, CorinsKind = 110001, TamsinsKind = 110002;
    private const int Cordial = 230003, Sparks = 242101, Chalk = 241001, Staff = 235001, HearthStone = 235011;
    private const int OldGrudges = 890001, Ring = 1301011, EatsWell = 1, LevelWithStones = 300204;

    /// <summary>What comes first, then the raise itself.</summary>
    private static readonly Dictionary<string, (Action<TestClient> Before, Action<TestClient> Raise)> Raises = new()
    {
        ["level"] = (
            p => p.Ask(Rpcs.EnterCardReborn, new() { ActorId = CorinsKind, RebronType = 1 }),
            p => p.Ask(Rpcs.UseConsumeItem, new() { PlayerItemId = Cordial, ConsumeItemCounts = { new ConsumeItemCount { Count = 1, PlayerActorId = Corin } } })),
        ["gear"] = (_ => { }, p => p.Ask(Rpcs.OnePieceEquipItem, new() { PlayerActorId = Tamsin })),
        ["quality"] = (
            p =>
            {
                p.Ask(Rpcs.EnterCardReborn, new() { ActorId = TamsinsKind, RebronType = 1 });
                p.Ask(Rpcs.OnePieceEquipItem, new() { PlayerActorId = Tamsin });
            },
            p => p.Ask(Rpcs.QualityUp, new() { PlayerActorId = Tamsin })),
        ["star"] = (FindStones, p => p.Ask(Rpcs.StarUp, new() { PlayerActorId = Corin })),
        ["star of a friend"] = (FindStones, p => p.Ask(Rpcs.StarUp, new() { PlayerActorId = Tamsin })),
        ["skill"] = (_ => { }, p => p.Ask(Rpcs.SkillUp, new() { PlayerActorId = Corin, SkillIndex = { 1 }, Count = { 1 } })),
        ["rank of a weapon"] = (_ => { }, p => p.Ask(Rpcs.WeaponRankUp, new() { ActorId = CorinsKind, ItemId = Staff })),
        ["star of a weapon"] = (_ => { }, p => p.Ask(Rpcs.WeaponStarUp, new() { ActorId = CorinsKind, ItemId = HearthStone })),
        ["rune"] = (_ => { }, PutRune),
        ["rank of a rune"] = (PutRune, p => p.Ask(Rpcs.RuneLevelUp, new()
        {
            OwnerCardId = CorinsKind, SlotQuality = 20, SlotSeq = 1, ItemInfos = { CommonItem.Of(Chalk, 2) },
        })),
        ["talent"] = (_ => { }, p => p.Ask(Rpcs.TalentAddPoint, new() { TalentId = OldGrudges })),
        ["treasure"] = (_ => { }, p => p.Ask(Rpcs.TreasureRankUp, new() { ItemId = Ring, Level = 1 })),
        ["extra property"] = (FindStones, p => p.Ask(Rpcs.LevelUpExtraProperty, new() { PlayerActorId = Corin, ExtraProId = EatsWell })),
    };

    /// <summary>
    /// The player must have enough at this level to pay for each raise, because apart from the
    /// stones nothing is earned first.
    /// </summary>
    private readonly TestServer _server = new(startLevel: 18);
    private readonly TestClient _player;

    public RaiseTests() => _player = _server.LogIn("player");

    /// <summary>
    /// The names are handed over instead of the steps, so each raise shows as a test of its own and
    /// is looked up in Raises again.
    /// </summary>
    public static TheoryData<string> Ways => [.. Raises.Keys];

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Theory]
    [MemberData(nameof(Ways))]
    public void A_raise_shows_in_the_next_battle(string way)
    {
        var (before, raise) = Raises[way];
        before(_player);
        // Taken after the preparation, so that only the raise itself lies between the two
        // measurements. Starting over, for one, would otherwise lower the numbers.
        var weak = Team();
        raise(_player);
        var strong = Team();
        Assert.All(strong.Zip(weak), static pair => Assert.True(pair.First >= pair.Second));
        // Values that all stayed the same would pass the check above, so at least one must have
        // changed.
        Assert.NotEqual(weak, strong);
    }

    /// <summary>
    /// Going up in quality uses up the clothes a hero wears, so what they gave must be in his own
    /// values afterwards. Each value may stay or grow but not fall.
    /// </summary>
    [Theory]
    [InlineData(Corin, 12)]
    [InlineData(Linnet, 8)]
    public void A_higher_quality_takes_nothing_from_what_the_clothes_gave(int hero, int startLevel)
    {
        // The start level differs from case to case, so the server of the class can't be used
        // here.
        using var server = new TestServer(startLevel);
        using var player = server.LogIn("climber");
        // Two rounds, from quality 20 to 30 and from 30 to 40.
        for (int quality = 20; quality < 40; quality += 10)
        {
            player.Ask(Rpcs.QuickEquipItem, new() { PlayerActorId = hero });
            float[] dressed = Strengths(player.Ask(Rpcs.OnePieceEquipItem, new() { PlayerActorId = hero }).OwnedCardInfo!);
            float[] raised = Strengths(player.Ask(Rpcs.QualityUp, new() { PlayerActorId = hero }).OwnedCardInfo!);
            Assert.All(raised.Zip(dressed), static pair => Assert.InRange(pair.First, pair.Second, float.MaxValue));
        }

        // Each value is added to its offset, so a part that moves from one to the other when the
        // quality rises doesn't count as a loss.
        static float[] Strengths(OwnedCardInfo card) =>
        [
            card.FightNum, card.Blood + card.BloodOffset, card.PhysicalAttack + card.PhysicalAttackOffset, card.MagicAttack + card.MagicAttackOffset,
            card.PhysicalCritical + card.PhysicalCriticalOffset, card.MagicCritical + card.MagicCriticaloffset, card.Speed + card.SpeedOffset,
        ];
    }

    /// <summary>
    /// Serves as the raise for a rune and as the preparation for its rank, which needs the same
    /// slot, quality 20 and place 1, to be filled.
    /// </summary>
    private static void PutRune(TestClient player) =>
        player.Ask(Rpcs.RunePutActor, new() { OwnerCardId = CorinsKind, SlotQuality = 20, SlotSeq = 1, ItemId = Sparks });

    /// <summary>
    /// Plays the level with 4 times 9 launches, 36 in all, to gather what a star or an extra
    /// property costs.
    /// </summary>
    private static void FindStones(TestClient player)
    {
        for (var i = 0; i < 4; i++)
            player.Win(LevelWithStones, launches: 9);
    }

    /// <summary>What a battle begins with, for each hero: his power, his skills, and what friends do for him.</summary>
    private double[] Team() =>
    [
        .. _player.Ask(Rpcs.LevelStart, new() { LevelId = 300101 }).OwnedCardInfo.SelectMany(static hero => (double[])
        [
            hero.FightNum, hero.Skill1Level, hero.InjuryDecreaseRate + hero.InjuryIncreaseRate + hero.StateHitRate + hero.StateResistanceRate,
        ]),
    ];
}
