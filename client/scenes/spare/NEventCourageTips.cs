/*
 * Supplies PointsTip with text numbers and with courage figures read afresh from syncCourage at
 * each call; the values are matched to the tuple's names by position, so their order matters.
 */
namespace Client.Scene;

/// <summary>Tells when courage comes back.</summary>
public sealed class NEventCourageTips : PointsTip
{
    private protected override (int Bought, int Next, int All, int Full) Texts => (239, 240, 241, 243);

    private protected override (int Now, int Most, int FullTime, int Bought, int ForSale) Points
    {
        get
        {
            var courage = NGlobal.MGame.syncCourage;
            return (courage.CouragePoint, courage.MaxCourage, courage.CourageFullTime, courage.DailyCurrentCount, courage.DailyCount);
        }
    }
}
