namespace Client.Features;

public sealed class NSysVipFunctionList()
    : NKeyedData<NSysVipFunction, (int Level, int Type)>(row => (row.VipLevel, row.VipType), "vipFunction.vipLevel, vipType has exit!")
{
    /// <summary>The level that unlocks what no level does.</summary>
    private const int Never = int.MaxValue;

    public NSysVipFunction? VipFunction(int vipLevel, int vipType) => Find((vipLevel, vipType));

    /// <summary>The lowest VIP level that unlocks a function.</summary>
    public int VipFunctionUnLock(int vipType) => vipType is < 0 or >= (int)EVipType.End
        ? Never
        : ElementList.Where(row => row.UnLock && row.VipType == vipType).Select(row => row.VipLevel).DefaultIfEmpty(Never).Min();

    public bool VipFunctionUnLock(int vipLevel, int vipType) => vipLevel >= VipFunctionUnLock(vipType);

    /// <summary>Whether the player may use a function.</summary>
    public bool IsOpenByVipType(int vipType) => VipFunctionUnLock(NGlobal.MGame.Vip.VipLevel, vipType);
}
