namespace Client.Features;

/// <summary>The weapons of the heroes: up to three for each, one of every <see cref="WeaponType"/>.</summary>
public sealed partial class NDataWeaponPackage : NDataPackage
{
    internal static readonly WeaponType[] Kinds = [WeaponType.SpecialWeapon, WeaponType.HolyStone, WeaponType.HolyRing];

    private readonly Dictionary<int, WeaponItem> m_actorWeaponMap = [];
    private int m_weaponQuanItemId;

    /// <summary>How many heroes had all stars on their weapons when the server last told of them. Scripts may count on.</summary>
    public int SaveHeroCount { get; set; }

    private static NManagerGame Game => NGlobal.MGame;

    public static int GetHashCode(int actorId, WeaponType type) => actorId * 10 + (int)type;

    public void Init(ActorWeaponResponse? response)
    {
        if (response is null)
            return;

        m_actorWeaponMap.Clear();
        foreach (var info in response.Infos)
            InitActorWeaponInfo(info);
        SaveHeroCount = GetMaxStarActorCount();
    }

    public void NLuaInitActorWeaponInfo(byte[] buffer) => InitActorWeaponInfo(Wire.Decode<ActorWeaponInfo>(buffer));

    /// <summary>Takes over those weapons that the record has.</summary>
    public void InitActorWeaponInfo(ActorWeaponInfo info)
    {
        Update(WeaponType.SpecialWeapon, info.SepcialWeapon);
        Update(WeaponType.HolyStone, info.HolyStone);
        Update(WeaponType.HolyRing, info.HolyRing);

        void Update(WeaponType type, WeaponItem? weapon)
        {
            if (weapon != null)
                UpdateWeaponInfo(info.ActorId, type, weapon);
        }
    }

    public void UpdateWeaponInfo(int actorId, WeaponType type, WeaponItem info) => m_actorWeaponMap[GetHashCode(actorId, type)] = info;

    public bool IsExistInfo(int actorId, WeaponType type) => m_actorWeaponMap.ContainsKey(GetHashCode(actorId, type));

    /// <summary>A weapon that the server hasn't told of is as it comes from the smith.</summary>
    public WeaponItem? GetInfoByActorIdAndType(int actorId, WeaponType type)
    {
        if (m_actorWeaponMap.TryGetValue(GetHashCode(actorId, type), out var weapon))
            return weapon;
        if (NGlobal.SysWeaponActorConfigList.GetConfigByActorIdAndType(actorId, (int)type) is not { ItemId: var itemId })
            return null;

        weapon = new() { ItemId = itemId, Quality = NGlobal.SysItemInfoList[itemId]?.Quality ?? 0, Rank = 1 };
        UpdateWeaponInfo(actorId, type, weapon);
        return weapon;
    }

    public WeaponItem? GetWeaponItemByActorIdAndType(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type);

    public NSysItemInfo? GetItemByActorIdAndType(int actorId, WeaponType type) => NGlobal.SysItemInfoList[ItemOf(actorId, type)];

    public int GetWeaponRankByActorIdAndType(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type)?.Rank ?? 0;

    public int GetAvatarTypeByActorId(int actorId) => Game.CardInfoPackage.GetOwnedCardInfo(actorId)?.Avatar ?? 0;

    /// <summary>The vouchers that are exchanged for what weapons need.</summary>
    public int GetWeaponQuanItemId()
    {
        if (m_weaponQuanItemId == 0)
            m_weaponQuanItemId = NGlobal.SysItemInfoList.ElementList.Find(item => item.ConsumeType == (int)EConsumeType.ECT_Weapon_Quan)?.ID ?? 0;
        return m_weaponQuanItemId;
    }

    public int GetWeaponQuanCount() => Game.StuffInfoPackage.ItemCount(GetWeaponQuanItemId());

    private int ItemOf(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type)?.ItemId ?? 0;
}
