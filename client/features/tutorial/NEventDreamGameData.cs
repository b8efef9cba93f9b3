namespace Client.Features;

/// <summary>The battle that opens the game for a newcomer, with four strong heroes that are lent for it.</summary>
public static class NEventDreamGameData
{
    private static readonly OwnedCardInfo[] Heroes =
    [
        Hero(110001, [350.8f, 310.5f, 320.3f], 8024, [2342.6f, 1533.8f], [1494.4f, 1456.9f], [0, 0], 148, [70, 50, 35, 10]),
        Hero(110002, [310.5f, 310.5f, 358.6f], 7395, [1214.4f, 3563.1f], [1429.6f, 1992.7f], [53, 41], 133, [1200, 10, 1, 1]),
        Hero(110003, [265.4f, 287.9f, 417.5f], 6533, [1140, 1884.1f], [1191, 2269.3f], [53, 41], 88, [50, 50, 35, 10]),
        Hero(110004, [254.6f, 287.9f, 428.3f], 6332, [1067.6f, 4025.2f], [1274.1f, 2208.7f], [53, 41], 88, [50, 50, 35, 10]),
    ];

    public static void StartDreamGame()
    {
        NManagerAnalytics.Instance.EventAppsFlyer("enter_dreamgame", limit: true);
        NGlobal.MGame.SelectLevelID = NConstValue.PVEIntroLevelID;
        NRequest.StartGame(new()
        {
            playerCardInfo = [.. Heroes],
            gameType = EGameType.EGT_Guide,
        });
    }

    /// <summary>Pairs are physical first, then magic.</summary>
    private static OwnedCardInfo Hero(int id, float[] growth, float blood, float[] attack, float[] defence, float[] penetrate, float speed, int[] skills) => new()
    {
        UserId = id,
        Id = id,
        ActorId = id,
        Level = 50,
        Star = 4,
        Quality = 40,
        Str = growth[0],
        Dex = growth[1],
        Int = growth[2],
        Blood = blood,
        PhysicalAttack = attack[0],
        MagicAttack = attack[1],
        PhysicalDefence = defence[0],
        MagicDefence = defence[1],
        PhysicalPenetrate = penetrate[0],
        MagicPenetrate = penetrate[1],
        Speed = speed,
        Skill1Level = skills[0],
        Skill2Level = skills[1],
        Skill3Level = skills[2],
        Skill4Level = skills[3],
    };
}
