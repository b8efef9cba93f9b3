/*
 * Supplies the inherited tip with its text numbers and with the player's heart figures, which are
 * read anew from the game's data whenever Points is asked.
 */
namespace Client.Scene;

/// <summary>Tells when hearts come back.</summary>
public sealed class NEventHeartTip : PointsTip
{
    private protected override (int Bought, int Next, int All, int Full) Texts => (22, 23, 24, 26);

    private protected override (int Now, int Most, int FullTime, int Bought, int ForSale) Points
    {
        get
        {
            var hearts = NGlobal.MGame.syncHeart;
            return (hearts.Heart, hearts.MaxHeart, hearts.HeartFullTime, hearts.DailyCurrentCount, NGlobal.MGame.BuyHeartCount);
        }
    }
}
