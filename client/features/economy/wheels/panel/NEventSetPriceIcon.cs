/*
 * Picks the sprite for a price: the wheel's ticket if tickets pay for that many draws, otherwise
 * its currency. Panels call Icon directly or push a type and a count to the node, which ends in
 * the same method.
 */
namespace Client.Features;

/// <summary>Shows what a draw is paid with.</summary>
public sealed class NEventSetPriceIcon : NTreeLeafData
{
    private const string Diamond = "c2ic02";

    [Authored] public Sprite m_sprite { get; set; } = null!;

    /// <param name="draws">0 for money in any case.</param>
    public static string Icon(LottoType type, int draws)
    {
        bool tickets = draws > 0 && NGlobal.MGame.LottoPackage.PaysWithTickets(type, draws);
        return type switch
        {
            LottoType.LottoGold => tickets ? "c2ic27" : "c2ic01",
            LottoType.LottoRMB when tickets => "c2ic28",
            LottoType.LottoHolyWeapon when tickets => "c2ic22",
            LottoType.LottoTreasure when tickets => "c2ic26",
            _ => Diamond,
        };
    }

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        // No data, or a number that LottoType doesn't define, leaves the sprite as it is.
        if (data?.Value<LottoType>("_lottoType") is { } wheel && Enum.IsDefined(wheel))
            m_sprite.SpriteName = Icon(wheel, data.Value<int>("_count"));
    }
}
