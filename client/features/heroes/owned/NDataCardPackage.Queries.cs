namespace Client.Features;

/// <summary>Searches among the player's heroes, most of them for scripts.</summary>
public sealed partial class NDataCardPackage
{
    private const int TeamSize = 4;

    private static readonly ESkillType[] SkillTypes = [ESkillType.ASkill, ESkillType.FSkill, ESkillType.JSkill, ESkillType.PSkill];

    public List<OwnedCardInfo> GetOwnedCardsList() => [.. Owned];

    public List<WantedCardInfo> GetWantedCardsList() => [.. Wanted];

    public List<int> GetOwnedCardIdsListBySort() => GetOwnedCardIdsBySort();

    /// <summary>The strongest hero, or 0.</summary>
    public int GetFirstCardId() => GetOwnedCardIdsBySort().FirstOrDefault();

    public OwnedCardInfo? GetOwnedCardInfoByPlayerCardId(int playerCardId) => GetOwnedCardInfoById(playerCardId);

    /// <summary>How many heroes may fight the guild's boss.</summary>
    public int CanJoinGuildBoss() => Owned.Count(static card => card.CanJoinGuildBoss);

    /// <summary>The heroes of a class, counted from 1.</summary>
    public List<OwnedCardInfo> GetMoveTypeAllCardByType(int type) =>
        Owned.FindAll(card => NGlobal.HeroInfoList[card.ActorId] is { } hero && (int)hero.ClassType == type - 1);

    public EMoveType ActorMoveType(int actorId) => NGlobal.HeroInfoList[actorId] is { } hero && NGlobal.MoveInfoList[hero.MoveID] is { } move ? move.MoveType : default;

    /// <summary>Those who would make the strongest team.</summary>
    public List<OwnedCardInfo> GetMaxFightNumberFourCard() => [.. Owned.OrderByDescending(static card => card.FightNum).ThenBy(static card => card.Id).Take(TeamSize)];

    public int GetCardSkillLevelCount(int actorId) => GetOwnedCardInfo(actorId) is { } hero ? SkillTypes.Sum(type => SkillLevelByType(hero, type)) : 0;

    public int GetCardIdCanLevelUp() => First(hero => !CardIsMaxLevel(hero));

    public int GetCardIdCanAddSkill() => First(hero => CardCanAddSkill(hero.ActorId));

    public int GetCardIdCanEquip() => First(CheckCardEquipItemPoint);

    public int StarUpActorId() => First(hero => CardCanStarUp(hero.ActorId));

    /// <summary>The strongest hero of whom something is true, or 0.</summary>
    private int First(Func<OwnedCardInfo, bool> isWanted) => GetOwnedCardIdsBySort().Find(actorId => isWanted(GetOwnedCardInfo(actorId)!));
}
