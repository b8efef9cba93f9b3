namespace Client.Features;

/// <summary>What a VIP level gives, and what of it the player has taken.</summary>
public sealed partial class NDataVipShopPackage
{
    /// <summary>The VIP level whose gift of the day was taken, and the level that the VIP panel shows.</summary>
    public int RewardVipDaily { get; set; } = -1;
    public int TramsVipLevel { get; set; }

    /// <summary>The heroes that the draw for VIPs shows.</summary>
    public List<int> VipAwardActorId { get; set; } = [];

    /// <summary>The state of each VIP level's gift pack, from level 1.</summary>
    public List<int> VipGiftPacksState { get; set; } = [];

    public int GetVipGiftPacksState(int viplevel) => VipGiftPacksState.ElementAtOrDefault(viplevel - 1);

    public bool VipFunctionUnLock(int vipType, int count) => Game.VipFunction((EVipType)vipType)?.UnLock ?? false;

    public bool IsShowVipPanel() => VipFunctionUnLock((int)EVipType.Lotto, 0);
}
