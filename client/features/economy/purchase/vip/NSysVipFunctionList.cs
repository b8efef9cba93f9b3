namespace Client.Features;

public sealed class NSysVipFunctionList()
    : NKeyedData<NSysVipFunction, int>(static row => HashKey(row.VipLevel, row.VipType), "vipFunction.vipLevel, vipType has exit!")
{
    private const int KFactor = 19997;

    /// <summary>The level that unlocks what no level does.</summary>
    private const int Never = int.MaxValue;

    public static int HashKey(int vipLevel, int vipType) => vipType + vipLevel * KFactor;

    public NSysVipFunction? VipFunction(int vipLevel, int vipType) => Find(HashKey(vipLevel, vipType));

    /// <summary>The lowest VIP level that unlocks a function.</summary>
    public int VipFunctionUnLock(int vipType) => vipType is < 0 or >= (int)EVipType.End
        ? Never
        : ElementList.Where(row => row.UnLock && row.VipType == vipType).Select(row => row.VipLevel).DefaultIfEmpty(Never).Min();

    public bool VipFunctionUnLock(int vipLevel, int vipType) => vipLevel >= VipFunctionUnLock(vipType);

    /// <summary>Whether the player may use a function. Before the login nobody may.</summary>
    public bool IsOpenByVipType(int vipType) => NGlobal.MGame.IsSignedIn && VipFunctionUnLock(NGlobal.MGame.Vip.VipLevel, vipType);
}
