/*
 * Shows one reward by switching between a currency widget and an item widget, so that at most one
 * of them is visible. The award type decides: Rmb and Gold go to the first, Item to the second.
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
        bool currency = type is CommonAwardType.Rmb or CommonAwardType.Gold;
        m_currencyItem.Node.SetActive(currency);
        m_stuffItem.Node.SetActive(type == CommonAwardType.Item);
        // An Actor reward leaves both widgets hidden without an error; types not handled here are
        // logged.
        if (currency)
            m_currencyItem.SetCurrencyIcon(awardType, count);
        else if (type == CommonAwardType.Item)
            m_stuffItem.SetItemId(itemId, count);
        else if (type != CommonAwardType.Actor)
            Log.Error("CommonObject Type no exit!");
    }
}
