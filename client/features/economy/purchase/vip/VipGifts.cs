/*
 * Shows the gift of the VIP level in TramsVipLevel and lets the player take it. Events that reach
 * the leaf redraw the items, the button and the word from the game's state, so nothing is kept
 * here. A taken gift is booked from the reply before the event and the reward window follow.
 */
namespace Client.Features;

/// <summary>The gifts that a VIP level brings once.</summary>
public sealed class VipGifts : NTreeLeaf
{
    [Authored] public NCommonObject[] gift { get; set; } = [];
    [Authored] public Button take { get; set; } = null!;
    [Authored] public Label word { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    public void TakeGifts() => NRequest.RequestVipBuyGiftPacks(Game.TramsVipLevel, reply =>
    {
        NRequest.Take(reply.Res);
        Push("_vipGiftPacks");
        NContainerLobby.Instance?.OpenRewardInfo(Gifts(), ERewardTip.GetRewards);
    });

    public override void Event()
    {
        NCommonObject.Show(gift, Gifts());
        // Any state but 0 means taken, and that outranks reached: a taken gift disables the button
        // and reads IsGet.
        bool reached = Game.Vip.VipLevel >= Game.TramsVipLevel, taken = Game.GetVipGiftPacksState(Game.TramsVipLevel) != 0;
        take.IsEnabled = reached && !taken;
        word.Text = (taken ? EAwardStatus.IsGet : reached ? EAwardStatus.CanGet : EAwardStatus.NoComplete).Word();
    }

    protected override void TreeData(string? eventKey, object? data) => Event();

    private static List<NRewardItemData> Gifts() => NGlobal.VipList.GetVipAwards(Game.TramsVipLevel).ConvertAll(static award =>
        new NRewardItemData { AwardType = award.AwardType, AwardId = award.AwardId, AwardCount = award.AwardCount });
}
