namespace Client.Battle;

/// <summary>Everything a battle starts from. Whatever mode starts it fills what that mode has.</summary>
public sealed class LevelSceneData
{
    public int levelid { get; set; }

    /// <summary>The player at this device.</summary>
    public long userid { get; set; }
    public EGameType gameType { get; set; }

    /// <summary>In a room: its players by seat, the host first.</summary>
    public List<long>? userids { get; set; }
    public List<string>? usernames { get; set; }
    public List<int>? zoneIds { get; set; }

    public List<OwnedCardInfo>? playerCardInfo { get; set; }
    public List<OwnedCardInfo>? enemyPlayerCardInfo { get; set; }

    /// <summary>Those of them whose active skills are ready at once.</summary>
    public IEnumerable<OwnedCardInfo> Charged { get; init; } = [];

    /// <summary>Where each hero stands in its side's grid; no list leaves all at their usual places.</summary>
    public List<int>? playerCardStanceIndex { get; set; }
    public List<int>? enemyCardStanceIndex { get; set; }

    /// <summary>The guardian beast, or one for each of three teams.</summary>
    public List<OwnedShenShouInfo>? shenShouInfo { get; set; }
    public List<OwnedShenShouInfo>? enemyShenShouInfo { get; set; }

    /// <summary>Entries "item,count": one for each common monster in the order of the phases.</summary>
    public List<string>? monsterDropList { get; set; }
    public List<string>? bossDropList { get; set; }

    /// <summary>Health that a boss has kept from earlier battles.</summary>
    public string allBossHp { get; set; } = "";

    /// <summary>What the members of the guild have done to its boss so far.</summary>
    public IReadOnlyList<GuildPvePlayerDamage>? GuildDamage { get; set; }

    /// <summary>In a fight of three teams, how many heroes each of them has; all stand in one list.</summary>
    public int[] AttackTeamCount { get; set; } = [];
    public int[] DefenceTeamCount { get; set; } = [];

    /// <summary>The two players of a fight between teams, where screens name them.</summary>
    public ReplayPlayer? Attacker { get => field ?? Replay?.Attacker; set; }
    public ReplayPlayer? Defender { get => field ?? Replay?.Defender; set; }

    /// <summary>The battle that is shown again.</summary>
    public BattleReplay? Replay { get; set; }
    public PlayerCardTreasureProperty? playerTreasureProperty { get; set; }

    /// <summary>What the player had chosen.</summary>
    public BattleRules? Rules { get; set; }

    public void ParsePlayerCardStance(string stance) => (playerCardStanceIndex ??= []).AddRange(ParseCardStance(stance));

    public void ParseEnemyPlayerCardStance(string stance) => (enemyCardStanceIndex ??= []).AddRange(ParseCardStance(stance));

    public void ParsePlayerCardStance(string stance1, string stance2, string stance3) =>
        (playerCardStanceIndex ??= []).AddRange(ThreeTeams(AttackTeamCount, stance1, stance2, stance3));

    public void ParseEnemyPlayerCardStance(string stance1, string stance2, string stance3) =>
        (enemyCardStanceIndex ??= []).AddRange(ThreeTeams(DefenceTeamCount, stance1, stance2, stance3));

    public string GetNameById(long id) => userids?.IndexOf(id) is >= 0 and var seat ? usernames![seat] : "";

    public int GetZoneIdById(long id) => userids?.IndexOf(id) is >= 0 and var seat ? zoneIds![seat] : -1;

    /// <summary>The three teams follow each other, and each has a place for every hero of its own.</summary>
    private static List<int> ThreeTeams(int[] heroes, params string[] stances)
    {
        var indexes = new List<int>();
        for (int team = 0; team < heroes.Length; team++)
        {
            var own = ParseCardStance(stances[team]);
            for (int i = 0; i < heroes[team]; i++)
                indexes.Add(i < own.Count ? own[i] : NConstValue.EmptyActorID);
        }

        return indexes;
    }

    /// <summary>The numbers of a text such as "28;37;32;27"; whatever else stands there is left out.</summary>
    public static List<int> ParseCardStance(string stance)
    {
        var indexes = new List<int>();
        foreach (var piece in stance.Split(';'))
        {
            if (int.TryParse(piece, out int index))
                indexes.Add(index);
        }

        return indexes;
    }
}
