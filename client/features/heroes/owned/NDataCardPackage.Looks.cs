namespace Client.Features;

/// <summary>How heroes look, move and fight.</summary>
public partial class NDataCardPackage
{
    /// <summary>The quality with which heroes learn each kind of skill.</summary>
    private static readonly Dictionary<ESkillType, ECardQuality> m_cardSkillQuality = new()
    {
        [ESkillType.ASkill] = ECardQuality.White,
        [ESkillType.FSkill] = ECardQuality.Green,
        [ESkillType.JSkill] = ECardQuality.Blue,
        [ESkillType.PSkill] = ECardQuality.Purple,
    };

    public string ActorMoveTypeName(int actorId) =>
        NGlobal.HeroInfoList[actorId] is { } hero ? NGlobal.MoveInfoList[hero.MoveID]?.MoveTypeName ?? "" : "";

    /// <summary>The id that the hero's model, portrait and skills go by.</summary>
    public int GetThisActorSkinIdByCardInfo(OwnedCardInfo cardInfo) => cardInfo.SkinId != 0 ? cardInfo.SkinId : cardInfo.ActorId;

    /// <summary>What an owned hero wears; 0 for nothing.</summary>
    public int GetActorSkinIdByActorId(int actorId) => GetOwnedCardInfo(actorId)?.SkinId ?? 0;

    /// <summary>The figure of the player's own hero: its skin, or the hero itself.</summary>
    public int GetMyActorSkinIdByActorId(int actorId) => GetActorSkinIdByActorId(actorId) is > 0 and var skin ? skin : actorId;

    /// <summary>The skins that an owned hero can choose from.</summary>
    public List<int> GetThisActorHadSkinIdByActorId(int actorId) => [.. GetOwnedCardInfo(actorId)?.SkinIdList ?? []];

    public List<int> GetAllSkinId() => [.. Owned.SelectMany(card => card.SkinIdList)];

    public int GetSkinCount() => Owned.Sum(card => card.SkinIdList.Count);

    public bool IsUseSkinByActorId(int actorId) => GetActorSkinIdByActorId(actorId) != 0;

    public bool SkillUnlockByQuality(int Quality, ESkillType skillType) =>
        m_cardSkillQuality.TryGetValue(skillType, out var needed) && Quality >= (int)needed;
}
