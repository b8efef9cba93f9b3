/*
 * Compares the client's own reckoning of rune places and effects with the hero that the local
 * server sends back. xUnit builds the class anew for each test, so each begins with a fresh
 * server, a logged-in player and the list of owned heroes, which the constructor requests last.
 * The tests put runes on through requests and then read the results from the rune and card
 * packages.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A hero's runes as the client reckons with them, beside what the server makes of them.</summary>
public sealed class RuneTests : IDisposable
{
    private const int Linnet = 110003;
    private const int Sparks = 242104, BetterSparks = 242204, Heart = 242107;

    private readonly HomeServer _home = new(startLevel: 14);

    public RuneTests()
    {
        GameData.Load();
        _home.LogIn();
        _home.Load();
        _home.Do(done => NRequest.RequestPlayerActorListOwnedCardAfter(() => done()));
    }

    private static NDataRunePackage Runes => NGlobal.MGame.RunePackage;

    public void Dispose() => _home.Dispose();

    [Fact]
    public void Places_tell_what_can_be_done_with_them()
    {
        Assert.Equal(ERuneSloyState.CanPut, State(Linnet, 20, 1));
        Assert.Equal(ERuneSloyState.ActorQualityLock, State(Linnet, 30, 1));
        Assert.Equal(ERuneSloyState.FetterActorQuality, State(Linnet, 20, 5));
        Assert.True(Runes.HasPoint(Linnet));

        _home.Do(done => NRequest.RequestPutRune(Linnet, 20, 1, Sparks, () => done()));
        Assert.Equal((ERuneSloyState.HasPut, true), (State(Linnet, 20, 1), Runes.CanCover(Linnet, 20, 1)));
        // Fetched before the rune is covered and not again afterwards, so the check below also
        // proves that the entry is changed in place.
        var worn = Runes.GetRuneInfo(Linnet, 20, 1)!;
        _home.Do(done => NRequest.RequestCoverRune(Linnet, 20, 1, BetterSparks, () => done()));
        Assert.Equal((BetterSparks, 2), (worn.ItemId, worn.RuneStar));
    }

    [Fact]
    public void A_reached_target_strengthens_the_line_on_both_sides()
    {
        float magic = Hero.MagicAttackOffset;
        GameData.Change(NGlobal.SysRuneTargetList.GetOneRuneTarget(Linnet, 20, 1)!, nameof(OneRuneTarget.Param1), 2);
        _home.Do(done => NRequest.RequestPutRune(Linnet, 20, 1, Sparks, () => done()));
        Assert.Equal(Runes.GetOneActorAllPutRuneEffectWithoutTarget(Linnet), Runes.GetOneActorAllPutRuneEffect(Linnet));
        // Entry 4 of the effects is the magic attack; it must match what the hero gained in the
        // card data.
        Assert.Equal(Runes.GetOneActorAllPutRuneEffect(Linnet)[4], Hero.MagicAttackOffset - magic, 0.01f);

        _home.Do(done => NRequest.RequestPutRune(Linnet, 20, 2, Heart, () => done()));
        // The reached target adds 5 percent to what the runes give by themselves.
        Assert.Equal(1.05f * Runes.GetOneActorAllPutRuneEffectWithoutTarget(Linnet)[4], Runes.GetOneActorAllPutRuneEffect(Linnet)[4], 0.01f);
    }

    private static ERuneSloyState State(int hero, int line, int place) => (ERuneSloyState)Runes.GetSlotState(hero, line, place);

    private static OwnedCardInfo Hero => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(Linnet)!;
}
