/*
 * Keeps what the server has told of the player's treasures and answers questions about them by
 * item. Initialize fills three collections: the answers by main treasure, a flat map of main
 * treasures and parts, and the list of woken main treasures. Update changes one unit and has to
 * keep these and TotalPower in step. Questions about an unknown item give null, 0 or false.
 */
namespace Client.Features;

/// <summary>The player's treasures. A main treasure has parts, which grow by themselves and have to be ahead of it.</summary>
public sealed partial class NDataTreasurePackage : NDataPackage
{
    private const int MainType = 2;

    /// <summary>
    /// Keeps the server's order; replacing the value of a key leaves its position as it was.
    /// </summary>
    private readonly OrderedDictionary<int, TreasureInfoResponse> m_pTreasureInfoResponse = [];
    private readonly Dictionary<int, TreasureUnit> m_pTreasureUnit = [];
    private readonly List<int> m_pActiveTreasure = [];

    /// <summary>What the server has told of each treasure, by its item.</summary>
    public IReadOnlyDictionary<int, TreasureInfoResponse> TreasureInfoResponseDic => m_pTreasureInfoResponse;

    /// <summary>The main treasures that work.</summary>
    public IReadOnlyList<int> ActiveTreasure => m_pActiveTreasure;

    public long TotalPower { get; set; }

    /// <summary>The one that the page shows.</summary>
    public int SelectMainTreasureId { get; set; }

    public void Initialize(OpenTreasurePageResponse response)
    {
        // All three are emptied together, so that nothing of an earlier answer outlives the new
        // one.
        m_pTreasureInfoResponse.Clear();
        m_pTreasureUnit.Clear();
        m_pActiveTreasure.Clear();
        foreach (var info in response.TreasureInfoList)
        {
            var main = info.TreasureUnitMain ?? new();
            // Level 0 means that the treasure hasn't been woken.
            if (main.Level > 0)
                m_pActiveTreasure.Add(main.ItemId);
            // The first answer for a main treasure counts; the units of a repeated one are left
            // out.
            if (!m_pTreasureInfoResponse.TryAdd(main.ItemId, info))
                continue;

            m_pTreasureUnit.TryAdd(main.ItemId, main);
            foreach (var part in info.TreasureUnits)
                m_pTreasureUnit.TryAdd(part.ItemId, part);
        }

        UpdateTotalPower();
    }

    /// <summary>
    /// Sums the flat map, so a part that belongs to two treasures counts once. It must run after
    /// each change to that map.
    /// </summary>
    public void UpdateTotalPower() => TotalPower = m_pTreasureUnit.Values.Sum(static unit => unit.TreasureFightNum);

    /// <summary>Asks for the treasures if they aren't there yet.</summary>
    public void ConfigTreasureInfoResponseDicNull(Callback callback)
    {
        // With treasures at hand the callback runs at once, before this returns. An empty answer
        // leaves the count at 0, so the next call asks again.
        if (m_pTreasureInfoResponse.Count > 0)
            callback();
        else
            NRequest.RequestOpenTreasurePage(callback);
    }

    public void UpdateTreasureRankUpInfo(byte[] response) => Update(Wire.Decode<TreasureUnit>(response));

    /// <summary>Takes over a treasure or a part that has risen.</summary>
    public void Update(TreasureUnit unit)
    {
        int id = unit.ItemId;
        // Only units that Initialize has stored can be updated; others are ignored.
        if (!m_pTreasureUnit.ContainsKey(id))
            return;

        m_pTreasureUnit[id] = unit;
        // The unit is held twice, in the flat map and inside its answer, and both must change. A
        // main treasure is found by its own key; a part has to be sought among the parts of the
        // answers.
        if (m_pTreasureInfoResponse.TryGetValue(id, out var own))
            m_pTreasureInfoResponse[id] = own.With(info => info.TreasureUnitMain = unit);
        else if (m_pTreasureInfoResponse.LastOrDefault(info => info.Value.TreasureUnits.Any(part => part.ItemId == id)) is { Value: { } whole, Key: var main })
            m_pTreasureInfoResponse[main] = whole.With(info => info.TreasureUnits[info.TreasureUnits.Index().First(part => part.Item.ItemId == id).Index] = unit);

        // Only a main treasure has an answer of its own, so parts stay off the list. Level 1 is
        // the moment of waking, and the check keeps a repeated update from adding it twice.
        if (own != null && unit.Level == 1 && !m_pActiveTreasure.Contains(id))
            m_pActiveTreasure.Add(id);
        UpdateTotalPower();
    }

    public TreasureInfoResponse? GetTreasureInfoResponseByMainItemId(int mainItemId) => m_pTreasureInfoResponse.GetValueOrDefault(mainItemId);

    public TreasureUnit? GetTreasureInfoByItemId(int itemId) => m_pTreasureUnit.GetValueOrDefault(itemId);

    public int GetTreasureUnitLevelByItemId(int itemId) => GetTreasureInfoByItemId(itemId)?.Level ?? 0;

    public int GetTreasureUnitCount(int mainItemId) => GetTreasureInfoResponseByMainItemId(mainItemId)?.TreasureUnits.Count ?? 0;

    /// <summary>
    /// Indexes count the parts alone, from 0; one out of range gives 0.
    /// </summary>
    public int GetItemIdByMainItemIdAndIndex(int mainItemId, int index) =>
        GetTreasureInfoResponseByMainItemId(mainItemId)?.TreasureUnits.ElementAtOrDefault(index)?.ItemId ?? 0;

    /// <summary>
    /// The main treasure isn't among its own parts, so its id is compared first.
    /// </summary>
    public TreasureUnit? GetTreasureUnitInResponseByItemId(int mainItemId, int itemId) => GetTreasureInfoResponseByMainItemId(mainItemId) is not { } info ? null
        : itemId == mainItemId ? info.TreasureUnitMain : info.TreasureUnits.FirstOrDefault(part => part.ItemId == itemId);

    public bool GetMainTreasureIsActive(int mainItemId) => m_pActiveTreasure.Contains(mainItemId);

    /// <summary>
    /// Adds the main treasure and its parts: 50 with parts of 10 and 20 gives 80.
    /// </summary>
    public long GetTreasureTotalPowerByMainId(int mainItemId) => GetTreasureInfoResponseByMainItemId(mainItemId) is { } info
        ? info.TreasureUnitMain.TreasureFightNum + info.TreasureUnits.Sum(static part => part.TreasureFightNum) : 0;

    public static List<NSysTreasureRelation> GetAllTreasureList() => NGlobal.SysTreasureRelationList.GetAllTreasure();

    /// <summary>
    /// Takes the first main treasure in the order of the table, whether or not the player has it.
    /// </summary>
    public static int GetFirstTreasureItemId() => GetAllTreasureList().Find(static treasure => treasure.Type == MainType)?.ItemID ?? 0;

    /// <summary>How many treasures of a quality the player has woken.</summary>
    public int GetNumTreasureByQ(int nQ, int type) => GetAllTreasureList().Count(treasure =>
        treasure.Type == type && NGlobal.SysItemInfoList[treasure.ItemID]?.Quality == nQ && GetTreasureUnitLevelByItemId(treasure.ItemID) > 0);
}
