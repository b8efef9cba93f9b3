namespace Client.Game;

/// <summary>Stamina, courage and skill points: they grow back with time, which the server's records are the base of.</summary>
public sealed partial class NManagerGame
{
    private const int NotForSale = int.MaxValue;

    /// <summary>The gold for each of the day's purchases.</summary>
    private static readonly NRange[] SkillPointPrices =
    [
        new(int.MinValue, 0, NotForSale), new(1, 1, 10), new(2, 3, 20), new(4, 5, 40), new(6, 10, 100), new(11, 20, 200), new(21, 30, 400),
        new(31, 40, 1000), new(41, 50, NotForSale), new(51, 70, 2000), new(71, 100, 4000), new(101, int.MaxValue, 10000),
    ];

    private SyncHeart m_sync_heart = new();
    private SyncCouragePoint m_sync_coutage = new();
    private SyncSkillPoint m_sync_skill = new();

    public NSyncTimer syncTimer { get; set; } = new();
    public NSyncTimer syncCourageTimer { get; set; } = new();
    public NSyncTimer syncSkillTimer { get; set; } = new();

    /// <summary>Each new record sets the server's clock.</summary>
    public SyncHeart syncHeart
    {
        get => m_sync_heart;
        set
        {
            if (value.CurrentTime == 0)
            {
                Log.Error($"SyncHeart Error!!, syncHeart : {value}");
                // Countdowns and daily events would run wild if the clock went back to 1970.
                int now = ServerTime();
                if (now > 0)
                    value = value.With(h => h.CurrentTime = now);
            }

            if (value.HasServerTimeZoneSeconds)
                NSyncTimer.ServerTimeZoneSeconds = value.ServerTimeZoneSeconds;
            syncTimer.Follow(m_sync_heart.CurrentTime, value.CurrentTime);
            m_sync_heart = value;
            NForestRoot.Broadcast("_updateHeart");
            NEventLevelUp.Event();
        }
    }

    public SyncCouragePoint syncCourage
    {
        get => m_sync_coutage;
        set
        {
            syncCourageTimer.Start();
            m_sync_coutage = value;
            if (syncHeart.CurrentTime == 0)
                Log.Error($"SyncHeart Error!!, m_sync_coutage : {value}");
            NForestRoot.Broadcast("_updateCouragePoint");
        }
    }

    public SyncSkillPoint syncSkill
    {
        get => m_sync_skill;
        set
        {
            syncSkillTimer.Follow(m_sync_skill.CurrentTime, value.CurrentTime);
            m_sync_skill = value;
        }
    }

    public int BuyHeartCount => VipFunction(EVipType.Heart)?.Count1 ?? 0;

    /// <summary>How many skill points grow back at most.</summary>
    private int SkillPointCapacity => VipFunction(EVipType.Skill_10_TO_20)?.Count1 ?? 0;

    /// <summary>How many hearts or points of courage there are by now, if all of them are there at <paramref name="fullTime"/>.</summary>
    public int PointsAt(int fullTime, int most) => syncTimer.NowValue(fullTime, syncHeart.CurrentTime, NConstValue.HeartCDTime, most);

    public void NLuaUpdateHeart(byte[] bytes) => syncHeart = Wire.Decode<SyncHeart>(bytes);

    public void ReplaceSyncSkillPointForLua(byte[] bytes)
    {
        var record = Wire.Decode<SyncSkillPoint>(bytes);
        NGlobal.MBehavior.AddSkillPoint(syncSkill.SkillPoint - record.SkillPoint);
        syncSkill = record;
    }

    public bool IsSkillPointMax() => syncSkill.SkillPoint == SkillPointCapacity;

    public bool IsSkillPointSecondMax() => syncSkill.SkillPoint + 1 == SkillPointCapacity;

    public bool IsSkillPointEmpty() => syncSkill.SkillPoint == 0;

    /// <summary>The price of the day's first, second and so on purchase of skill points.</summary>
    public int AddSkillPointGold(int buyIndex) => SkillPointPrices.First(price => price.IsRange(buyIndex)).value;

    /// <summary>Takes skill points away before the server has confirmed it, so that the display follows at once.</summary>
    public void SubSkillPoint(int count)
    {
        count = Math.Min(count, syncSkill.SkillPoint);
        int now = syncSkillTimer.NowServerTime(syncSkill.CurrentTime);
        int full = IsSkillPointMax() ? now : syncSkill.SkillFullTime;
        syncSkill = syncSkill.With(s =>
        {
            s.SkillPoint -= count;
            s.CurrentTime = now;
            s.SkillFullTime = full + count * NConstValue.HeartCDSkillTime;
        });
    }

    /// <summary>Gives back what <see cref="SubSkillPoint"/> has taken, unless the server has sent a newer record since.</summary>
    /// <param name="changed">The record that it had left.</param>
    public void RestoreSkillPoint(SyncSkillPoint before, SyncSkillPoint changed)
    {
        // Points that grow back in the meantime change all but the time at which the last one comes.
        if (syncSkill.SkillFullTime != changed.SkillFullTime)
            return;

        int now = syncSkillTimer.NowServerTime(syncSkill.CurrentTime);
        syncSkill = syncSkill.With(points =>
        {
            points.SkillPoint += before.SkillPoint - changed.SkillPoint;
            points.SkillFullTime = before.SkillFullTime;
            points.CurrentTime = now;
        });
    }

    /// <summary>The cost of the next purchase after <paramref name="count"/> of them.</summary>
    public int SysPurchaseCost(int type, int count) => NGlobal.SysPurchase.GetPurchase(type, count);

    public NSysVipFunction? VipFunction(EVipType type) => NGlobal.VipFunctionList.VipFunction(Vip.VipLevel, (int)type);
}
