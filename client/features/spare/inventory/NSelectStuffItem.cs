/*
 * Each call shows at most one of the two widgets and fills only that one; for money, itemId is
 * ignored.
 */
namespace Client.Features;

/// <summary>A place for one reward, which may be money or an item.</summary>
public sealed class NSelectStuffItem : Component
{
    [Authored] public NUIWidgetStuff m_stuffItem { get; set; } = null!;
    [Authored] public NUICurrencyItem m_currencyItem { get; set; } = null!;

    public void SetRewardsItem(int awardType, int itemId, int count)
    {
        var type = (CommonAwardType)awardType;
        bool currency = type is CommonAwardType.RMB or CommonAwardType.GOLD;
        // Both widgets are set on each call, so a place used again does not keep showing its
        // previous reward. ACTOR hides both without a log entry.
        m_currencyItem.Node.SetActive(currency);
        m_stuffItem.Node.SetActive(type == CommonAwardType.ITEM);
        if (currency)
            m_currencyItem.SetCurrencyIcon(awardType, count);
        else if (type == CommonAwardType.ITEM)
            m_stuffItem.SetItemId(itemId, count);
        else if (type != CommonAwardType.ACTOR)
            Log.Error("CommonObject Type no exit!");
    }
}
