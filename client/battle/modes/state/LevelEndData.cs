namespace Client.Battle;

/// <summary>What came of a battle, as its result panels and the lobby show it. A mode fills what it has.</summary>
public sealed class LevelEndData
{
    public bool result { get; set; }
    public int resultStar { get; set; }

    /// <summary>In the ancient dungeon: no further battle of this level follows.</summary>
    public bool levelEnd { get; set; }
    public int accountExpAdd { get; set; }
    public int actorExpAdd { get; set; }
    public int goldAdd { get; set; }

    /// <summary>Coins or diamonds that came with it.</summary>
    public NRewardItemData? coins { get; set; }
    public BossType bossType { get; set; }

    /// <summary>The heroes after the battle and before it; after a fight between players, one's own and the other's.</summary>
    public List<OwnedCardInfo>? ownedCardInfo { get; set; }
    public List<OwnedCardInfo>? oldOwnedCardInfo { get; set; }

    /// <summary>After a battle of three teams, how each of their fights went.</summary>
    public TrioResult? Trio { get; set; }

    /// <summary>Of the other player's heroes, the one who has done most damage.</summary>
    public NStatisticData? BestEnemy { get; set; }
    public OwnedShenShouInfo? ownedShenShouInfo { get; set; }
    public OwnedShenShouInfo? oldOwnedShenShouInfo { get; set; }

    public List<LevelDropItem>? levelDropItem { get; set; }
    public List<StuffInfo>? ownedStuffInfo { get; set; }
    public PlayerInfo? playerinfo { get; set; }
    public List<MBecomeTreasure> mBecomeTreasureList { get; set; } = [];
    public int dailyOnlineCount { get; set; }
    public int ranking { get; set; }
    public int oldRanking { get; set; }

    /// <summary>It was fought in a room.</summary>
    public bool online { get; set; }

    /// <summary>The share of health that the boss of a practice has left.</summary>
    public FP practiceBossBlood { get; set; }
    public int addScore { get; set; }
    public int addCrossCorn { get; set; }
    public int nextPrice { get; set; }
    public List<RandomReward>? randomRewardList { get; set; }

    /// <summary>The game of tapping that may follow, until a time of the server's clock.</summary>
    public int RandomNum { get; set; }
    public bool CanPlay { get; set; }
    public int CanPlayTime { get; set; }
    public int canGetGold { get; set; }
    public int canGetRmb { get; set; }
}
