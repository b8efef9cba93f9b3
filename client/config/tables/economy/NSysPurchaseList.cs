namespace Client.Config;

public sealed class NSysPurchaseList : NData<SysPurchaseConfig>
{
    private const int NotForSale = 1_000_000;

    private readonly Dictionary<(int Type, int Made), int> _costs = [];
    private readonly Dictionary<int, int> _highest = [];

    public override void Load(string text)
    {
        base.Load(text);
        _costs.Clear();
        _highest.Clear();

        foreach (var row in ElementList.Where(row => this[row.ID] == row))
        {
            if (!_costs.TryAdd((row.Type, row.Count - 1), row.Cost))
                Log.Error($"NSysPurchaseList Load Error! key is {row.Type}, {row.Count}");
            _highest[row.Type] = Math.Max(_highest.GetValueOrDefault(row.Type), row.Cost);
        }
    }

    /// <summary>The cost of the next purchase after <paramref name="count"/> of them; the last price holds for all further ones.</summary>
    public int GetPurchase(int type, int count) =>
        _costs.TryGetValue((type, count), out var cost) ? cost : _highest.GetValueOrDefault(type, NotForSale);
}
