namespace Client.Features;

/// <summary>A page for each VIP level from the first.</summary>
public sealed class VipPages : NTableData
{
    public static int Highest => NGlobal.VipList.ElementList.Max(vip => vip.VipLevel);

    public override int CellCount() => Highest;

    public override object? CellData(int index) => index + 1;
}
