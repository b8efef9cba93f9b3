namespace Client.Features;

/// <summary>Changes of the player's heroes that the server doesn't send.</summary>
public sealed partial class NDataCardPackage
{
    private readonly List<OwnedCardInfo> m_guildIgnoreList = [];

    /// <summary>All heroes have so much health and charge in a mode that keeps both. The login's short records tell of neither.</summary>
    public void ResetCardInfoHpMp(int typeindex, float hp, float mp)
    {
        for (int i = 0; i < Owned.Count; i++)
        {
            if (typeindex < Owned[i].OwnedCardInfoHpMp.Count)
                Owned[i] = Owned[i].With(hero => hero.OwnedCardInfoHpMp[typeindex] = new() { Hp = hp, Mp = mp });
        }
    }

    /// <summary>Without a guild no hero can fight its boss. What holds in the next guild is asked for when it matters.</summary>
    public void AllCanNotJoinGuildBoss()
    {
        isGetAllCardInfo = false;
        for (int i = 0; i < Owned.Count; i++)
            Owned[i] = Owned[i].With(hero => hero.CanJoinGuildBoss = false);
    }

    /// <summary>Keeps a hero from the lists until he is restored.</summary>
    public void GuildIgnoreCard(int actorId) => Move(actorId, Owned, m_guildIgnoreList);

    public void GuildRestoreCard(int actorId) => Move(actorId, m_guildIgnoreList, Owned);

    /// <summary>Reads all heroes again, since something has made each of them stronger or weaker.</summary>
    public void Renew(Callback? callback = null)
    {
        isGetAllCardInfo = false;
        NRequest.RequestCardInfoList(callback);
    }

    public void SyncCards(Callback callback) => NRequest.RequestCardInfoList(callback);

    /// <summary>The hero as it would be with higher skills.</summary>
    public static OwnedCardInfo AddSkillLevelByType(OwnedCardInfo cardInfo, ESkillType skillType, int addCount) => cardInfo.With(hero =>
    {
        switch (skillType)
        {
            case ESkillType.ASkill: hero.Skill1Level += addCount; break;
            case ESkillType.FSkill: hero.Skill2Level += addCount; break;
            case ESkillType.JSkill: hero.Skill3Level += addCount; break;
            case ESkillType.PSkill: hero.Skill4Level += addCount; break;
            default: Log.Error("no impl!"); break;
        }
    });

    private static void Move(int actorId, List<OwnedCardInfo> from, List<OwnedCardInfo> to)
    {
        int place = from.FindIndex(card => card.ActorId == actorId);
        if (place < 0)
            return;

        to.Add(from[place]);
        from.RemoveAt(place);
    }
}
