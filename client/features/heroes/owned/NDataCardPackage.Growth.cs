namespace Client.Features;

/// <summary>How a hero can grow now, by what the player has.</summary>
public sealed partial class NDataCardPackage
{
    private const int HighestStar = 31;
    private const int EquipmentSlots = 6;
    private const string LearnsOnAtLevel = "2113", CannotRise = "ErrorCode_9";

    private static readonly ESkillType[] LearnOrder = [ESkillType.FSkill, ESkillType.JSkill, ESkillType.ASkill, ESkillType.PSkill];

    /// <summary>No hero gets further ahead of the player than this level.</summary>
    public int CardMaxLevel() => NGlobal.PlayerRankInfoList[NGlobal.MGame.playerInfo.Level]?.actor_Level_Max ?? 0;

    public bool CardIsMaxLevel(OwnedCardInfo cardInfo) => cardInfo.Level == CardMaxLevel();

    /// <summary>One more point of experience would be a level too much.</summary>
    public bool CardIsMaxExp(OwnedCardInfo cardInfo) =>
        NGlobal.SysActorRankList[CardMaxLevel() + 1] is { } next && cardInfo.Exp >= next.exp - 1;

    /// <summary>Tells the player of a hero who has learnt enough which level to reach: not every level lets heroes learn on.</summary>
    public void TipLearntEnough()
    {
        int most = CardMaxLevel(), level = NGlobal.MGame.playerInfo.Level;
        while (NGlobal.PlayerRankInfoList[level]?.actor_Level_Max <= most)
            level++;

        if (NGlobal.PlayerRankInfoList[level] is null)
            Views.Tip(CannotRise);
        else
            Views.Tip(LearnsOnAtLevel, level);
    }

    /// <summary>What a hero is after learning; the highest level ends one point before the next.</summary>
    public OwnedCardInfo CardAddExp(OwnedCardInfo cardInfo, int exp) => cardInfo.With(hero =>
    {
        hero.Exp += exp;
        while (NGlobal.SysActorRankList[hero.Level + 1] is { } next && hero.Exp >= next.exp)
            hero.Level++;
        if (CardIsMaxExp(hero))
            (hero.Level, hero.Exp) = (CardMaxLevel(), NGlobal.SysActorRankList[CardMaxLevel() + 1]!.exp - 1);
    });

    public bool IsEquip(int actorId, int seq) => GetOwnedCardInfo(actorId) is { } hero && Filled(hero).Contains(seq);

    public bool IsEquipAll(int actorId) => GetOwnedCardInfo(actorId) is { } hero && Filled(hero).Count == EquipmentSlots;

    public bool CardCanQualityUp(int actorId) => GetOwnedCardInfo(actorId) is { Quality: not (int)ECardQuality.Orange } && IsEquipAll(actorId);

    public bool CardCanAddSkill(int actorId) =>
        GetOwnedCardInfo(actorId) is { } hero && NGlobal.MGame.syncSkill.SkillPoint > 0
        && LearnOrder.Any(type => SkillLevelByType(hero, type) < hero.Level && SkillUnlockByQuality(hero.Quality, type));

    /// <summary>Some hero has raised a skill.</summary>
    public bool HasLearnt() => GetOwnedCards().Exists(hero => LearnOrder.Any(type => SkillLevelByType(hero, type) > 1));

    public bool CardCanStarUp(int actorId) =>
        GetOwnedCardInfo(actorId) is { } hero && NGlobal.SysActorList[actorId] is { } actor && hero.Star != actor.StarLimit
        && NGlobal.MGame.GetStoneByActorID(actorId) >= NGlobal.MGame.StarUpStone(hero.Star + 1) - NGlobal.MGame.StarUpStone(hero.Star);

    /// <summary>The soul stones that a hero's next star takes, or calling one that the player doesn't have.</summary>
    public int GhostStoneCountByActorId(int actorId)
    {
        if (GetOwnedCardInfo(actorId) is { Star: var star })
            return star == HighestStar ? NGlobal.MGame.StarUpStone(star) : NGlobal.MGame.StarUpStone(star + 1) - NGlobal.MGame.StarUpStone(star);
        if (GetWantedCardInfo(actorId) is { } wanted)
            return wanted.GhostStone;

        Log.Error($"ghostStore ..actorId : {actorId} not exit!");
        return 0;
    }

    public bool StoneIsEnoughByActorId(int actorId) => NGlobal.MGame.GetStoneByActorID(actorId) >= GhostStoneCountByActorId(actorId);

    /// <summary>The bag holds what belongs into a slot.</summary>
    public bool HasSeqItem(int actorId, int seq) => NGlobal.MGame.StuffInfoPackage.ItemCount(GetActorEquipItemBySeq(actorId, seq)) > 0;

    /// <summary>Some hero can be called.</summary>
    public bool CanCallCard() => Wanted.Exists(hero => CanCallCard(hero.ActorId));

    /// <summary>The bag holds enough soul stones for a hero that the player doesn't have.</summary>
    public bool CanCallCard(int actorId) =>
        !IsOwnedCard(actorId) && GetWantedCardInfo(actorId) is { } hero && NGlobal.MGame.GetStoneByActorID(actorId) >= hero.GhostStone;

    /// <summary>Something can be put on the hero, or all is on for its next quality.</summary>
    public bool CheckCardEquipItemPoint(OwnedCardInfo? card)
    {
        if (card is null)
        {
            Log.Error("OwnedCardInfo Error");
            return false;
        }

        bool isFull = Filled(card).Count == EquipmentSlots;
        if (isFull && card.Quality == NGlobal.SysConfig.GetIntConfigValue("cardItem_max_quality")
            || NGlobal.ActorItemConfigList.ActorEquipConfig(card.ActorId, card.Quality) is not { } wearable)
        {
            return false;
        }

        return isFull ? card.Star >= wearable.PromoteStar : wearable.ItemIDs.Index().Any(item =>
            !Filled(card).Contains(item.Index + 1)
            && (NGlobal.MGame.StuffInfoPackage.IsExistItem(item.Item) || NGlobal.MGame.StuffInfoPackage.CanMake(item.Item))
            && NGlobal.SysItemInfoList[item.Item] is { } info && card.Level >= info.RankLimit);
    }

    /// <summary>The slots with something in them, counted from 1.</summary>
    private static IList<int> Filled(OwnedCardInfo hero) => hero.EquipedItemSeq?.Seq ?? [];

    public static int SkillLevelByType(OwnedCardInfo hero, ESkillType type) => type switch
    {
        ESkillType.ASkill => hero.Skill1Level,
        ESkillType.FSkill => hero.Skill2Level,
        ESkillType.JSkill => hero.Skill3Level,
        ESkillType.PSkill => hero.Skill4Level,
        _ => 0,
    };

    /// <summary>The number by which the server knows a kind of skill.</summary>
    public static int SkillLevelIndexByType(ESkillType type) => type switch
    {
        ESkillType.ASkill => 1,
        ESkillType.FSkill => 2,
        ESkillType.JSkill => 3,
        ESkillType.PSkill => 4,
        _ => 0,
    };
}
