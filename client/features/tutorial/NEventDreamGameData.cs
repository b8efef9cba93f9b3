/*
 * Starts the guide battle with a fixed team: StartDreamGame selects the level, turns each row of
 * Heroes into an OwnedCardInfo through CreateCardInfo, and sends them with the request.
 */
namespace Client.Features;

/// <summary>The battle that opens the game for a newcomer, with four strong heroes that are lent for it.</summary>
public static class NEventDreamGameData
{
    /// <summary>
    /// CreateCardInfo reads these rows by position, so each needs all 19 numbers in the same order;
    /// a shorter one would throw. The first number becomes UserId, Id and ActorId alike. Whole
    /// numbers such as 110001 survive being stored as float, which is exact up to 16777216, and the
    /// casts back to int would cut off any fraction.
    /// </summary>
    private static readonly float[][] Heroes =
    [
        [110001, 50, 4, 40, 350.8f, 310.5f, 320.3f, 8024, 2342.6f, 1533.8f, 1494.4f, 1456.9f, 0, 0, 148, 70, 50, 35, 10],
        [110002, 50, 4, 40, 310.5f, 310.5f, 358.6f, 7395, 1214.4f, 3563.1f, 1429.6f, 1992.7f, 53, 41, 133, 1200, 10, 1, 1],
        [110003, 50, 4, 40, 265.4f, 287.9f, 417.5f, 6533, 1140, 1884.1f, 1191, 2269.3f, 53, 41, 88, 50, 50, 35, 10],
        [110004, 50, 4, 40, 254.6f, 287.9f, 428.3f, 6332, 1067.6f, 4025.2f, 1274.1f, 2208.7f, 53, 41, 88, 50, 50, 35, 10],
    ];

    public static void StartDreamGame()
    {
        NManagerAnalytics.Instance.EventAppsFlyer("enter_dreamgame", limit: true);
        // Conditions of the tutorial compare their parameter with this number during a battle, so
        // it is set before the request goes out.
        NGlobal.MGame.SelectLevelID = NConstValue.PVEIntroLevelID;
        NRequest.StartGame(new()
        {
            playerCardInfo = [.. Heroes.Select(CreateCardInfo)],
            gameType = EGameType.EGT_Guide,
        });
    }

    /// <param name="m_cardData">The hero's numbers in the order in which they are taken here.</param>
    public static OwnedCardInfo CreateCardInfo(IReadOnlyList<float> m_cardData) => new()
    {
        UserId = (long)m_cardData[0],
        Id = (int)m_cardData[0],
        ActorId = (int)m_cardData[0],
        Level = (int)m_cardData[1],
        Star = (int)m_cardData[2],
        Quality = (int)m_cardData[3],
        Str = m_cardData[4],
        Dex = m_cardData[5],
        Int = m_cardData[6],
        Blood = m_cardData[7],
        PhysicalAttack = m_cardData[8],
        MagicAttack = m_cardData[9],
        PhysicalDefence = m_cardData[10],
        MagicDefence = m_cardData[11],
        PhysicalPenetrate = m_cardData[12],
        MagicPenetrate = m_cardData[13],
        Speed = m_cardData[14],
        Skill1Level = (int)m_cardData[15],
        Skill2Level = (int)m_cardData[16],
        Skill3Level = (int)m_cardData[17],
        Skill4Level = (int)m_cardData[18],
    };
}
