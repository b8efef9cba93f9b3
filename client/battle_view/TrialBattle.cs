namespace Client.BattleView;

/// <summary>A battle without a server: the first heroes of the table, grown as the level needs it.</summary>
public static class TrialBattle
{
    private const int FirstHero = 110001;
    private const int TeamSize = 4;
    private const int AllSkills = 40;

    public static LevelSceneData Of(int level)
    {
        int rank = NGlobal.MapInfoList[level]?.monsterRank ?? 1;
        return new()
        {
            levelid = level,
            gameType = EGameType.EGT_PVE,
            playerCardInfo = [.. Enumerable.Range(0, TeamSize).Select(i => Hero(i, rank))],
            Rules = new(level, LevelType.ELTypeOrdinary, PlayerTeam: 1, HaveShenShou: false),
        };
    }

    private static OwnedCardInfo Hero(int place, int rank)
    {
        var row = NGlobal.HeroInfoList[FirstHero + place]!;
        float grown = (1 + 0.08f * (rank - 1)) * (1 + 0.04f * rank);
        float damage = row.AttrDamage.AsFloat() * grown;
        bool magic = row.ClassType == EClassType.Sorceress;
        return new()
        {
            Id = place + 1, ActorId = row.ID, Level = rank, Star = 3, Quality = AllSkills,
            Blood = row.AttrHP.AsFloat() * grown,
            PhysicalAttack = magic ? damage / 4 : damage, MagicAttack = magic ? damage : damage / 4,
            PhysicalDefence = row.AttrDefence.AsFloat() * grown, MagicDefence = row.AttrDefence.AsFloat() / 3 * grown,
            PhysicalCritical = magic ? 0 : 20, MagicCritical = magic ? 20 : 0, Speed = row.AttrSpeed.AsFloat(),
            Skill1Level = rank, Skill2Level = rank, Skill3Level = rank, Skill4Level = rank, FightNum = 1000,
        };
    }
}
