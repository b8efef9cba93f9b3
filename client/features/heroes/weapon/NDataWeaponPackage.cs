namespace Client.Features;

/// <summary>The weapons of the heroes: up to three for each, one of every <see cref="WeaponType"/>.</summary>
public sealed class NDataWeaponPackage : NDataPackage
{
    private readonly Dictionary<(int Actor, WeaponType Type), WeaponItem> m_actorWeaponMap = [];

    public void Init(ActorWeaponResponse? response)
    {
        if (response is null)
            return;

        m_actorWeaponMap.Clear();
        foreach (var info in response.Infos)
            InitActorWeaponInfo(info);
    }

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

    public void UpdateWeaponInfo(int actorId, WeaponType type, WeaponItem info) => m_actorWeaponMap[(actorId, type)] = info;

    public bool IsExistInfo(int actorId, WeaponType type) => m_actorWeaponMap.ContainsKey((actorId, type));

    /// <summary>A weapon that the server hasn't told of is as it comes from the smith.</summary>
    public WeaponItem? GetInfoByActorIdAndType(int actorId, WeaponType type)
    {
        if (m_actorWeaponMap.TryGetValue((actorId, type), out var weapon))
            return weapon;
        if (NGlobal.SysWeaponActorConfigList.GetConfigByActorIdAndType(actorId, (int)type) is not { ItemId: var itemId })
            return null;

        weapon = new() { ItemId = itemId, Quality = NGlobal.SysItemInfoList[itemId]?.Quality ?? 0, Rank = 1 };
        UpdateWeaponInfo(actorId, type, weapon);
        return weapon;
    }
}
