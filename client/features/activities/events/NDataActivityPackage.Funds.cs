namespace Client.Features;

/// <summary>Funds that the player can buy, and that pay with his level: the general one, and one for heroes.</summary>
public sealed partial class NDataActivityPackage
{
    private const int GeneralFund = 1, HeroFund = 2;

    private readonly GrowingFund _fund = new();
    private readonly GrowingFund _heroFund = new();

    public List<GrowthFoundationCountData> GrowthFoundsCountData
    {
        get => _fund.Entries;
        set => _fund.Entries = value;
    }

    public List<GrowthFoundationCountData> GrowthFoundsCountDataByHero
    {
        get => _heroFund.Entries;
        set => _heroFund.Entries = value;
    }

    public string FoundsProductId
    {
        get => _fund.ProductId;
        set => _fund.ProductId = value;
    }

    public string FoundsProductIdByHero
    {
        get => _heroFund.ProductId;
        set => _heroFund.ProductId = value;
    }

    public long OverTime
    {
        get => _fund.OverTime;
        set => _fund.OverTime = value;
    }

    public long OverTimeByHero
    {
        get => _heroFund.OverTime;
        set => _heroFund.OverTime = value;
    }

    public int CanbuyCount
    {
        get => _fund.CanbuyCount;
        set => _fund.CanbuyCount = value;
    }

    public int CanbuyCountByHero
    {
        get => _heroFund.CanbuyCount;
        set => _heroFund.CanbuyCount = value;
    }

    public void InitGrowingFunds(IEnumerable<GrowthFoundationData> funds)
    {
        _fund.Entries.Clear();
        _heroFund.Entries.Clear();
        foreach (var fund in funds)
        {
            if (fund.Type == GeneralFund)
                _fund.Take(fund);
            else if (fund.Type == HeroFund)
                _heroFund.Take(fund);
            else
                Log.Error($"type = {fund.Type}, error!");
        }
    }

    /// <param name="level">The player level that an entry asks for.</param>
    /// <param name="count">How often it still pays.</param>
    /// <returns>A <see cref="FundState"/>.</returns>
    public int GetFoundsState(int level, int count, int type) => (int)(type == GeneralFund ? _fund : _heroFund).StateOf(level, count);

    /// <summary>The general fund was bought once more, so each entry pays once more.</summary>
    public List<GrowthFoundationCountData> UpdateGroethFoundsCountData()
    {
        foreach (var entry in _fund.Entries)
            entry.Count++;
        return _fund.Entries;
    }

    /// <summary>An entry was paid.</summary>
    public void ReplaceFundEntry(GrowthFoundationCountData paid)
    {
        foreach (var entry in _fund.Entries.Concat(_heroFund.Entries).Where(entry => entry.Id == paid.Id))
            entry.Count = paid.Count;
    }

    /// <summary>Not everything was taken yet, or can still be bought.</summary>
    public bool GetFoundsBtnShow() => _fund.IsOpen || _heroFund.IsOpen;

    public bool GetFoundsBtnPoint() => _fund.HasReward;

    public bool GetFoundsBtnByHeroPoint() => _heroFund.HasReward;

    public bool GetFoundsBtnPointByLobby() => GetFoundsBtnPoint() || GetFoundsBtnByHeroPoint();
}
