namespace Client.Features;

/// <summary>Only what can be used up.</summary>
public sealed class NConsumeTableData : NStuffTableData
{
    protected override List<StuffInfo> Choose() => BagOrder.Sorted(0);
}
