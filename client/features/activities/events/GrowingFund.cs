namespace Client.Features;

/// <summary>A fund that the player can buy; each entry pays once a player level is reached.</summary>
internal sealed class GrowingFund
{
    public List<GrowthFoundationCountData> Entries { get; set; } = [];
    public string ProductId { get; set; } = "";

    /// <summary>In seconds of the server's clock.</summary>
    public long OverTime { get; set; }

    /// <summary>How often it was bought.</summary>
    public int CanbuyCount { get; set; }

    public bool HasReward => Entries.Exists(entry => StateOf(entry) == FundState.Pays);

    /// <summary>Some entry still pays, will pay, or can be bought.</summary>
    public bool IsOpen => Entries.Exists(entry => StateOf(entry) != FundState.Over);

    private bool CanBeBought => (NGlobal.ProductList.ProductInfoByProductId(ProductId)?.LimitTimes ?? 0) - CanbuyCount > 0;

    public void Take(GrowthFoundationData data)
    {
        // The server may have newer ones than the tables here.
        Entries.AddRange(data.CountDatas.Where(static entry => NGlobal.SysGrowthFoundationList.GetItemById(entry.Id) != null));
        ProductId = data.ProductId;
        OverTime = data.LastTime / 1000;
        CanbuyCount = data.CanBuyCount;
    }

    public FundState StateOf(int level, int count) => (NGlobal.MGame.playerInfo.Level >= level, count > 0) switch
    {
        (true, true) => FundState.Pays,
        (false, true) => FundState.Waits,
        (true, false) when !CanBeBought => FundState.Over,
        _ => FundState.Open,
    };

    private FundState StateOf(GrowthFoundationCountData entry) =>
        StateOf(NGlobal.SysGrowthFoundationList.GetItemById(entry.Id)!.Target, entry.Count);
}
