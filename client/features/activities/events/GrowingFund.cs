namespace Client.Features;

/// <summary>A fund that the player can buy; each entry pays once a player level is reached.</summary>
public sealed class GrowingFund
{
    public List<GrowthFoundationCountData> Entries { get; } = [];
    public string ProductId { get; private set; } = "";

    /// <summary>In seconds of the server's clock.</summary>
    public long OverTime { get; private set; }
    public int CanbuyCount { get; private set; }

    public bool HasReward => Entries.Exists(entry => entry.Count > 0 && IsReached(entry));

    /// <summary>Some entry still pays, will pay, or can be bought.</summary>
    public bool IsOpen => Entries.Exists(entry => entry.Count > 0 || !IsReached(entry) || CanBeBought);

    private bool CanBeBought => (NGlobal.ProductList.ProductInfoByProductId(ProductId)?.LimitTimes ?? 0) - CanbuyCount > 0;

    public void Take(GrowthFoundationData data)
    {
        Entries.AddRange(data.CountDatas);
        ProductId = data.ProductId;
        OverTime = data.LastTime / 1000;
        CanbuyCount = data.CanBuyCount;
    }

    private static bool IsReached(GrowthFoundationCountData entry) =>
        NGlobal.MGame.playerInfo.Level >= NGlobal.SysGrowthFoundationList.GetItemById(entry.Id)?.Target;
}
