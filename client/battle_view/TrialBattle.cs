/*
 * Builds the complete scene data of a battle from local tables. Of makes one team for a level, or
 * hands over to ThreeTeams when the level is the PVP one. Both get their heroes from Hero, which
 * turns a table row and the level's monster rank into finished values.
 */
namespace Client.BattleView;

/// <summary>A battle without a server, with heroes grown as the level needs it.</summary>
public static class TrialBattle
{
    private const int FirstHero = 110001;
    private const int FirstBeast = 180001;
    private const int TeamSize = 4;
    private const int Fights = 3;
    private const int AllSkills = 40;

    /// <summary>What a hero has whose strengths are all full.</summary>
    private const float MostDamage = 250;
    private const float MostHP = 1000;
    private const float MostDefence = 80;
    private const float MostSpeed = 150;

    /// <param name="team">Heroes by their numbers, who begin with charged skills; none for the first ones of the table.</param>
    public static LevelSceneData Of(int level, EGameType type = EGameType.EGT_PVE, int[]? team = null)
    {
        // A level that the table lacks counts as rank 1.
        int rank = NGlobal.MapInfoList[level]?.monsterRank ?? 1;
        if (level == NConstValue.PVPLevelID)
            return ThreeTeams(level, rank);

        // Ids count from 1 in team order. The same list serves as Charged below when the caller
        // named a team.
        List<OwnedCardInfo> heroes = [.. (team ?? [.. Enumerable.Range(FirstHero, TeamSize)]).Select((hero, i) => Hero(hero, i + 1, rank))];
        return new()
        {
            levelid = level,
            gameType = type,
            playerCardInfo = heroes,
            Charged = team is null ? [] : heroes,
            monsterDropList = ["211001,1", "0,0", "211002,1"],
            bossDropList = ["220001,2"],
            shenShouInfo = [new() { ShenshouId = FirstBeast, Level = rank, Star = 1, Quality = AllSkills, Skill1Level = 1, Skill2Level = 1 }],
            Rules = new(level, LevelType.ELTypeOrdinary, PlayerTeam: 1, HaveShenShou: true),
        };
    }

    /// <summary>The same heroes in another order each time, against those that come after them in the table.</summary>
    private static LevelSceneData ThreeTeams(int level, int rank)
    {
        // Adding i / TeamSize shifts the order by one place per fight: with first = 0 the places
        // are 0 1 2 3, then 1 2 3 0, then 2 3 0 1. The id comes from the place and not from i, so
        // a hero keeps it in all three fights.
        List<OwnedCardInfo> Teams(int first) =>
            [.. Enumerable.Range(0, Fights * TeamSize).Select(i => first + (i + i / TeamSize) % TeamSize).Select(place => Hero(FirstHero + place, place + 1, rank))];
        // Repeat puts one and the same object into the list three times, so a change to one entry
        // shows in all.
        List<OwnedShenShouInfo> Beasts(int id) => [.. Enumerable.Repeat(new OwnedShenShouInfo { ShenshouId = id, Level = rank, Star = 1, Quality = AllSkills, Skill1Level = 1, Skill2Level = 1 }, Fights)];
        return new()
        {
            levelid = level, gameType = EGameType.EGT_APVP,
            playerCardInfo = Teams(0), enemyPlayerCardInfo = Teams(TeamSize),
            AttackTeamCount = [TeamSize, TeamSize, TeamSize], DefenceTeamCount = [TeamSize, TeamSize, TeamSize],
            shenShouInfo = Beasts(FirstBeast), enemyShenShouInfo = Beasts(FirstBeast + 1),
            Attacker = new("Attack", "", "", rank), Defender = new("Defence", "", "", rank),
            Rules = new(level, LevelType.ELTypeAPVP, PlayerTeam: (int)PlayerTeamIndex.PlayerTeam_APVP_Attack_team1, HaveShenShou: true),
        };
    }

    private static OwnedCardInfo Hero(int hero, int id, int rank)
    {
        var row = NGlobal.HeroInfoList[hero] ?? throw new ArgumentException($"There is no hero {hero}.");
        // Two factors multiply: rank 1 gives 1 * 1.04 = 1.04, rank 10 gives 1.72 * 1.4 = 2.408.
        // Blood, attack and defence grow by it; speed does not.
        float grown = (1 + 0.08f * (rank - 1)) * (1 + 0.04f * rank);
        float damage = Strength(row.AttrDamage, MostDamage) * grown;
        // Still without growth, unlike damage; it is multiplied in where the two defences are set.
        float defence = Strength(row.AttrDefence, MostDefence);
        // Decides which attack is full and which a quarter, and which side gets the critical
        // value.
        bool magic = row.ClassType == EClassType.Sorceress;
        return new()
        {
            Id = id, ActorId = row.ID, Level = rank, Star = 3, Quality = AllSkills,
            Blood = Strength(row.AttrHP, MostHP) * grown,
            PhysicalAttack = magic ? damage / 4 : damage, MagicAttack = magic ? damage : damage / 4,
            PhysicalDefence = defence * grown, MagicDefence = defence / 3 * grown,
            PhysicalCritical = magic ? 0 : 20, MagicCritical = magic ? 20 : 0, Speed = Strength(row.AttrSpeed, MostSpeed),
            Skill1Level = rank, Skill2Level = rank, Skill3Level = rank, Skill4Level = rank, FightNum = 1000,
        };
    }

    /// <summary>
    /// The table holds a share of the most: 0.5 of 250 gives 125. Rounding comes before growth, so
    /// grown values may have fractions.
    /// </summary>
    private static float Strength(FP share, float most) => MathF.Round(share.AsFloat() * most);
}
