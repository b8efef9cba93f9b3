/*
 * Holds the last sync reply and tells from it and the configuration how many draws are left until
 * a promise falls due. InitData stores the reply, then CheckInterval spreads it over the fields:
 * periods, free-draw clocks, the day's gold count, the favoured hero, the pool and the ticket ids
 * that prices rely on. The counts are worked out anew at each question, so a draw that
 * UpdateLottoAward adds to LottoData shows at once.
 */
namespace Client.Features;

/// <summary>The gacha as the server knows it: its tabs, their prices, free draws and promises.</summary>
public sealed partial class NDataLottoPackage : NDataPackage
{
    /// <summary>
    /// Totals of draws, not gaps between them. They have to rise, because GetLottoHeroCount takes
    /// the first one above the player's total and treats the last as the end of the early stage.
    /// </summary>
    private int[] m_prophaseCount = [];
    private int m_defaultCount;
    private int m_oneLottoWeaponItemCount;
    private int m_tenLottoWeaponItemCount;
    private int m_oneLottoTreasureItemCount;
    private int m_allLottoTreasureItemCount;
    private int m_weaponLottoItemId;
    private int m_treasureLottoItemId;
    private int m_newHeroActorId;
    private List<AllLottoPoolActors> _poolHeroes = [];

    public SyncLottoTimeResponse LottoData { get; private set; } = new();

    /// <summary>The hero whom the draws favour.</summary>
    public int NewHeroActorId => m_newHeroActorId;

    private static NManagerGame Game => NGlobal.MGame;
    private int TreasureDraws => GetLottoAwardsByType(LottoType.LottoTreasure)?.TreasureOneCommonTime ?? 0;
    private static List<NRewardItemData> DiamondNotice => NGlobal.LottoAwardNoticeList.GetShowLottoAwardsByType((int)LottoType.LottoRMB) ?? [];

    public void InitData(SyncLottoTimeResponse data)
    {
        // Stored first, because CheckInterval reads everything from LottoData.
        LottoData = data;
        CheckInterval();
    }

    /// <summary>Asks the server for everything anew.</summary>
    public void RequestSyncLotto(Callback callback) => NRequest.SyncLottoTimeRequest(callback);

    /// <summary>
    /// Null when the server has sent no such tab; the callers here then count zero draws or give a
    /// price of 0.
    /// </summary>
    public LottoAwards? GetLottoAwardsByType(LottoType type) => LottoData.LottoAwards.FirstOrDefault(tab => tab.LottoType == type);

    public LottoAwards? GetLottoAwardsByIndex(int index) => GetLottoAwardsByType(GetLottoTypeByIndex(index));

    /// <summary>Diamond draws until a hero is certain.</summary>
    public int GetLottoHeroCount()
    {
        var tab = GetLottoAwardsByType(LottoType.LottoRMB);
        int draws = (tab?.RmbOneFreeTime ?? 0) + (tab?.RmbOneCommonTime ?? 0);
        // Without early marks this is 0, and the regular period holds from the first draw.
        int early = m_prophaseCount.Length > 0 ? m_prophaseCount[^1] : 0;
        // With marks 5 and 20 and a period of 10, 7 draws leave 13, since 20 is the next mark.
        // After 23 draws, 3 of the period are used and 7 are left. First can't come up empty, as
        // the last mark is above draws here.
        return draws < early ? m_prophaseCount.First(count => count > draws) - draws : Until(draws - early, m_defaultCount);
    }

    /// <summary>
    /// Runs from the full period down to 1 and starts over: with a period of 10, 9 draws leave 1
    /// and 10 draws leave 10 again.
    /// </summary>
    public int GetOneWeaponLottoItemCount() =>
        Until(GetLottoAwardsByType(LottoType.LottoHolyWeapon)?.HolyWeaponOneCommonTime ?? 0, m_oneLottoWeaponItemCount);

    public int GetTenWeaponLottoItemCount() =>
        Until(GetLottoAwardsByType(LottoType.LottoHolyWeapon)?.HolyWeaponTenCommonTime ?? 0, m_tenLottoWeaponItemCount);

    /// <summary>
    /// Both treasure promises run on the same counter with different periods, and a draw of five
    /// moves it by five. The weapon tab counts its single and big draws apart.
    /// </summary>
    public int GetOneTreasureLottoItemCount() => Until(TreasureDraws, m_oneLottoTreasureItemCount);

    public int GetAllTreasureLottoItemCount() => Until(TreasureDraws, m_allLottoTreasureItemCount);

    /// <summary>The player has never made ten diamond draws at once.</summary>
    public bool IsExistFirstRmbLotto() => (GetLottoAwardsByType(LottoType.LottoRMB)?.RmbTenCommonTime ?? 0) == 0;

    /// <summary>The heroes that can be drawn, then what else the diamond tab promises.</summary>
    public List<NRewardItemData> GetUnderHeroAwardsList() =>
    [
        .. _poolHeroes.Select(hero => new NRewardItemData
        {
            AwardType = (int)CommonAwardType.ACTOR,
            AwardId = hero.ActorId,
            AwardCount = 1,
            RewardVip = hero.LottoTime + 2,
        }),
        .. DiamondNotice.Where(reward => reward.AwardType != (int)CommonAwardType.ACTOR),
    ];

    /// <summary>
    /// An id of 0 or less means that no hero is favoured, and the notices aren't searched.
    /// </summary>
    public bool GetIsNewUnder() => m_newHeroActorId > 0 && DiamondNotice.Exists(reward => reward.AwardId == m_newHeroActorId);

    /// <summary>Takes over what the server has told last, with the settings that go with it.</summary>
    public void CheckInterval()
    {
        var config = NGlobal.SysConfig;
        // A missing setting becomes an empty list, which GetLottoHeroCount can take.
        m_prophaseCount = config.GetIntArrayValue("LottoProphaseCount") ?? [];
        m_defaultCount = config.GetIntConfigValue("LottoDefaultCount");
        m_oneLottoWeaponItemCount = config.GetIntConfigValue("OneLottoWeaponItemCount");
        m_tenLottoWeaponItemCount = config.GetIntConfigValue("TenLottoWeaponItemCount");
        m_oneLottoTreasureItemCount = config.GetIntConfigValue("OneLottoTreasureItemCount");
        m_allLottoTreasureItemCount = config.GetIntConfigValue("AllLottoTreasureItemCount");

        // Assigning restarts the clock even if the number is unchanged, so running this again on
        // an old reply starts its waits over.
        SyncGoldTimestamp = LottoData.SecsToGoldFree;
        SyncRmbTimestamp = LottoData.SecsToRmbFreeSecs;
        SyncWeaponTimestamp = LottoData.SecsToHolyWeaponFreeSecs;
        SyncTreasureTimestamp = LottoData.SecsToTreasureFreeSecs;

        m_newHeroActorId = LottoData.UnderActorId;
        _poolHeroes = [.. LottoData.LottoPoolActorIds];
        // Replaces what TakeOver has added since the last sync. Without a gold tab the old count
        // stays.
        if (GetLottoAwardsByType(LottoType.LottoGold) is { } gold)
            LottoGoldFreeCount = gold.DailyCount;

        var items = NGlobal.SysItemInfoList.ElementList;
        // If no item matches, the id found earlier is kept rather than reset to 0.
        m_weaponLottoItemId = items.Find(item => item.ConsumeType == (int)EConsumeType.ECT_LOTTO_WEAPON)?.ID ?? m_weaponLottoItemId;
        m_treasureLottoItemId = items.Find(item =>
            item.Type == (int)EItemType.EST_Consume && item.ConsumeType == (int)EConsumeType.ECT_LOTTO_TREASURE_ITEM)?.ID ?? m_treasureLottoItemId;
    }

    /// <summary>What is left of a period after so many draws.</summary>
    private static int Until(int draws, int period) => period - (period == 0 ? draws : draws % period);
}
