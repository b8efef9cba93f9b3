/*
 * Spends points on talents and checks what they cost, what they do for heroes and which talents
 * have to come first. A talent is filled to rank 5 and then advanced, which begins its ranks anew
 * at a higher quality. The tests compare replies with the player's Profile, which still holds the
 * balances from login.
 */
namespace Server.Tests;

public sealed class TalentTests : IDisposable
{
    private const int OldGrudges = 890001, TinOpener = 890004, ThinAir = 890006;
    private const int Corin = 110001;

    private readonly TestServer _server = new(startLevel: 18);
    private readonly TestClient _player;

    public TalentTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_talent_takes_points_rises_and_strengthens_its_heroes()
    {
        var first = _player.Ask(Rpcs.TalentAddPoint, new() { TalentId = OldGrudges });
        Assert.Equal((1, 0.02f, _player.Profile.Gold - 400), (first.TalentInfo.Rank, first.TalentInfo.Value[0], first.PlayerInfo.Gold));
        Assert.Equal(ErrorCode.TALENT_ADVANCED_RANK_LESS, _player.Refusal(Rpcs.TalentAdvanced, new() { TalentId = OldGrudges }));

        var full = _player.Ask(Rpcs.TalentAddAllPoint, new() { TalentId = OldGrudges });
        // Five points at 400 gold each make 2000, counted from the login and so including the
        // first point.
        Assert.Equal((5, _player.Profile.Gold - 2000), (full.TalentInfo.Rank, full.PlayerInfo.Gold));
        Assert.Equal(ErrorCode.MAX_LEVEL, _player.Refusal(Rpcs.TalentAddPoint, new() { TalentId = OldGrudges }));
        // Rank 1 gives 0.02 and rank 5 gives 0.1 of the hero's attack, so the two offsets differ
        // by 0.08 of it.
        Assert.Equal(0.08f * Hero(first).PhysicalAttack, Hero(full).PhysicalAttackOffset - Hero(first).PhysicalAttackOffset, 0.01f);

        var risen = _player.Ask(Rpcs.TalentAdvanced, new() { TalentId = OldGrudges });
        // Advancing sets the rank back to 0 but keeps the strength of 0.1 that was reached.
        Assert.Equal((20, 0, 0.1f), (risen.TalentInfo.Quality, risen.TalentInfo.Rank, risen.TalentInfo.Value[0]));

        // Takes dynamic because the two replies are of different types that both carry
        // OwnedCardInfos.
        static OwnedCardInfo Hero(dynamic reply) => ((IEnumerable<OwnedCardInfo>)reply.OwnedCardInfos).First(hero => hero.ActorId == Corin);
    }

    [Fact]
    public void Diamonds_stand_in_for_what_the_bag_lacks()
    {
        // The sale leaves 8 too few for five ranks, and each missing one is paid with 2 diamonds.
        _player.Ask(Rpcs.SellPlayerItem, new() { PlayerItemId = 880071, Count = 47 });
        var full = _player.Ask(Rpcs.TalentQuickAddAllPoint, new() { TalentId = OldGrudges });
        Assert.Equal((5, _player.Profile.Rmb - 2 * 8), (full.TalentInfo.Rank, full.PlayerInfo.Rmb));
        Assert.Equal(0, full.StuffInfo.Single().Count);
    }

    [Fact]
    public void What_stands_above_waits_for_what_stands_below()
    {
        // The two refusals differ: one talent lacks points in what stands below it, the other is
        // still locked.
        Assert.Equal(ErrorCode.TALENT_ADD_POINT_PRE_LESS, _player.Refusal(Rpcs.TalentAddPoint, new() { TalentId = TinOpener }));
        Assert.Equal(ErrorCode.TALENT_NODE_UNLOCK, _player.Refusal(Rpcs.TalentAddPoint, new() { TalentId = ThinAir }));

        // TinOpener opens after OldGrudges has been filled and advanced.
        _player.Ask(Rpcs.TalentAddAllPoint, new() { TalentId = OldGrudges });
        _player.Ask(Rpcs.TalentAdvanced, new() { TalentId = OldGrudges });
        var against = _player.Ask(Rpcs.TalentAddPoint, new() { TalentId = TinOpener });
        Assert.Equal(TinOpener, against.OwnedCardInfos[0].TalentInfos.Single().SysTalentId);
    }
}
