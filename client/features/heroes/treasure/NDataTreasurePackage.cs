namespace Client.Features;

/// <summary>The player's treasures. A main treasure has parts, which grow by themselves.</summary>
public sealed class NDataTreasurePackage : NDataPackage
{
    private readonly Dictionary<int, TreasureInfoResponse> m_pTreasureInfoResponse = [];
    private readonly Dictionary<int, TreasureUnit> m_pTreasureUnit = [];
    private readonly List<int> m_pActiveTreasure = [];

    /// <summary>By the item of the main treasure.</summary>
    public IReadOnlyDictionary<int, TreasureInfoResponse> TreasureInfoResponseDic => m_pTreasureInfoResponse;

    /// <summary>The main treasures that work.</summary>
    public IReadOnlyList<int> ActiveTreasure => m_pActiveTreasure;

    public long TotalPower { get; private set; }

    public void Initialize(OpenTreasurePageResponse response)
    {
        m_pTreasureInfoResponse.Clear();
        m_pTreasureUnit.Clear();
        m_pActiveTreasure.Clear();
        foreach (var info in response.TreasureInfoList)
        {
            var main = info.TreasureUnitMain ?? new();
            if (main.Level > 0)
                m_pActiveTreasure.Add(main.ItemId);
            if (!m_pTreasureInfoResponse.TryAdd(main.ItemId, info))
                continue;

            m_pTreasureUnit.TryAdd(main.ItemId, main);
            foreach (var part in info.TreasureUnits)
                m_pTreasureUnit.TryAdd(part.ItemId, part);
        }

        TotalPower = m_pTreasureUnit.Values.Sum(unit => unit.TreasureFightNum);
    }

    public TreasureUnit? GetTreasureInfoByItemId(int itemId) => m_pTreasureUnit.GetValueOrDefault(itemId);
}
