/*
 * Checks the client's record of the cloister: how the states of its levels follow one another, and
 * which heroes must rest after a battle. Each test starts from Cloister(), a package of three
 * levels of which only the first is open.
 */
using Protocol;
using static Protocol.RuneItemState;

namespace Client.Tests;

public class CloisterPackageTests
{
    [Theory]
    [InlineData(1, RuneItemState_Pass, RuneItemState_UnPass, RuneItemState_Lock)]
    [InlineData(1, RuneItemState_UnPass, RuneItemState_Lock, RuneItemState_Lock)]
    [InlineData(3, RuneItemState_UnPass, RuneItemState_Lock, RuneItemState_Pass)]
    [InlineData(4, RuneItemState_UnPass, RuneItemState_Lock, RuneItemState_Lock)]
    public void A_level_that_was_passed_opens_only_the_next(int rank, RuneItemState first, RuneItemState second, RuneItemState third)
    {
        var cloister = Cloister();
        // For rank 1 the row's own state is put in, for other ranks a pass. Passing rank 3 leaves
        // rank 2 locked, and rank 4 lies past the end and changes nothing.
        cloister.ReplaceCloisterItem(rank, new() { State = rank == 1 ? first : RuneItemState_Pass });
        Assert.Equal([first, second, third], Enumerable.Range(1, 3).Select(r => cloister.GetItemByRank(r)!.State));
    }

    [Fact]
    public void Those_who_have_fought_rest_once_and_calls_keep_what_was_bought()
    {
        var cloister = Cloister();
        cloister.AddBattle(1, won: true, [7, 8, 7]);
        cloister.AddBattle(1, won: true, [8]);
        // Unchanged keeps the 2 purchases from the first data, while the reset time becomes 1.
        cloister.SetActorResetTime(1, NDataCloisterPackage.Unchanged);
        cloister.RemoveFreezeId(7);
        // Heroes 7 and 8 were each named twice but entered once, so removing 7 leaves a single 8.
        Assert.Equal([8], cloister.GetFreezeIdList());
        Assert.Equal((1, 2, 1), (cloister.GetActorResetTime(), cloister.GetFreezeActorBuyTime(), cloister.GetMaxPassIndex()));
    }

    private static NDataCloisterPackage Cloister()
    {
        var cloister = new NDataCloisterPackage();
        cloister.SetData(new SyncCloisterResponse
        {
            Items = { new CloisterItemMessage { State = RuneItemState_UnPass }, new CloisterItemMessage(), new CloisterItemMessage() }, FreezeActorBuyTime = 2,
        });
        return cloister;
    }
}
